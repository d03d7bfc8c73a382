import { CalendarTool } from '@/base_business/page_parts/date_pickers/CalendarTool';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { hideKeyboard } from '@/ui_kit/fields/hideKeyboard';

/**
 * Opens the calendar on the day that was chosen last, 0 for none. A day counts once the doctor taps it, so that closing the
 * calendar chooses nothing.
 */
export function askForDay(chosen: number, onDay: (millis: number) => void, onClosed: () => void = () => undefined): void {
  hideKeyboard();
  const defaultSelectDay = new Date(chosen || TimeUtil.todayZeroMillis());
  CalendarTool.showDateDialog(onClosed, (day) => onDay(day.getTime()), { defaultSelectDay });
}
