import { int, list, optional, record, required, text } from '@/core/records';
import { answer } from './envelopes';

export class TimeUnitListBean extends record(
  {
    id: int,
    reserveScheduleId: int,
    /** 1 Monday to 7 Sunday. */
    cycleValue: required(int),
    /** The starts of the chosen half hours, "HH:mm". */
    timeRangesList: required(list(text)),
  },
  { onlyPresent: true },
) {}

/** The doctor's working week. */
export class ScheduleDataBean extends record(
  {
    id: int,
    workStartTime: required(text),
    /** A day that ends with the slot "23:30" ends at "24:00". */
    workEndTime: required(text),
    startTime: int,
    endTime: int,
    takeEffectTime: int,
    /** 1: valid for good; 0: from `startTime` to `endTime`. */
    scheduleRightNow: required(int),
    effectRightNow: int,
    timeUnitList: required(list(TimeUnitListBean)),
  },
  { onlyPresent: true },
) {}
export class ReserveScheduleModel extends answer(optional(ScheduleDataBean, { onlyPresent: true })) {}
