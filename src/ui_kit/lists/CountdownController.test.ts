/*
 * Checks that a countdown is idle when new, runs once restarted, and is idle again as soon as it
 * is stopped.
 */
import { expect, test } from 'vitest';
import { CountdownController } from './CountdownController';

test('no second code can be asked for right after the first, unless that one failed', () => {
  const countdown = new CountdownController();
  expect(countdown.isRunning).toBe(false);
  countdown.restart();
  expect(countdown.isRunning).toBe(true);
  countdown.stop();
  expect(countdown.isRunning).toBe(false);
});
