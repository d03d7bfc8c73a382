/*
 * Holds the week's meetings and the chosen day, which starts as today.
 */
import { apiClientMeeting } from '@/api_repository';
import type { MeetingScheduleDayListModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { Cubit } from '@/core/bloc';

interface ScheduleState {
  /** From 0, Sunday, to 6. */
  readonly selectDay: number;
  /** The week's days, from Sunday on. */
  readonly scheduleList: readonly MeetingScheduleDayListModel[];
  readonly hasFailed: boolean;
}

export class ScheduleCubit extends Cubit<ScheduleState> {
  constructor() {
    super({ selectDay: new Date().getDay(), scheduleList: [], hasFailed: false });
  }

  async getScheduleList(): Promise<void> {
    const answer = await ask(() => apiClientMeeting.scheduleList(), { loading: '加载中....' });
    // The state is read after the wait, so a day chosen during loading is kept. A failure also
    // empties the list, and the page offers its retry only when the chosen day has no meetings.
    this.emit({ ...this.state, scheduleList: answer?.data ?? [], hasFailed: !answer });
  }

  switchDay(selectDay: number): void {
    this.emit({ ...this.state, selectDay });
  }
}
