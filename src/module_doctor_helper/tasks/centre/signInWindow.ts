import type { TaskHomeSignInModel } from '@/api_repository/models';
import { TimeUtil } from '@/core/utils/TimeUtil';

/** Seconds since midnight. */
function timeOfDay([hour, minute]: number[] = []): number | undefined {
  return hour === undefined || minute === undefined ? undefined : hour * 3600 + minute * 60;
}

/**
 * Whether the doctor can sign in now. The period begins on its first day and ends on its last, each at the daily time,
 * and on every day in between the sign-in is open from the first of the two times to the last minute of the other.
 */
export function signInWindow(signIn: TaskHomeSignInModel | undefined): 'early' | 'open' | 'over' | 'done' {
  const { startDate = 0, endDate = 0, startTime, endTime, lastSigninTime = 0 } = signIn ?? {};
  const opening = timeOfDay(startTime);
  const closing = timeOfDay(endTime);
  if (opening === undefined || closing === undefined) return 'early';
  const now = TimeUtil.currentTimeMillis();
  if (now < startDate + opening * 1000) return 'early';
  if (now > endDate + closing * 1000) return 'over';
  const time = TimeUtil.getNowTime8Seconds();
  if (time < opening) return 'early';
  if (time > closing) return 'over';
  return TimeUtil.isTodayNow(lastSigninTime) ? 'done' : 'open';
}

/** The card shows a week: a full one until the next day is signed in. */
export function isDaySigned(day: number, days: number): boolean {
  const rest = days % 7;
  return day <= rest || (days > 0 && rest === 0);
}
