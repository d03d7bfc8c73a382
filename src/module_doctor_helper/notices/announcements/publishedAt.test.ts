/*
 * Holds the clock at noon on 5 March 2024 and checks how a time reads on either side of midnight.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { publishedAt } from './publishedAt';

beforeEach(() => void vi.useFakeTimers({ now: new Date('2024-03-05T12:00:00') }));
afterEach(() => void vi.useRealTimers());

test.each([
  ['2024-03-05T00:00:00', '00:00:00'],
  ['2024-03-04T23:59:59', '昨天23:59:59'],
  ['2024-03-04T00:00:00', '昨天00:00:00'],
  ['2024-03-03T23:59:59', '2024-03-03 23:59:59'],
])('%s reads %s', (time, text) => {
  expect(publishedAt(new Date(time).getTime())).toBe(text);
});

// The default of 0 counts neither as today nor as yesterday, so it must reach the full format,
// which gives the present time for it.
test('an announcement without a time gets the present one, with its day', () => {
  expect(publishedAt()).toBe('2024-03-05 12:00:00');
});
