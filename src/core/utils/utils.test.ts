import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sizeText } from './CacheUtil';
import { FastClickUtil } from './FastClickUtil';
import { MoneyTextInputFormatter } from './MoneyTextInputFormatter';
import { NumberUtil } from './NumberUtil';
import { RegExpUtil } from './RegExpUtil';
import { TimeUtil } from './TimeUtil';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test.each([
  [0.1, 0.2, '0.30', '-0.10'],
  [1.005, 0, '1.00', '1.00'],
  [0, 2.5, '2.50', '-2.50'],
  [5, 5, '10.00', '0.00'],
  [0.125, 0, '0.13', '0.13'],
])('%d and %d', (a, b, sum, difference) => {
  expect([NumberUtil.addStr(a, b), NumberUtil.subtractStr(a, b)]).toEqual([sum, difference]);
});

test.each([
  [100, '100'],
  [0, '0'],
  [12.5, '12.5'],
  [20.05, '20.05'],
  [0.0000001, '0.0000001'],
])('%d is written %s', (value, text) => expect(NumberUtil.removeZeros(value)).toBe(text));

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

test.each([
  [0, '0.00B'],
  [1024, '1024.00B'],
  [1025, '1.00K'],
  [1.5 * 1024 ** 2, '1.50M'],
  [1025 * 1024 ** 3, '0.0'],
])('%d bytes are shown as %s', (bytes, text) => expect(sizeText(bytes)).toBe(text));

test('taps are refused for 800 ms after the last accepted one', () => {
  const taps = [0, 500, 700, 800, 900, 1700].map((at) => {
    vi.setSystemTime(1_000_000 + at);
    return FastClickUtil.fastClick();
  });
  expect(taps).toEqual([false, true, true, false, true, false]);
});

test.each([
  ['https://a.cn/b.png', true],
  ['://a.cn', true],
  [' https://a.cn', false],
  ['images/a.png', false],
])('"%s" is an address: %s', (text, isUrl) => expect(RegExpUtil.isUrl(text)).toBe(isUrl));

test.each([
  ['110101199003071234', true],
  ['110101199003071244', false],
  ['110101900307123', false],
  ['', false],
])('the card %s belongs to a man: %s', (card, isMan) => expect(RegExpUtil.isBoyByIdCard(card)).toBe(isMan));

test('days and texts follow the local clock', () => {
  const at = (hour: number, minute: number, second = 0, ms = 0) => new Date(2024, 2, 5, hour, minute, second, ms).getTime();
  vi.setSystemTime(at(0, 30));
  expect(TimeUtil.isYesterday(at(-1, 0))).toBe(true);
  expect(TimeUtil.isTodayNow(at(-1, 0))).toBe(false);
  expect(TimeUtil.isTodayNow(0)).toBe(false);
  expect(TimeUtil.today1159ZeroMillis()).toBe(at(23, 59, 59));
  expect(TimeUtil.dayWithZeroMillis(at(23, 59, 59, 999))).toBe(at(0, 0));
  expect(TimeUtil.getNowTimeFormat3(-5)).toBe('2024-03-05');
  vi.setSystemTime(at(8, 7, 59));
  expect(TimeUtil.getNowTime8Seconds()).toBe(29_220);
  expect(TimeUtil.getNowTimeFormat1()).toBe('2024-03-05 08:07:59');
  expect(TimeUtil.getNowTimeFormat10(at(9, 5))).toBe('03/05 09:05');
});
