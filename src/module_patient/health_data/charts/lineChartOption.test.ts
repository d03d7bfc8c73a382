/*
 * Checks two rules of the chart options: the days follow time, and a value above the scale is
 * capped only for drawing.
 */
import { expect, test } from 'vitest';
import { pointOf } from '../pointOf';
import { lineChartOption } from './lineChartOption';

const at = (day: string) => new Date(`${day}T08:00`).getTime();
const line = (name: string, ...points: [day: string, value: number][]) => ({ name, color: '#FF8200', data: points.map(([day, value]) => pointOf(at(day), value)) });

// Sorted as text, 01月02日 would come before 12月30日. The day that both lines have must appear once.
test('the days stand in the order of time, over New Year too, whichever line has them', () => {
  const data = [line('空腹', ['2025-01-02', 5], ['2024-12-30', 6]), line('饭后2小时', ['2024-12-31', 8], ['2025-01-02', 9])];
  expect(lineChartOption({ data, maxY: 25 }).xAxis).toMatchObject({ data: ['12月30日', '12月31日', '01月02日'] });
});

test('a value above the scale stands at its top and keeps its number', () => {
  const { series } = lineChartOption({ data: [line('空腹', ['2024-03-05', 31.2])], maxY: 25 });
  expect(series).toMatchObject([{ data: [{ value: ['03月05日', 25], measured: 31.2 }] }]);
});
