/*
 * Checks what the masks hide and what they leave alone, in plain text and in nested values.
 */
import { expect, test } from 'vitest';
import { maskText, maskValue } from './secrets';

// An escaped quote doesn't end a quoted value, and `tokens` stays because a key must be matched
// whole.
test.each([
  ['https://wx.example.com/page?token=abc123&id=7', 'https://wx.example.com/page?token=******&id=7'],
  ['mobile=138&pwd=a%21b&x=1', 'mobile=138&pwd=******&x=1'],
  ['{"checkCode":"1234","msg":"token 3"}', '{"checkCode":"******","msg":"token 3"}'],
  ['{"payPwd": "a\\"b", "n": 1}', '{"payPwd": "******", "n": 1}'],
  ['{"token":12345,"id":1}', '{"token":******,"id":1}'],
  ['tokens=5', 'tokens=5'],
])('hides secrets in %s', (text, masked) => {
  expect(maskText(text)).toBe(masked);
});

test('hides secrets at any depth and keeps everything else', () => {
  // Null under a secret key stays null.
  const value = { data: [{ tmpSecretKey: 'k', bucket: 'b', url: '/a?token=t' }], sessionToken: null };
  expect(maskValue(value)).toEqual({ data: [{ tmpSecretKey: '******', bucket: 'b', url: '/a?token=******' }], sessionToken: null });
});
