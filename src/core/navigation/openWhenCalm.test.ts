/*
 * Checks when `openWhenCalm` opens a dialog and when it drops it. The tests share the one `nav`,
 * reset to a lone `main` each time, and a stubbed `document`; fake timers drive the repeated
 * looks.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { nav } from './AppNavigator';
import { openWhenCalm } from './openWhenCalm';

/**
 * Matches whatever selector it is asked about, so as `activeElement` it counts as a text field.
 */
const field = { matches: () => true };
const browser = { activeElement: null as object | null };
const shown = () => nav.routes.filter(({ isOpen }) => isOpen).map(({ name }) => name);
const offer = (name: string) => openWhenCalm(() => nav.openDialog(() => null, { name }).result);

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('document', browser);
  browser.activeElement = null;
  nav.reset('main');
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('what opens by itself waits for an open page, a dialog and the keyboard, and for what came before it', async () => {
  const page = nav.openNamed('form');
  void offer('first');
  void offer('second');
  await vi.advanceTimersByTimeAsync(5000);
  expect(shown()).toEqual(['main', 'form']);

  browser.activeElement = field;
  page.close();
  await vi.advanceTimersByTimeAsync(5000);
  expect(shown()).toEqual(['main']);

  browser.activeElement = null;
  // Looks come 500 ms apart and two calm ones in a row are needed after a disturbed one, so 1000
  // ms is just enough.
  await vi.advanceTimersByTimeAsync(1000);
  expect(shown()).toEqual(['main', 'first']);
  nav.top!.close();
  await vi.advanceTimersByTimeAsync(1000);
  expect(shown()).toEqual(['main', 'second']);
});

test('it comes at once where nothing is in its way, and never once its page has gone', async () => {
  void offer('first');
  expect(shown()).toEqual(['main', 'first']);
  const second = offer('second');
  nav.reset('sign-in');
  // The waiting loop notices that `main` has closed only at its next look; awaiting `second`
  // before the clock moves would hang.
  await vi.advanceTimersByTimeAsync(1000);
  expect(await second).toBeUndefined();
  expect(shown()).toEqual(['sign-in']);
});
