import type { BloodGlucoseListRespModel } from '@/api_repository/models';
import { TimeUtil } from '@/core/utils/TimeUtil';
import type { LineData } from '../charts/ChartNumbersLine';
import { pointOf } from '../pointOf';

const isFasting = ({ timeInterval }: BloodGlucoseListRespModel) => timeInterval === 0;

/** The line that is drawn last lies on top. */
export function glucoseLines(week: BloodGlucoseListRespModel[]): LineData[] {
  const points = (records: BloodGlucoseListRespModel[]) => records.map(({ recordTime, num }) => pointOf(recordTime, num));
  const fasting = { name: '空腹', color: '#FF8200', data: points(week.filter(isFasting)) };
  const afterMeals = { name: '饭后2小时', color: '#1890FF', data: points(week.filter((record) => !isFasting(record))) };
  return isFastingFirst(week) ? [fasting, afterMeals] : [afterMeals, fasting];
}

/** Whether a fasting value was, when it came up, the earliest so far. */
function isFastingFirst(week: BloodGlucoseListRespModel[]): boolean {
  let earliest = TimeUtil.today1159ZeroMillis();
  return week.filter((record) => {
    if (record.recordTime >= earliest) return false;
    earliest = record.recordTime;
    return isFasting(record);
  }).length > 0;
}
