/*
 * Describes one blood pressure measurement for HealthDetail. The gauge position is looked up by
 * the record's result, while the systolic and diastolic readings appear only as numbers in the
 * list below it.
 */
import type { BloodPressureListRespModel } from '@/api_repository/models';
import { HealthDetail } from '../HealthDetail';

const tips = {
  0: '您的血压偏低，建议多摄入蛋白质、维生素B群、钙、钾、镁等矿物质，如乳品、肉类、黄豆制品、深绿色蔬菜。注意作息和适量的运动。早睡早起、一日准时吃三餐等好习惯。健走、慢跑等有氧运动，可促进血液循环。建议每天进行血压监测，必要时请及时就医。',
  1: '血压状态良好，请继续保持哦，请注意合理膳食，坚持运动，保持好心情。',
  2: '饮食建议定时定量，低脂低盐，少使用动物脂肪和胆固醇含量高的食物，比如猪肝、奶油等，多吃新鲜水果、蔬菜。少吸烟，少饮酒，进行适量运动。建议每天进行血压测量，必要时请及时就医。',
};

/** Two values make no place on one scale: the gauge shows the judgement alone. */
const places: Record<number, number> = { 0: 30, 1: 50 };
/**
 * Applies to each result other than 0 and 1, so a result of 2 fills the gauge to 80 of 100, and an
 * unknown one does the same.
 */
const otherPlace = 80;

export function PagePatientBloodPressureDetail({ record }: { record: BloodPressureListRespModel }) {
  return (
    <HealthDetail
      title="血压结果"
      record={record}
      gauge={{ caption: '血压', value: places[record.result] ?? otherPlace, max: 100 }}
      values={[
        ['收缩压（mmHg）', record.high],
        ['舒张压（mmHg）', record.low],
      ]}
      standard={'收缩压标准值：90-139mmHg\n舒张压标准值：60-90mmHg'}
      tips={tips}
    />
  );
}
