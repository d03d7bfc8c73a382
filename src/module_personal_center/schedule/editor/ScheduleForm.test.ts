/*
 * Tests ScheduleForm against a test hospital whose recorded calls show what was sent. They cover
 * the way from a saved schedule to the request, the order of the working hours, and the checks on
 * the span of dates. Slots are numbered by half hours from midnight, so 20 is 10:00 and 47 is
 * 23:30.
 */
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { ScheduleDataBean, TimeUnitListBean } from '@/api_repository/models';
import { overlay } from '@/core/overlay';
import type { Hospital } from '../../../../hospital/Hospital';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { ScheduleForm } from './ScheduleForm';

let hospital: Hospital;
beforeAll(async () => void (hospital = await hospitalOfDoctor()));
afterAll(() => hospital.close());

/**
 * A saved day with ids of its own, such as 71 for Monday. They must come back in the request,
 * while a day that was never saved is sent without any.
 */
const day = (cycleValue: number, timeRangesList: string[]) =>
  new TimeUnitListBean({ id: 70 + cycleValue, reserveScheduleId: 7, cycleValue, timeRangesList });

test('a schedule is sent whole and in order, and the one that it was made from stays as it was', async () => {
  const saved = new ScheduleDataBean({
    id: 7,
    workStartTime: '10:00',
    workEndTime: '24:00',
    scheduleRightNow: 1,
    timeUnitList: [day(7, ['24:00']), day(1, ['10:30'])],
  });
  const before = JSON.stringify(saved);
  const form = new ScheduleForm(saved);
  // The saved "24:00" is shown as the last slot that can be chosen, and turns into "24:00" again
  // when it is sent.
  expect(form.workEndTime).toBe('23:30');
  const [monday, tuesday] = form.days;
  monday!.toggle(20);
  tuesday!.toggle(30);
  const content = JSON.stringify(form.content);
  // Off and on again. The slot ends up where it was, so the content must read the same, whatever
  // the order of the taps.
  monday!.toggle(20);
  monday!.toggle(20);
  // Taken back, it is no change that the doctor would be asked about.
  expect(JSON.stringify(form.content)).toBe(content);
  // Sunday's saved "24:00" counts as slot 47.
  expect(form.days[6]!.has(47)).toBe(true);

  expect(await form.save()).toBe(true);
  expect(JSON.stringify(saved)).toBe(before);
  // The days go out from 1 to 7 though they were saved as 7 and 1, and the unused ones go out with
  // empty lists.
  expect(hospital.api.callsOf('reserveSchedule/add').at(-1)).toEqual({
    ...{ workStartTime: '10:00', workEndTime: '24:00', startTime: 0, endTime: 0, takeEffectTime: 0, scheduleRightNow: 1, effectRightNow: 0 },
    timeUnitList: [
      { id: 71, reserveScheduleId: 7, cycleValue: 1, timeRangesList: ['10:00', '10:30'] },
      { cycleValue: 2, timeRangesList: ['15:00'] },
      ...[3, 4, 5, 6].map((cycleValue) => ({ cycleValue, timeRangesList: [] })),
      { id: 77, reserveScheduleId: 7, cycleValue: 7, timeRangesList: ['24:00'] },
    ],
  });
});

test('work ends after it has begun, and what lies outside its hours is kept', () => {
  const form = new ScheduleForm();
  form.days[0]!.toggle(34);
  // Against the usual 09:00 to 18:00, a start at 18:00 and an end at 09:00 would leave no working
  // time; an end at 16:00 is fine.
  expect([form.startWorkAt('18:00'), form.endWorkAt('09:00'), form.endWorkAt('16:00')]).toEqual([false, false, true]);
  // Slot 34 now lies after the end of work, yet it stays chosen.
  expect(form.days[0]!.slots).toEqual(['17:00']);
  form.clear();
  expect([form.workEndTime, form.days[0]!.slots]).toEqual(['18:00', []]);
});

test('a span may be one day, but never end before it starts, nor be over', async () => {
  // Only the date is faked, so real timers keep running while `save` is awaited. It is noon on 4
  // March.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 2, 4, 12) });
  onTestFinished(() => void vi.useRealTimers());
  const form = new ScheduleForm();
  const [first, second] = [new Date(2024, 2, 5, 8), new Date(2024, 2, 6, 8)];
  form.startOn(first);
  form.endOn(first);
  form.checkEnd();
  // The start is moved to midnight and the end to the last second, which is why one day makes a
  // valid span.
  expect([form.startTime, form.endTime]).toEqual([+new Date(2024, 2, 5), +new Date(2024, 2, 5, 23, 59, 59)]);
  form.startOn(second);
  // 6 March is later than the end on 5 March, which is still to come, so the start is the one that
  // is dropped.
  form.checkStart();
  expect(form.startTime).toBe(0);
  form.startOn(first);
  form.endOn(new Date(2024, 2, 4, 8));
  form.checkEnd();
  expect(form.endTime).toBe(0);

  form.endOn(first);
  form.days[0]!.toggle(20);
  form.set({ isPermanent: false });
  // One minute into 6 March, the end on 5 March is over.
  vi.setSystemTime(new Date(2024, 2, 6, 0, 1));
  expect([await form.save(), overlay.toast?.text]).toEqual([false, '有效期已过，请重新选择结束日期']);
  form.startOn(second);
  // This time the end is dropped and the start stays, because an end that has passed is cleared
  // before the two are compared.
  form.checkStart();
  expect([form.startTime, form.endTime]).toEqual([+new Date(2024, 2, 6), 0]);
});
