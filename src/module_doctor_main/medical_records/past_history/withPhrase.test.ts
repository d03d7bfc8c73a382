/*
 * Pins the limit of 50: the comma counts too, and a full text stays as it is.
 */
import { expect, test } from 'vitest';
import { withPhrase } from './withPhrase';

test.each([
  [0, '高血压'],
  [1, ',高血压'],
  [45, ',高血压'],
  [47, ',高血'],
  [49, ','],
  [50, ''],
])('a phrase behind %i characters adds "%s"', (length, added) => {
  const text = '字'.repeat(length);
  expect(withPhrase(text, '高血压')).toBe(text + added);
});
