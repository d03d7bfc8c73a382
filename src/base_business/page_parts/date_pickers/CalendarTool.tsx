import { nav, type Route } from '@/core/navigation';
import { W } from '@/core/screen';
import { CommonButton } from '@/ui_kit';
import { PickerSheet } from './PickerSheet';
import { indexOfSlot, spokenSlot, timeSlots } from './timeSlots';
import { DateTimeWheel, TimeWheel } from './wheels';
import { WidgetCalendar } from './WidgetCalendar';

interface DateOptions {
  defaultSelectDay?: Date;
  ignoreSelectBeforeToday?: boolean;
}

function scrollToTop(row: HTMLElement | null): void {
  if (row?.parentElement) row.parentElement.scrollTop = row.offsetTop - row.parentElement.offsetTop;
}

/** Sheets that ask for a day or a time, and the half hours that working times are made of. */
export class CalendarTool {
  /** Reports each day when it is chosen, as its midnight on this phone. `onClosed` runs however the sheet is closed. */
  static showDateDialog(
    onClosed: () => void,
    onDay: (day: Date) => void,
    { defaultSelectDay, ignoreSelectBeforeToday = true }: DateOptions = {},
  ): void {
    const sheet = nav.openDialog((dialog) => (
      <PickerSheet title="日期选择" className="date-sheet">
        <WidgetCalendar onSelectDay={onDay} defaultSelectDay={defaultSelectDay} ignoreSelectBeforeToday={ignoreSelectBeforeToday} />
        <div style={{ padding: `${W(40)} ${W(16)} ${W(4)}` }}>
          {CommonButton.singleConfirmButton(() => dialog.close(), { height: W(40) })}
        </div>
      </PickerSheet>
    ));
    void sheet.result.then(onClosed);
  }

  /** Reports the time as "HH:mm". */
  static showTimeSelectDialog(onTime: (time: string) => void): void {
    nav.openDialog(() => <TimeWheel onTime={onTime} />);
  }

  /** Reports the time as "yyyy-MM-dd HH:mm" and in milliseconds, both to the minute; never one before that of `start`. */
  static showTimeSelectDialogFull(start: Date, onTime: (text: string, millis: number) => void): void {
    nav.openDialog(() => <DateTimeWheel start={start} onTime={onTime} />);
  }

  /** Stays open after a tap: the page closes it when it accepts the time. Opens at `selected`. */
  static showTimeDialog(onTime: (time: string) => void, { selected = '' } = {}): Route {
    return nav.openDialog(() => (
      <PickerSheet title="选择时间" className="slot-sheet">
        <div className="slot-list goes-on">
          {timeSlots.map((time) => (
            <button
              key={time}
              ref={time === selected ? scrollToTop : undefined}
              type="button"
              aria-pressed={time === selected}
              onClick={() => onTime(time)}
            >
              {time}
            </button>
          ))}
        </div>
      </PickerSheet>
    ));
  }

  static timeListWithTime(): string[] {
    return [...timeSlots];
  }

  /** -1 for a text that is no half hour. */
  static timeIndex(time: string): number {
    return indexOfSlot(time);
  }

  /** 下午12:00 */
  static timeFormatWithIndex(index: number): string {
    return spokenSlot(index);
  }
}
