/*
 * Draws the fields of a reminder, for writing as well as for reading. It keeps no values itself:
 * it reads them from the controller, and as an observer is drawn again when they change. Edits go
 * back through the controller's set, its methods for times or its text field, while isFixed turns
 * the fields into plain display.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { CalendarTool } from '@/base_business/page_parts/date_pickers/CalendarTool';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { CommonListItem, hideKeyboard, WidgetSmall } from '@/ui_kit';
import { askForDay } from '../form_parts/askForDay';
import { PatientsCard } from '../form_parts/PatientsCard';
import type { HospitalRemindController } from './HospitalRemindController';
import './reminders.css';

/**
 * The rest of the props are those of PatientsCard and are handed on to it; its patients are taken
 * from the reminder.
 */
interface Props extends Omit<ComponentProps<typeof PatientsCard>, 'patients'> {
  reminder: HospitalRemindController;
}

/** Who is reminded, how, when and of what. */
export const ReminderFields = observer(function ReminderFields({ reminder, isFixed = false, mayTurnTo }: Props) {
  const { wxChecked, smsChecked, startTime, intervalTimes } = reminder;
  // The check boxes are given no flag that disables them, so it is here that a tick in a fixed
  // reminder comes to nothing.
  const change = (values: Parameters<typeof reminder.set>[0]) => {
    if (!isFixed) reminder.set(values);
  };
  const addTime = () => {
    hideKeyboard();
    // Asked before the dialog opens, as addTime itself takes any time: with three there already,
    // the doctor sees the toast and no picker.
    if (reminder.canAddTime()) CalendarTool.showTimeSelectDialog((time) => reminder.addTime(time));
  };
  return (
    <>
      <PatientsCard patients={reminder.patients} isFixed={isFixed} mayTurnTo={mayTurnTo} />
      <section className="follow-up-card reminder-rows">
        {CommonListItem.listItemWithCheckBox(
          wxChecked,
          (isChecked) => change({ wxChecked: isChecked }),
          smsChecked,
          (isChecked) => change({ smsChecked: isChecked }),
        )}
        {CommonListItem.listItemWithSelect(startTime ? TimeUtil.getNowTimeFormat3(startTime) : '请选择日期', '提醒日期', {
          // The present day goes along to askForDay, and 0 stands for none, as in the text of the
          // row.
          onTap: () => askForDay(startTime, (day) => change({ startTime: day })),
          enabled: !isFixed,
        })}
        {CommonListItem.listItemWithTextButton(isFixed ? '' : '添加时间', addTime)}
        {intervalTimes.length > 0 && (
          <div className="reminder-times">
            {intervalTimes.map((time) => (
              <div key={time}>
                {WidgetSmall.iconRedDotWidgetText(() => reminder.removeTime(time), <span className="reminder-time">{time}</span>, { isHideRedDot: isFixed })}
              </div>
            ))}
          </div>
        )}
      </section>
      <section className="follow-up-card">
        {CommonListItem.listItem(reminder.remarkController, '请输入', '备注', { enabled: !isFixed, maxLine: 10 })}
      </section>
    </>
  );
});
