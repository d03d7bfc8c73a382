/*
 * Holds one weekday's chosen half hours as observable state and turns them back into a bean for
 * saving. `toggle` asks `has`, builds a new list and hands it to `set`, and `toBean` copies
 * whatever list is current.
 */
import { action, makeObservable, observableRef } from 'mobx';
import { TimeUnitListBean } from '@/api_repository/models';
import { indexOfSlot, timeSlots } from '@/base_business/page_parts/date_pickers/timeSlots';

/** The half hours of one weekday while the doctor chooses them. What it was made from stays as it is. */
export class Weekday {
  /**
   * Observed by reference, so only assigning a new array is noticed; changing this one in place
   * would go unseen.
   */
  slots: readonly string[];

  constructor(
    readonly cycleValue: number,
    private readonly saved?: TimeUnitListBean,
  ) {
    this.slots = saved?.timeRangesList ?? [];
    makeObservable(this, { slots: observableRef, set: action });
  }

  has(slot: number): boolean {
    return this.slots.some((text) => indexOfSlot(text) === slot);
  }

  toggle(slot: number): void {
    const slots = this.has(slot) ? this.slots.filter((text) => indexOfSlot(text) !== slot) : [...this.slots, timeSlots[slot]!];
    // An added slot lands at the end first, so sorting by index puts it back in the order of the
    // day.
    this.set(slots.toSorted((a, b) => indexOfSlot(a) - indexOfSlot(b)));
  }

  set(slots: readonly string[]): void {
    this.slots = slots;
  }

  toBean(): TimeUnitListBean {
    // Without a saved bean both ids are undefined.
    const { id, reserveScheduleId } = this.saved ?? {};
    return new TimeUnitListBean({ id, reserveScheduleId, cycleValue: this.cycleValue, timeRangesList: [...this.slots] });
  }
}
