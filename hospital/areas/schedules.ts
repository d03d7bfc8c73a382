/*
 * Keeps one weekly schedule per doctor and refuses with code 4004 when there is none. A new
 * schedule passes all checks before it is stored.
 */
import type { Schedule } from '../data/schedules';
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const notSet = 4004;
/**
 * Full and half hours from 00:00 to 23:30, plus 24:00 for the end of the day; 09:15 is refused.
 */
const halfHour = /^(([01]\d|2[0-3]):[03]0|24:00)$/;
const keys = ['workStartTime', 'workEndTime', 'startTime', 'endTime', 'takeEffectTime', 'scheduleRightNow', 'effectRightNow', 'timeUnitList'];

/** The doctors' working weeks. */
export function schedules({ api, data }: Hospital): void {
  api.get('reserveSchedule/detail', {}, ({ doctor }) => {
    const schedule = data.schedules.get(doctor.id);
    if (!schedule) throw new Refusal(notSet, '医生暂无排班');
    return schedule;
  });

  /** Takes the place of the former one. */
  api.post('reserveSchedule/add', { keys }, ({ doctor, values }) => {
    const schedule = values as unknown as Schedule;
    const { scheduleRightNow, startTime, endTime, timeUnitList } = schedule;
    const slots = timeUnitList.flatMap(({ timeRangesList }) => timeRangesList);
    // Counts different days: seven entries with one day twice give 6 and are refused.
    if (new Set(timeUnitList.map(({ cycleValue }) => cycleValue)).size !== 7) throw new Refusal(1, '排班须包含周一至周日');
    if (slots.length === 0) throw new Refusal(1, '排班为空');
    if (!slots.every((slot) => halfHour.test(slot))) throw new Refusal(1, '排班时段有误');
    // The period is checked only when scheduleRightNow is 0.
    if (scheduleRightNow === 0 && !(startTime > 0 && endTime > startTime)) throw new Refusal(1, '排班有效期有误');
    // A replaced schedule keeps its id. With two stored, a new doctor's gets 703, and its day 4
    // gets 7034.
    const id = data.schedules.get(doctor.id)?.id ?? 701 + data.schedules.size;
    const days = timeUnitList.map((day) => ({ ...day, id: id * 10 + day.cycleValue, reserveScheduleId: id }));
    data.schedules.set(doctor.id, { ...schedule, id, timeUnitList: days });
  });
}
