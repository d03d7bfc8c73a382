/*
 * Pins how titleIn reads an address: the last "&name=" wins, a broken escape stays as written, and
 * a lookalike key gives undefined.
 */
import { expect, test } from 'vitest';
import { titleIn } from './titleIn';

test.each([
  ['https://a.cn/p?id=1&name=%E7%AD%94%E9%A2%98', '答题'],
  ['https://a.cn/p?id=1&name=a&x=2&name=b', 'b'],
  ['https://a.cn/p?id=1&name=100%', '100%'],
  ['https://a.cn/p?name=a', undefined],
  ['https://a.cn/p?id=1&nameId=3', undefined],
  ['https://a.cn/p?id=1&name', undefined],
])('%s is named %s', (url, title) => expect(titleIn(url)).toBe(title));
