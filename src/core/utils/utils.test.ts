/*
 * Pins down the small helpers for amounts, sizes, hasty taps, addresses and identity cards, mostly
 * as tables of input and expected result. The rows concentrate on edges: rounding ties, unit
 * limits and half-typed input. Timers are faked for every test because the tap guard reads the
 * clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sizeText } from './CacheUtil';
import { FastClickUtil } from './FastClickUtil';
import { MoneyTextInputFormatter } from './MoneyTextInputFormatter';
import { NumberUtil } from './NumberUtil';
import { RegExpUtil } from './RegExpUtil';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

// 1.005 gives 1.00 because the nearest double lies just below it, while 0.125 is held exactly, and
// `toFixed` rounds that tie up to 0.13.
test.each([
  [0.1, 0.2, '0.30', '-0.10'],
  [1.005, 0, '1.00', '1.00'],
  [0, 2.5, '2.50', '-2.50'],
  [5, 5, '10.00', '0.00'],
  [0.125, 0, '0.13', '0.13'],
])('%d and %d', (a, b, sum, difference) => {
  expect([NumberUtil.addStr(a, b), NumberUtil.subtractStr(a, b)]).toEqual([sum, difference]);
});

// The last row matters because `String(0.0000001)` would give 1e-7.
test.each([
  [100, '100'],
  [0, '0'],
  [12.5, '12.5'],
  [20.05, '20.05'],
  [0.0000001, '0.0000001'],
])('%d is written %s', (value, text) => expect(NumberUtil.removeZeros(value)).toBe(text));

// Foreign characters go first, then the longest valid start is kept: `1.2.5` stops at its second
// point and becomes 1.2.
test.each([
  ['', ''],
  ['.', '0.'],
  ['..', '0.'],
  ['.5', '.5'],
  ['5.', '5.'],
  ['007', '007'],
  ['12.345', '12.34'],
  ['12.5.', '12.5'],
  ['1.2.5', '1.2'],
  ['1.2.3.4', '1.2'],
  ['1.234.5', '1.23'],
  ['￥1,200.50元', '1200.50'],
])('an amount typed as "%s" becomes "%s"', (typed, kept) => expect(MoneyTextInputFormatter.formatEditUpdate(typed)).toBe(kept));

// 1024 is the last value of a unit. 1025 GB is still above 1024 after the last unit and falls
// through to 0.0.
test.each([
  [0, '0.00B'],
  [1024, '1024.00B'],
  [1025, '1.00K'],
  [1.5 * 1024 ** 2, '1.50M'],
  [1025 * 1024 ** 3, '0.0'],
])('%d bytes are shown as %s', (bytes, text) => expect(sizeText(bytes)).toBe(text));

test('taps are refused for 800 ms after the last accepted one', () => {
  // The guard keeps its last accepted tap in module state, so the taps have to run in this order.
  const taps = [0, 500, 700, 800, 900, 1700].map((at) => {
    vi.setSystemTime(1_000_000 + at);
    return FastClickUtil.fastClick();
  });
  // The tap at 800 passes although one was refused at 700, since the pause counts from 0. The next
  // pause starts at 800, so 900 is refused and 1700 passes.
  expect(taps).toEqual([false, true, true, false, true, false]);
});

// The match is anchored at the start, so a leading space is enough to fail.
test.each([
  ['https://a.cn/b.png', true],
  ['://a.cn', true],
  [' https://a.cn', false],
  ['images/a.png', false],
])('"%s" is an address: %s', (text, isUrl) => expect(RegExpUtil.isUrl(text)).toBe(isUrl));

// The 17th digit decides: 3 is odd, 4 is even. A 15-digit number gives false whatever its digits.
test.each([
  ['110101199003071234', true],
  ['110101199003071244', false],
  ['110101900307123', false],
  ['', false],
])('the card %s belongs to a man: %s', (card, isMan) => expect(RegExpUtil.isBoyByIdCard(card)).toBe(isMan));
