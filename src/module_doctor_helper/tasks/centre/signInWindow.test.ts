/*
 * Pins down the borders of the sign-in period and of the daily hours, then the ticks of the week.
 * The clock is faked because signInWindow reads it by itself; each case sets its own moment.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TaskHomeSignInModel } from '@/api_repository/models';
import { isDaySigned, signInWindow } from './signInWindow';

/**
 * Months count from 0, so 2 is March.
 */
const march = (day: number, hour = 0, minute = 0, second = 0) => new Date(2024, 2, day, hour, minute, second).getTime();
/**
 * The dates are midnights and the times are pairs of hour and minute: from 1 March 08:00 to 7
 * March 20:00.
 */
const period = { startDate: march(1), endDate: march(7), startTime: [8, 0], endTime: [20, 0] };

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// At 20:00:59 on the 3rd it is still open, as the daily check ignores the odd seconds. On the 7th
// the exact end of the period counts, and 20:00:01 is over.
test.each([
  ['before the first day', march(1, 7, 59, 59), {}, 'early'],
  ['before the daily opening', march(3, 7, 59, 59), {}, 'early'],
  ['at the opening', march(3, 8), {}, 'open'],
  ['in the last minute', march(3, 20, 0, 59), {}, 'open'],
  ['a minute later', march(3, 20, 1), {}, 'over'],
  ['after the last day', march(7, 20, 0, 1), {}, 'over'],
  ['signed in today', march(3, 12), { lastSigninTime: march(3, 8, 1) }, 'done'],
  ['signed in yesterday', march(3, 12), { lastSigninTime: march(2, 19) }, 'open'],
  ['without times', march(3, 12), { startTime: undefined }, 'early'],
  ['with half a time', march(3, 12), { endTime: [20] }, 'early'],
])('%s', (_, now, change, window) => {
  vi.setSystemTime(now);
  expect(signInWindow(new TaskHomeSignInModel({ ...period, ...change }))).toBe(window);
});

// 8 days leave a rest of 1 and one tick; 14 leave 0, which means a full week, while 0 days tick
// nothing.
test.each([[0, 0], [3, 3], [7, 7], [8, 1], [14, 7]])('after %i days %i are ticked', (days, ticks) => {
  expect([1, 2, 3, 4, 5, 6, 7].filter((day) => isDaySigned(day, days))).toHaveLength(ticks);
});
