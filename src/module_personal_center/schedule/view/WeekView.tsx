/*
 * Draws the seven days of the current week as buttons, and below them the half hours of the
 * selected day. The selection lives in the parent, which hears of a tap through `onSelect` and
 * passes the new day back in.
 */
import type { ScheduleDataBean } from '@/api_repository/models';
import { weekdayName } from '../weekdays';
import { currentWeek, periodsOf, slotsOn } from './slotsOn';

interface Props {
  schedule: ScheduleDataBean;
  /** 0 is Sunday. */
  selected: number;
  onSelect: (day: number) => void;
}

export function WeekView({ schedule, selected, onSelect }: Props) {
  const week = currentWeek();
  // `selected` indexes a week that begins on Sunday, so it must lie between 0 and 6. The button
  // labels count differently: there Sunday's 0 becomes 7 before `weekdayName` sees it.
  const slots = slotsOn(schedule, week[selected]!);
  return (
    <>
      <div className="schedule-week">
        {week.map((date, day) => (
          <button key={day} type="button" aria-pressed={day === selected} onClick={() => onSelect(day)}>
            {weekdayName(day || 7)}
            <small>{date.format('MM-DD')}</small>
          </button>
        ))}
      </div>
      <main className="schedule-day">
        {slots.length === 0 && <p>暂无排班</p>}
        {periodsOf(slots).map(
          ([label, times]) =>
            times.length > 0 && (
              <section key={label} aria-label={label}>
                <h2>{label}</h2>
                <ul>
                  {times.map((time) => (
                    <li key={time}>{time}</li>
                  ))}
                </ul>
              </section>
            ),
        )}
      </main>
    </>
  );
}
