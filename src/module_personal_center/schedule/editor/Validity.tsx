/*
 * Lets the doctor choose between a schedule without end and one that holds for a span of days. The
 * choices go straight into the form, which also checks that start and end fit together.
 */
import { observer } from 'mobx-react-lite';
import { CalendarTool } from '@/base_business/page_parts/date_pickers/CalendarTool';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { CommonRadio, WidgetImage } from '@/ui_kit';
import type { ScheduleForm } from './ScheduleForm';

/**
 * A time of 0 means that no day is chosen, so the hint takes its place, and the dialog below opens
 * without a selected day.
 */
const dayText = (time: number, hint: string) => (time ? TimeUtil.getNowTimeFormat3(time) : hint);
const dayOf = (time: number) => ({ defaultSelectDay: time ? new Date(time) : undefined });

/** For how long the schedule holds. */
export const Validity = observer(function Validity({ form }: { form: ScheduleForm }) {
  const { isPermanent, startTime, endTime } = form;
  // Choosing a day only stores it; the comparison with the other end is left to the first
  // callback, so the doctor isn't interrupted by a complaint while he is still choosing.
  const chooseStart = () => CalendarTool.showDateDialog(() => form.checkStart(), (day) => form.startOn(day), dayOf(startTime));
  const chooseEnd = () => CalendarTool.showDateDialog(() => form.checkEnd(), (day) => form.endOn(day), dayOf(endTime));
  // The radio value 1 stands for permanent and 0 for a span. Switching to permanent disables the
  // two date buttons but keeps their days, which are there again on switching back.
  const choice = (value: number, label: string) => (
    <CommonRadio value={value} groupValue={isPermanent ? 1 : 0} label={label} onChanged={() => form.set({ isPermanent: value === 1 })} />
  );
  return (
    <section className="schedule-validity">
      <h2>
        {WidgetImage.asset('images/page_certify_require_warning.png', { width: 12 })}
        排班有效期限：
      </h2>
      {choice(1, '永久有效')}
      <div>
        {choice(0, '指定期限')}
        <div className="schedule-span">
          {WidgetImage.asset('images/page_me_calendar.png')}
          <button type="button" disabled={isPermanent} onClick={chooseStart}>
            {dayText(startTime, '开始时间选择器')}
          </button>
          -
          <button type="button" disabled={isPermanent} onClick={chooseEnd}>
            {dayText(endTime, '结束时间选择器')}
          </button>
        </div>
      </div>
      <p>本次排班将在以上有效期内，以设置班次为周期进行自动排班</p>
    </section>
  );
});
