/*
 * Checks `TimeUtil` with the clock standing at 00:30:59, shortly after midnight, where dates and
 * elapsed hours disagree most easily.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TimeUtil } from './TimeUtil';

/**
 * A date and time without an offset is read as local time, so the expectations hold in whatever
 * zone the tests run.
 */
const at = (text: string) => new Date(text).getTime();

beforeEach(() => {
  vi.useFakeTimers({ now: at('2024-03-05T00:30:59') });
});

afterEach(() => {
  vi.useRealTimers();
});

test('a moment of nothing is now for a text, and 1970 for a question', () => {
  expect(TimeUtil.getNowTimeFormat1()).toBe('2024-03-05 00:30:59');
  expect(TimeUtil.getNowTimeFormat10(at('2024-03-05T09:05:00'))).toBe('03/05 09:05');
  expect(TimeUtil.getNowTimeFormat3(-5)).toBe('2024-03-05');
  // The same 0 that a text takes for now is 1 January 1970 or thereabouts here.
  expect(TimeUtil.isTodayNow(0)).toBe(false);
});

test('days are told apart by their date, not by the hours between', () => {
  // Only an hour and a half ago, yet a different date.
  const lateYesterday = at('2024-03-04T23:00:00');
  expect([TimeUtil.isYesterday(lateYesterday), TimeUtil.isTodayNow(lateYesterday)]).toEqual([true, false]);
  expect(TimeUtil.dayWithZeroMillis(at('2024-03-05T23:59:59.999'))).toBe(at('2024-03-05T00:00'));
  expect(TimeUtil.today1159ZeroMillis()).toBe(at('2024-03-05T23:59:59'));
  // The 59 seconds of the clock don't count.
  expect(TimeUtil.getNowTime8Seconds()).toBe(30 * 60);
});
