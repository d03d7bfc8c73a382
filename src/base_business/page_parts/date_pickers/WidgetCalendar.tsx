import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import './datePickers.css';

interface Props {
  onSelectDay: (day: Date) => void;
  defaultSelectDay?: Date;
  /** Days before today can't be chosen. */
  ignoreSelectBeforeToday: boolean;
}

const firstYear = 2020;
/** January 2020 to January 2040, whose first day is the last that can be chosen. */
const monthCount = 20 * 12 + 1;
const lastDay = new Date(2040, 0, 1);

const monthOf = (day: Date) => (day.getFullYear() - firstYear) * 12 + day.getMonth();
const isSameDay = (a: Date | undefined, b: Date) => a?.toDateString() === b.toDateString();
const startOfDay = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate());

/** A month at a time; others come by swiping. */
export function WidgetCalendar({ onSelectDay, defaultSelectDay, ignoreSelectBeforeToday }: Props) {
  const [today] = useState(() => new Date());
  const [month, setMonth] = useState(() => monthOf(today));
  const [selected, setSelected] = useState(defaultSelectDay?.getTime() ? defaultSelectDay : undefined);
  const earliest = ignoreSelectBeforeToday ? startOfDay(today) : new Date(firstYear, 0, 1);
  const months = useRef<HTMLDivElement>(null);

  const showMonth = (index: number, behavior: ScrollBehavior) => {
    // Newer browsers return a promise here, which an effect must not pass on.
    months.current?.scrollTo({ left: index * months.current.clientWidth, behavior });
  };
  useLayoutEffect(() => showMonth(monthOf(today), 'instant'), [today]);

  // The page holds today even when the doctor picks nothing.
  const hasDefault = useRef(selected !== undefined);
  useEffect(() => {
    if (hasDefault.current) return;
    const timer = setTimeout(() => {
      setSelected(today);
      onSelectDay(new Date());
    });
    return () => clearTimeout(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once, just after it opens
  }, []);

  const select = (day: Date) => {
    if (!isSameDay(selected, day)) {
      setSelected(day);
      showMonth(monthOf(day), 'smooth');
    }
    onSelectDay(day);
  };

  return (
    <div className="calendar">
      <h3 aria-live="polite">{`${firstYear + Math.floor(month / 12)}年${(month % 12) + 1}月`}</h3>
      <div className="calendar-weekdays" aria-hidden>
        {[...'日一二三四五六'].map((name) => (
          <span key={name}>{name}</span>
        ))}
      </div>
      <div className="calendar-number" aria-hidden>
        {(month % 12) + 1}
      </div>
      <div
        ref={months}
        className="calendar-months"
        onScroll={({ currentTarget }) => setMonth(Math.round(currentTarget.scrollLeft / currentTarget.clientWidth))}
      >
        {Array.from({ length: monthCount }, (_, index) => (
          <div key={index} className="calendar-month" inert={index !== month}>
            {Math.abs(index - month) <= 1 &&
              daysAround(index).map((day) => (
                <button
                  key={day.getTime()}
                  type="button"
                  aria-label={`${day.getFullYear()}年${day.getMonth() + 1}月${day.getDate()}日`}
                  aria-pressed={isSameDay(selected, day)}
                  aria-current={isSameDay(today, day) ? 'date' : undefined}
                  data-outside={monthOf(day) !== index}
                  disabled={day < earliest || day > lastDay}
                  onClick={() => select(day)}
                >
                  {day.getDate()}
                </button>
              ))}
          </div>
        ))}
      </div>
    </div>
  );
}

/** Six weeks from Sunday on, with the month's first day in the first of them. */
function daysAround(month: number): Date[] {
  const weekday = new Date(firstYear, month, 1).getDay();
  return Array.from({ length: 42 }, (_, index) => new Date(firstYear, month, index + 1 - weekday));
}
