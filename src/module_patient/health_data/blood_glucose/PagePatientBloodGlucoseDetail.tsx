/*
 * Describes one blood glucose measurement for HealthDetail, with advice for the results 0 to 2.
 * The gauge ends at 15, so a reading of 18.4 fills it completely, while the number listed below it
 * comes from the uncapped reading.
 */
import type { BloodGlucoseListRespModel } from '@/api_repository/models';
import { withDecimals } from '@/core/utils/withDecimals';
import { HealthDetail } from '../HealthDetail';

const tips = {
  0: '您的空腹血糖偏低，建议控制饮食，如有心慌、大汗、头晕等症状，可酌量增加糖分摄入。建议每天进行血糖监测，必要时请及时就医。',
  1: '您的血糖值正常，要继续保持哦！请注意合理膳食，坚持运动，保持好心情。',
  2: '您的空腹血糖偏高。建议您控制饮食，少食主食，少吃多餐，少吃含糖的饮料和糕点，可食用粗杂粮。餐后多运动。建议每天进行血糖监测，必要时请及时就医。',
};

export function PagePatientBloodGlucoseDetail({ record }: { record: BloodGlucoseListRespModel }) {
  // An interval of 0 means fasting; any other value is labelled as two hours after a meal.
  const { num, timeInterval } = record;
  return (
    <HealthDetail
      title="血糖结果"
      record={record}
      gauge={{ caption: '血糖', value: Math.min(num, 15), max: 15 }}
      values={[[timeInterval === 0 ? '空腹血糖（mmol/L）' : '餐后两小时血糖（mmol/L）', withDecimals(num)]]}
      standard={'空腹血糖标准值：3.9-7.0 mmol/L\n餐后2小时血糖标准值：3.9-8.8 mmol/L'}
      tips={tips}
    />
  );
}
