/*
 * Pins down with fake timers how long a loading indicator lives: as long as the call when `ask`
 * shows it, one minute when it is shown bare.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ask } from './ask';
import { overlay } from './overlay';

afterEach(() => {
  vi.useRealTimers();
});

test('a form is held until its call has ended, however slow the line is', async () => {
  vi.useFakeTimers();
  const answer = { code: 0 };
  const slowCall = () => new Promise<typeof answer>((resolve) => setTimeout(() => resolve(answer), 300_000));
  const asked = ask(slowCall, { loading: true });
  // One millisecond short of the call's end, and far beyond the minute that closes a bare
  // indicator.
  vi.advanceTimersByTime(299_999);
  expect(overlay.loadings).toHaveLength(1);
  vi.advanceTimersByTime(1);
  expect(await asked).toBe(answer);
  expect(overlay.loadings).toHaveLength(0);
});

test('an indicator that nobody closes goes away after a minute', () => {
  vi.useFakeTimers();
  overlay.showLoading();
  vi.advanceTimersByTime(60_000);
  expect(overlay.loadings).toHaveLength(0);
});
