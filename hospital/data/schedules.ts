export interface Schedule {
  id: number;
  workStartTime: string;
  workEndTime: string;
  startTime: number;
  endTime: number;
  takeEffectTime: number;
  /** 1: valid for good; 0: from `startTime` to `endTime`. */
  scheduleRightNow: number;
  effectRightNow: number;
  timeUnitList: { id: number; reserveScheduleId: number; cycleValue: number; timeRangesList: string[] }[];
}

const mornings = ['09:00', '09:30', '10:00', '10:30', '11:00', '11:30'];
const afternoons = ['14:00', '14:30', '15:00', '15:30'];
const evenings = ['19:00', '19:30', '20:00'];
const week = [[...mornings, ...evenings], afternoons, [...mornings, ...afternoons], evenings, mornings, ['10:00', '10:30'], []];

/** When patients may book, by account id; a doctor without an entry has not said so yet. */
export function createSchedules(): Map<number, Schedule> {
  const id = 701;
  const schedule: Schedule = {
    id,
    workStartTime: '09:00',
    workEndTime: '21:00',
    startTime: 0,
    endTime: 0,
    takeEffectTime: 0,
    scheduleRightNow: 1,
    effectRightNow: 1,
    timeUnitList: week.map((timeRangesList, index) => ({ id: 7011 + index, reserveScheduleId: id, cycleValue: index + 1, timeRangesList })),
  };
  return new Map([[1001, schedule]]);
}
