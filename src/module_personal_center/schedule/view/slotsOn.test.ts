/*
 * Checks which half hours patients can book on a date, and how these fall into the three parts of
 * a day. One schedule with hours on Sundays only serves all cases, each of which overrides just
 * its span or its permanence.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { ScheduleDataBean, TimeUnitListBean } from '@/api_repository/models';
import { periodsOf, slotsOn } from './slotsOn';

/**
 * Has to be a Sunday, as the schedule below fills only `cycleValue` 7.
 */
const sunday = dayjs('2024-03-10');

const schedule = (values: Partial<ScheduleDataBean>) =>
  new ScheduleDataBean({
    workStartTime: '09:00',
    workEndTime: '18:00',
    scheduleRightNow: 0,
    timeUnitList: [new TimeUnitListBean({ cycleValue: 7, timeRangesList: ['08:00', '13:00', '24:00'] })],
    ...values,
  });

test.each([
  { title: 'the first day', startTime: sunday, endTime: sunday, isOpen: true },
  { title: 'before the span', startTime: sunday.add(1, 'day'), endTime: sunday.add(9, 'day'), isOpen: false },
  { title: 'after the span', startTime: sunday.subtract(9, 'day'), endTime: sunday.subtract(1, 'day'), isOpen: false },
  { title: 'a schedule without end', startTime: undefined, endTime: undefined, scheduleRightNow: 1, isOpen: true },
])('patients book within the span: $title', ({ startTime, endTime, scheduleRightNow = 0, isOpen }) => {
  // The end is the last full second of its day, 23:59:59. A span that starts and ends on this
  // Sunday therefore still contains its midnight, the moment that `slotsOn` compares.
  const span = { startTime: startTime?.valueOf(), endTime: endTime?.endOf('day').startOf('second').valueOf(), scheduleRightNow };
  expect(slotsOn(schedule(span), sunday)).toHaveLength(isOpen ? 3 : 0);
});

test('a day that the schedule leaves out is free, and midnight belongs to the evening', () => {
  const permanent = schedule({ scheduleRightNow: 1 });
  expect(slotsOn(permanent, sunday.add(1, 'day'))).toEqual([]);
  expect(periodsOf(slotsOn(permanent, sunday)).map(([, slots]) => slots)).toEqual([['08:00'], ['13:00'], ['24:00']]);
});
