/*
 * Pins down the password rules: the length limits, the required character kinds, and which
 * complaint comes first.
 */
import { expect, test } from 'vitest';
import { complaintAbout } from './passwordRules';

// Lengths 8 and 20 pass, 7 and 21 don't. Full-width digits don't count as digits.
test.each([
  ['Abcdef12', undefined],
  ['Abcdefghij1234567890', undefined],
  ['Abcde12', '密码长度应为8-20位'],
  ['Abcdefghij12345678901', '密码长度应为8-20位'],
  ['Abcdefgh', '需要包含数字'],
  ['ABCDEF12', '需要包含小写字母'],
  ['abcdef12', '需要包含大写字母'],
  ['１２３４Abcd', '需要包含数字'],
])('%s', (password, complaint) => {
  expect(complaintAbout(password, password)).toBe(complaint);
});

// "abc" is also too short, so this fixes the order of the checks.
test('two different passwords are reported before anything else', () => {
  expect(complaintAbout('abc', 'abd')).toBe('密码不一致，请重新输入！');
});
