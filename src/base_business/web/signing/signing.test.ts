/*
 * Runs the signing flow on the app's navigation stack, with time under the tests' control. A case
 * starts from "/" and "/plan", opens a signing page and feeds it addresses as if the signing
 * service had gone there. What counts is which pages are open once the delays have passed.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { NvrSharePreference } from '@/core/config';
import { nav } from '@/core/navigation';
import { ComeType, handlerResultUrl, toNativeSignWebView, type SigningOptions } from './signing';

const signed = 'https://sign.example/done?nvrType=doctorSign';
const openPages = () => nav.routes.filter((route) => route.isOpen).map((route) => route.name);

beforeAll(async () => {
  vi.stubGlobal('window', { localStorage: {} });
  vi.stubGlobal('document', { activeElement: null });
  await NvrSharePreference.init();
});
beforeEach(() => {
  // Has to come before an address arrives, or its delay would run on the real clock.
  vi.useFakeTimers();
  nav.reset('/');
  void nav.push('/plan');
});
afterEach(() => vi.useRealTimers());

function openSigning(options: SigningOptions & { needPop?: boolean } = {}) {
  toNativeSignWebView('处方签名', 'https://sign.example/', options);
  const page = nav.topPage!;
  const arrive = (address: string) => handlerResultUrl(address, options, { page, closesPage: true });
  return { page, arrive };
}

test.each([
  ['a signature without a prescription', {}, ['/', '/plan']],
  ['a plan prescription, in place of the page below', { pId: 88, comeType: ComeType.plan }, ['/', '/page_web_view']],
  ['a plan prescription, over the main page', { pId: 88, comeType: ComeType.plan, needPop: true }, ['/', '/page_web_view']],
])('after %s', (_name, options, expected) => {
  const { arrive } = openSigning(options);
  arrive(signed);
  vi.advanceTimersByTime(1000);
  arrive(`${signed}&again=1`);
  // At 2999 ms after the first result the page must still stand. The next 3000 ms end at 5999,
  // past 4000, where a timer set by the repeated address would have fired.
  vi.advanceTimersByTime(1999);
  expect(openPages()).toContain('/page_web_view_sign_page');
  vi.advanceTimersByTime(3000);
  expect(openPages()).toEqual(expected);
});

test.each([true, false])('a doctor who is elsewhere by then keeps the page that he is on (signing page closed: %s)', (isClosed) => {
  const { page, arrive } = openSigning({ pId: 88, comeType: ComeType.plan });
  arrive(signed);
  if (isClosed) page.close();
  void nav.push('/chat');
  // A plan prescription waits for no server answer, so the pages can be checked as soon as the
  // timer has run.
  vi.advanceTimersByTime(3000);
  expect(openPages()).toEqual(['/', '/plan', '/chat']);
});

test.each(['', 'not an address', 'https://sign.example/?nvrType=question', 'https://sign.example/step2'])(
  'the address "%s" changes nothing',
  (address) => {
    const { arrive } = openSigning();
    expect(arrive(address)).toBe(false);
    // Outlasts both delays, 2000 and 3000 ms, so a timer set by mistake would show.
    vi.advanceTimersByTime(5000);
    expect(openPages()).toContain('/page_web_view_sign_page');
  },
);
