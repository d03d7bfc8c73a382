/*
 * Offers two wheel pickers in a bottom sheet, one for a time of day and one for a day with a time.
 * Each keeps the wheel's position in its own state while it turns and reports to its caller only
 * on confirmation. The second also works from a start moment, which limits its columns and its
 * result.
 */
import { PickerView } from 'antd-mobile';
import dayjs from 'dayjs';
import { useState } from 'react';
import { H } from '@/core/screen';
import { twoDigits } from '@/core/utils/twoDigits';
import { PickerSheet } from './PickerSheet';

type Column = { label: string; value: number }[];

/**
 * Both ends are included: 0 to 23 gives 24 entries, labelled with two digits.
 */
const numbers = (from: number, to: number): Column =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ label: twoDigits(from + index), value: from + index }));

const sheetStyle = { height: H(340) };
const wheelStyle = { '--height': H(280), '--item-font-size': 'var(--font-large)' };

export function TimeWheel({ onTime }: { onTime: (time: string) => void }) {
  const [[hour, minute], setTime] = useState(() => [dayjs().hour(), dayjs().minute()] as [number, number]);
  return (
    <PickerSheet title="选择时间" style={sheetStyle} onConfirm={() => onTime(`${twoDigits(hour)}:${twoDigits(minute)}`)}>
      <PickerView
        style={wheelStyle}
        mouseWheel
        columns={[numbers(0, 23), numbers(0, 59)]}
        value={[hour, minute]}
        onChange={(value) => setTime(value as [number, number])}
      />
    </PickerSheet>
  );
}

/** As far ahead as anybody plans. */
const daysAhead = 366;

interface DateTimeProps {
  /** The earliest moment, and the one that the wheel starts at. */
  start: Date;
  onTime: (text: string, millis: number) => void;
}

export function DateTimeWheel({ start, onTime }: DateTimeProps) {
  // The wheel shows no seconds: two moments that look alike must be the same.
  const first = dayjs(start).startOf('minute');
  // The day is an offset from the start's day, not a date: 0 is that day itself.
  const [value, setValue] = useState([0, first.hour(), first.minute()] as [day: number, hour: number, minute: number]);
  const [days] = useState(() =>
    Array.from({ length: daysAhead }, (_, index) => {
      const day = first.add(index, 'day');
      return { label: `${day.format('M月D日')} 周${'日一二三四五六'.charAt(day.day())}`, value: index };
    }),
  );

  const confirm = () => {
    const [day, hour, minute] = value;
    // The day is added from midnight and the clock time set afterwards, so the hour and minute are
    // those of the chosen day.
    const chosen = first.startOf('day').add(day, 'day').hour(hour).minute(minute);
    // Guards the lower limit whatever the wheel holds: with a start of 10:40, a value of day 0 at
    // 09:15 is reported as 10:40.
    const moment = chosen.isBefore(first) ? first : chosen;
    onTime(moment.format('YYYY-MM-DD HH:mm'), moment.valueOf());
  };

  return (
    <PickerSheet title="选择时间" style={sheetStyle} onConfirm={confirm}>
      <PickerView
        className="date-time-wheel"
        style={wheelStyle}
        mouseWheel
        columns={([day, hour]) => {
          const isFirstDay = day === 0;
          const isFirstHour = isFirstDay && hour === first.hour();
          // With a start of 10:40, day 0 offers hours 10 to 23, and minutes 40 to 59 while the
          // hour is 10; from 11 on, or on a later day, the minutes run from 00.
          return [days, numbers(isFirstDay ? first.hour() : 0, 23), numbers(isFirstHour ? first.minute() : 0, 59)];
        }}
        value={value}
        onChange={(next) => setValue(next as typeof value)}
      />
    </PickerSheet>
  );
}
