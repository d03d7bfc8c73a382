/*
 * Works out the dates of the current week, the half hours open on one of them, and their split
 * into morning, afternoon and evening. The week view feeds a date from the first function to the
 * second and groups the result with the third.
 */
import dayjs, { type Dayjs } from 'dayjs';
import type { ScheduleDataBean } from '@/api_repository/models';
import { indexOfSlot } from '@/base_business/page_parts/date_pickers/timeSlots';

/** The current week, from Sunday on. */
export function currentWeek(): Dayjs[] {
  const today = dayjs().startOf('day');
  // Dayjs values are immutable, so each call starts from the same today. On a Wednesday, `day(0)`
  // goes back three days and `day(6)` forward three.
  return Array.from({ length: 7 }, (_, day) => today.day(day));
}

/** The half hours in which patients may book on that day. */
export function slotsOn({ scheduleRightNow, startTime = 0, endTime = 0, timeUnitList }: ScheduleDataBean, day: Dayjs): string[] {
  const midnight = day.startOf('day').valueOf();
  // Both ends count as inside. A missing end becomes 0, so a schedule bound to a span then has no
  // hours on any present day.
  if (scheduleRightNow === 0 && (midnight < startTime || midnight > endTime)) return [];
  // Dayjs gives Sunday as 0, while the schedule counts it as 7.
  const cycleValue = day.day() || 7;
  return timeUnitList.find((weekday) => weekday.cycleValue === cycleValue)?.timeRangesList ?? [];
}

/** Morning, afternoon and evening. */
export function periodsOf(slots: string[]): [label: string, slots: string[]][] {
  // `from` is included and `to` is not, so index 24 belongs to the afternoon alone and 36 to the
  // evening alone.
  const between = (from: number, to: number) =>
    slots.filter((slot) => {
      const index = indexOfSlot(slot);
      return index >= from && index < to;
    });
  return [
    ['上午', between(-1, 24)],
    ['下午', between(24, 36)],
    ['晚上', between(36, 48)],
  ];
}
