/*
 * Checks the slot texts in both directions, including 24:00 counting as slot 47, 09:15 giving -1,
 * and the changes at slots 24 and 36.
 */
import { expect, test } from 'vitest';
import { indexOfSlot, spokenSlot, timeSlots } from './timeSlots';

test('half hours are found by their texts and spoken with their part of the day', () => {
  expect(timeSlots).toHaveLength(48);
  expect(['00:00', '00:30', '23:30', '24:00', '09:15'].map(indexOfSlot)).toEqual([0, 1, 47, 47, -1]);
  expect([0, 23, 24, 35, 36, 47].map(spokenSlot)).toEqual([
    '上午00:00',
    '上午11:30',
    '下午12:00',
    '下午17:30',
    '晚上18:00',
    '晚上23:30',
  ]);
});
