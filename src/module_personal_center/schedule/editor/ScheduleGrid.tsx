/*
 * Draws a column of times and one column of buttons for each weekday, limited to the hours of
 * work. The buttons read and toggle the slots of their Weekday directly, and the form supplies the
 * first and last row.
 */
import { observer } from 'mobx-react-lite';
import { indexOfSlot, spokenSlot, timeSlots } from '@/base_business/page_parts/date_pickers/timeSlots';
import { weekdayName } from '../weekdays';
import type { ScheduleForm } from './ScheduleForm';
import type { Weekday } from './Weekday';

/** The half hours of work by weekdays. A tap renders the column of its day alone. */
export const ScheduleGrid = observer(function ScheduleGrid({ form }: { form: ScheduleForm }) {
  const first = indexOfSlot(form.workStartTime);
  // The last slot is included, hence the `+ 1` in the slices: 09:00 to 18:00 are slots 18 to 36,
  // which makes 19 rows.
  const last = indexOfSlot(form.workEndTime);
  return (
    <div className="schedule-grid">
      <div>
        <span>时间段</span>
        {timeSlots.slice(first, last + 1).map((time, index) => (
          <span key={time}>{spokenSlot(first + index)}</span>
        ))}
      </div>
      {form.days.map((day) => (
        <DayColumn key={day.cycleValue} day={day} first={first} last={last} />
      ))}
    </div>
  );
});

/**
 * Counting in the slice starts at 0, so `first` has to be added to get the slot of the day: with
 * work from 09:00, the third button is 18 + 2 = 20, that is 10:00.
 */
const DayColumn = observer(function DayColumn({ day, first, last }: { day: Weekday; first: number; last: number }) {
  const name = weekdayName(day.cycleValue);
  return (
    <div>
      <span>{name}</span>
      {timeSlots.slice(first, last + 1).map((time, index) => (
        <button
          key={time}
          type="button"
          aria-label={`${name} ${time}`}
          aria-pressed={day.has(first + index)}
          onClick={() => day.toggle(first + index)}
        />
      ))}
    </div>
  );
});
