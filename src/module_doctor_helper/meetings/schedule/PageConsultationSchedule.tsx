/*
 * Shows the current week as seven buttons and the meetings of the chosen day below them.
 * `ScheduleCubit` holds the chosen day, the lists and the failure; the page asks it to load once
 * at the start and again on retry. One index from 0 to 6 links everything: the weekday's name, its
 * date and its entry in `scheduleList`.
 */
import dayjs from 'dayjs';
import { useEffect } from 'react';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { useBlocState, useOwned } from '@/core/bloc';
import { NvrAppBar } from '@/ui_kit';
import { ScheduleCubit } from './ScheduleCubit';
import './schedule.css';

const weekdays = ['日', '一', '二', '三', '四', '五', '六'];

/** The doctor's meetings of this week, day by day. */
export function PageConsultationSchedule() {
  const cubit = useOwned(() => new ScheduleCubit());
  const { selectDay, scheduleList, hasFailed } = useBlocState(cubit);
  useEffect(() => void cubit.getScheduleList(), [cubit]);

  // Counts back to the Sunday on or before today: on Wednesday the 15th this is the 12th, and day
  // 3 leads to the 15th again. On a Sunday it is today.
  const sunday = dayjs().startOf('day').day(0);
  // Before the first answer, after a failure or for a day without an entry this gives an empty
  // list, which also hides the day's mark.
  const meetingsOf = (day: number) => scheduleList[day]?.list ?? [];
  const meetings = meetingsOf(selectDay);
  return (
    <div className="page meeting-schedule">
      {NvrAppBar.titleAppbar('日程')}
      <div className="meeting-schedule-week">
        {weekdays.map((name, day) => (
          <button key={day} type="button" aria-pressed={day === selectDay} onClick={() => cubit.switchDay(day)}>
            {name}
            <strong>{sunday.add(day, 'day').format('DD')}</strong>
            <i className="meeting-schedule-mark" hidden={meetingsOf(day).length === 0} />
          </button>
        ))}
      </div>
      <h2>{sunday.add(selectDay, 'day').format('YYYY-MM-DD')}</h2>
      <main>
        {meetings.map(({ id, title, hzStartTime, hzEndTime }) => (
          <article key={id}>
            <time>{`${hzStartTime} - ${hzEndTime}`}</time>
            <p>{title}</p>
          </article>
        ))}
        {meetings.length === 0 && (hasFailed ? <PageCommonRetry onRetry={() => void cubit.getScheduleList()} /> : <PageCommonEmpty />)}
      </main>
    </div>
  );
}
