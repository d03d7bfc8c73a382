/*
 * Edits the weekly schedule through one ScheduleForm, which useDraft creates from the saved
 * schedule or, without one, from the usual hours. The hours at the top decide which rows the grid
 * shows, the grid sets the half hours, and Validity sets the span of dates. The form checks all of
 * it on saving.
 */
import { observer } from 'mobx-react-lite';
import type { ReserveScheduleModel } from '@/api_repository/models';
import { CalendarTool } from '@/base_business/page_parts/date_pickers/CalendarTool';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { CommonButton, NvrAppBar, WidgetImage } from '@/ui_kit';
import { ScheduleForm } from './ScheduleForm';
import { ScheduleGrid } from './ScheduleGrid';
import { Validity } from './Validity';
import './schedule-editor.css';

export interface CalendarArguments {
  /** The schedule to change; null for a doctor who has none. */
  calendar: ReserveScheduleModel | null;
}

/** The half hours of each weekday in which patients may book. */
export const PageCalendarEdit = observer(function PageCalendarEdit({ calendar }: CalendarArguments) {
  const { form, leave, finish } = useDraft({ of: 'schedule', create: () => new ScheduleForm(calendar?.data) });
  const save = async () => {
    // When the form complains or the server doesn't take it, the page stays open with the doctor's
    // choices, and the draft isn't finished.
    if (await form.save()) finish();
  };

  return (
    <div className="page schedule-editor">
      {NvrAppBar.titleAppbar('排班设置', { leftCallback: leave })}
      <main>
        <div className="schedule-hours">
          <Hour label="上班时间" time={form.workStartTime} onTime={(time) => form.startWorkAt(time)} />
          <Hour label="下班时间" time={form.workEndTime} onTime={(time) => form.endWorkAt(time)} />
          <button type="button" onClick={() => form.clear()}>
            全清
          </button>
        </div>
        <ScheduleGrid form={form} />
        <Validity form={form} />
        <footer>{CommonButton.singleConfirmButton(() => void save())}</footer>
      </main>
    </div>
  );
});

interface HourProps {
  label: string;
  time: string;
  /** False refuses the time: the sheet stays open. */
  onTime: (time: string) => boolean;
}

/**
 * Shows one of the two hours and lets the doctor choose another. The form has the last word: with
 * work ending at 18:00, a start at 18:00 is refused, as it must lie before the end.
 */
function Hour({ label, time, onTime }: HourProps) {
  const choose = () => {
    // Mentions `sheet` before it is declared. That works because the function runs only once a
    // time is chosen, when the dialog has been returned.
    const accept = (chosen: string) => onTime(chosen) && sheet.close();
    const sheet = CalendarTool.showTimeDialog(accept, { selected: time });
  };
  return (
    <>
      {WidgetImage.asset('images/page_certify_require_warning.png', { width: 12 })}
      {label}
      <button type="button" className="schedule-hour" aria-label={`${label} ${time}`} onClick={choose}>
        {time}
      </button>
    </>
  );
}
