/*
 * Describes one heart rate measurement for HealthDetail. The gauge caps the rate at 150 and
 * divides it by 3 to fit a scale of 50: a rate of 90 gives 30, and 180 counts as 150 and fills it.
 */
import type { HeartRateListRespModel } from '@/api_repository/models';
import { HealthDetail } from '../HealthDetail';

const tips = {
  0: '您的心率偏低，平时的生活中切忌不可以进行剧烈运动，以免造成心动过缓，引起头晕、头疼、一过性黑蒙或者随体位的改变而引发血压波动、心律失常的情况。建议每天进行心率监测，必要时请及时就医。',
  1: '心率状态良好，请继续保持哦，请注意合理膳食，坚持运动，保持好心情。',
  2: '平时要保持健康的生活习惯，避免出现紧张和焦虑的情绪、工作中要劳逸结合、合理饮食以及充分睡眠。避免一些会导致心率加快的诱因使心率进一步加快，如剧烈运动、情绪波动、吸烟饮酒、喝浓茶等。建议每天进行心率测量，必要时请及时就医。',
};

export function PagePatientHeartRateDetail({ record }: { record: HeartRateListRespModel }) {
  return (
    <HealthDetail
      title="心率结果"
      record={record}
      gauge={{ caption: '心率', value: Math.min(record.rate, 150) / 3, max: 50 }}
      values={[['心率 次/分钟', record.rate]]}
      standard="心率标准值：60≤心率≤100次/分钟"
      tips={tips}
    />
  );
}
