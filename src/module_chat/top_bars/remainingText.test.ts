/*
 * Pins the texts at their edges: exactly 24 hours stay hours, and days are split off only from 25
 * hours on.
 */
import { expect, test } from 'vitest';
import { remainingText, type ServiceType } from './remainingText';

const hour = 3600;

test.each<[ServiceType, number, string]>([
  ['inquiry', 1.5 * hour, '医生已接诊，剩余问诊时间1小时30分'],
  ['inquiry', 59, '医生已接诊，剩余问诊时间0小时00分'],
  ['appointment', 25 * hour + 61, '1天1小时01分后开始'],
  ['appointment', 24 * hour, '24小时00分后开始'],
])('%s with %i seconds left', (service, seconds, text) => {
  expect(remainingText(service, seconds)).toBe(text);
});
