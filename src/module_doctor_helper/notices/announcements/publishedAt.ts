import { TimeUtil } from '@/core/utils/TimeUtil';

/** The time alone for today and yesterday. */
export function publishedAt(millis = 0): string {
  if (TimeUtil.isTodayNow(millis)) return TimeUtil.getNowTimeFormat8(millis);
  if (TimeUtil.isYesterday(millis)) return `昨天${TimeUtil.getNowTimeFormat8(millis)}`;
  return TimeUtil.getNowTimeFormat1({ milliseconds: millis });
}
