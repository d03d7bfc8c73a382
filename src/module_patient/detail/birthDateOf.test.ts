import { expect, test } from 'vitest';
import { birthDateOf } from './birthDateOf';

test.each([
  ['330102196812201234', '1968-12-20'],
  [undefined, ''],
  ['', '-'],
  ['-', '-'],
  ['330102196812', '-'],
  // The short numbers of earlier times hold no century.
  ['330102681220123', '-'],
])('%s holds "%s"', (idCardNum, date) => {
  expect(birthDateOf(idCardNum)).toBe(date);
});
