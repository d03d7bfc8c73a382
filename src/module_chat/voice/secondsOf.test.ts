/*
 * Pins the rounding up and the cap: 60,020 ms stay 60 s.
 */
import { expect, test } from 'vitest';
import { secondsOf } from './secondsOf';

test.each([
  [300, 1],
  [5000, 5],
  [5001, 6],
  [60_020, 60],
])('%i ms count as %i s', (milliseconds, seconds) => {
  expect(secondsOf(milliseconds)).toBe(seconds);
});
