/*
 * Shows one weight record as a BMI result. `weightResult` supplies the record, gauge and values;
 * the page adds the standard, a worked example and the advice.
 */
import type { WeightListRespModel } from '@/api_repository/models';
import { HealthDetail } from '../HealthDetail';
import { weightResult } from './weightResult';

/**
 * Keyed like the table in results.ts: 0 is low, 1 normal, 2 high.
 */
const tips = {
  0: '您的BMI指数偏低，属于偏轻。饮食建议：不要偏食和挑食，可适量增加高蛋白食品（鸡蛋，牛奶，花生等）。摄入足够蛋白质的情况下，宜多进食一些含脂肪、碳水化合物（即淀粉、糖类等）较丰富的食物。运动建议：每天应抽出一定的时间来锻炼，建议慢跑，可促进肠胃蠕动，消耗人体能量，保持进餐时的好胃口。',
  1: '您的BMI指数正常，要继续保持哦！请注意合理膳食，坚持运动，保持好心情。',
  2: '您的BMI指数偏高，属于超重。饮食建议：少吃零食、油炸、甜腻等高热量食物，多吃蔬菜水果和膳食纤维等富含营养但是低热量的食品。运动建议：坚持运动，比如游泳、慢跑等，请依据自身实际情况，酌量进行。',
};

export function PagePatientWeightDetail({ record }: { record: WeightListRespModel }) {
  return (
    <HealthDetail
      title="BMI结果"
      {...weightResult(record)}
      standard={'成人BMI标准值：18.5～23.9\n计算公式：体重kg÷（身高m）²'}
      example="例如：一个人的身高为175cm，体重为68kg，他的BMI=68/(1.75*1.75)=22.2"
      tips={tips}
    />
  );
}
