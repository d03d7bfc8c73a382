/*
 * Checks both ways of displaying a card number, side by side.
 */
import { expect, test } from 'vitest';
import { groupCardNumber, maskCardNumber } from './cardNumbers';

// A number of three digits is masked completely, as no four can be shown, but grouping leaves it
// unchanged.
test.each([
  ['6222021202001234567', '**** **** **** 4567', '6222 0212 0200 1234 567'],
  ['6214830112345678', '**** **** **** 5678', '6214 8301 1234 5678'],
  ['567', '**** **** **** ****', '567'],
  ['', '**** **** **** ****', ''],
])('the card number %j is masked and grouped', (number, masked, grouped) => {
  expect([maskCardNumber(number), groupCardNumber(number)]).toEqual([masked, grouped]);
});
