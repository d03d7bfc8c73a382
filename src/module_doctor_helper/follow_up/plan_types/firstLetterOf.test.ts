/*
 * Checks the letter for a plan's name: by sound in Chinese, otherwise the first character, with
 * leading blanks skipped.
 */
import { expect, test } from 'vitest';
import { firstLetterOf } from './firstLetterOf';

test.each([
  ['糖尿病随访', 'T'],
  ['啊', 'A'],
  ['做操', 'Z'],
  ['日常', 'R'],
  ['瑞金', 'R'],
  ['零食', 'L'],
  ['长期随访', 'C'],
  [' copd', 'C'],
  ['3个月', '3'],
  ['', ''],
])('"%s" begins with "%s"', (name, letter) => {
  expect(firstLetterOf(name)).toBe(letter);
});
