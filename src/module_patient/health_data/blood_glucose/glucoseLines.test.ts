/*
 * Checks which blood glucose line comes first, and with it which one ends up on top, and that each
 * record becomes exactly one point. The cases vary the order of the records and their days, and
 * include a future day and an empty week.
 */
import { expect, test } from 'vitest';
import { BloodGlucoseListRespModel } from '@/api_repository/models';
import { glucoseLines } from './glucoseLines';

const fasting = 0;
const afterMeal = 1;
/**
 * Lies beyond the bound that isFastingFirst starts from, so a fasting record on this day is passed
 * over.
 */
const dayAfterTomorrow = new Date(Date.now() + 48 * 60 * 60 * 1000).toISOString().slice(0, 10);

/**
 * The order of the arguments matters, because isFastingFirst compares each record with the
 * earliest one before it. Value and result are fixed, as they play no part.
 */
const week = (...records: [timeInterval: number, day: string][]) =>
  records.map(([timeInterval, day], id) => new BloodGlucoseListRespModel({ id, timeInterval, num: 6, recordTime: Date.parse(`${day}T08:00`), source: '', result: 1 }));

test.each([
  { records: week([afterMeal, '2024-03-02'], [fasting, '2024-03-01']), first: '空腹' },
  { records: week([afterMeal, '2024-03-01'], [fasting, '2024-03-02']), first: '饭后2小时' },
  { records: week([fasting, '2024-03-01'], [afterMeal, '2024-02-28']), first: '空腹' },
  { records: week([fasting, dayAfterTomorrow]), first: '饭后2小时' },
  { records: [], first: '饭后2小时' },
])('the line drawn first is $first', ({ records, first }) => {
  const lines = glucoseLines(records);
  expect(lines.map(({ name }) => name)[0]).toBe(first);
  expect(lines.flatMap(({ data }) => data)).toHaveLength(records.length);
});
