import { TimeUtil } from '@/core/utils/TimeUtil';
import { WidgetImage } from '@/ui_kit';
import './new-plan.css';

/** A day that the calendar is asked for; 0 while there is none. */
export const DayField = ({ day, hint, onTap }: { day: number; hint: string; onTap: () => void }) => (
  <button type="button" className="new-plan-day" data-empty={!day} onClick={onTap}>
    {WidgetImage.asset('images/page_me_calendar.png')}
    {day ? TimeUtil.getNowTimeFormatAll(day) : hint}
  </button>
);
