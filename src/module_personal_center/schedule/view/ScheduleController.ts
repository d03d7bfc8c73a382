import { action, makeObservable, observable, observableRef } from 'mobx';
import { personalApi } from '@/api_repository';
import type { ReserveScheduleModel } from '@/api_repository/models';
import { complaintOf, outcomeOf } from '@/core/ask';
import { overlay } from '@/core/overlay';

/** The doctor has no schedule yet. */
const noSchedule = 4004;

/**
 * The doctor's working week as the server has it. Whenever that isn't known, there is nothing to show and nothing to edit:
 * a new schedule or an outdated one would be saved over the real one.
 */
export class ScheduleController {
  status: 'initial' | 'loaded' | 'missing' | 'failed' = 'initial';
  calendar: ReserveScheduleModel | undefined;
  /** In the week row, where Sunday is 0. */
  day = 0;

  constructor() {
    makeObservable(this, { status: observable, calendar: observableRef, day: observable, take: action, choose: action });
  }

  load = async (): Promise<void> => {
    const outcome = await outcomeOf(() => personalApi.reserveScheduleDetail(), { loading: true });
    if (outcome.kind === 'taken') return;
    if (outcome.kind === 'refused' && outcome.answer.code === noSchedule) this.take('missing');
    else if (outcome.kind === 'ok' && outcome.answer.data) this.take('loaded', outcome.answer);
    else {
      overlay.showToast(complaintOf(outcome));
      this.take('failed');
    }
  };

  take(status: ScheduleController['status'], calendar?: ReserveScheduleModel): void {
    this.status = status;
    this.calendar = calendar;
    this.day = new Date().getDay();
  }

  choose(day: number): void {
    this.day = day;
  }
}
