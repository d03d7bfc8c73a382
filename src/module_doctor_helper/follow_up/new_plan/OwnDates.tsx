/*
 * Edits the list of days the doctor picks one by one. The days live in the plan's customDates,
 * where 0 marks an entry without a day yet, and adding goes through the plan so that it can
 * refuse. Entries are addressed by key, not by position, so a calendar opened for one entry still
 * writes to it after others have moved.
 */
import { observer } from 'mobx-react-lite';
import type { Keyed } from '@/core/list';
import { overlay } from '@/core/overlay';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { WidgetImage } from '@/ui_kit';
import { askForDay } from '../form_parts/askForDay';
import { DayField } from './DayField';
import type { VisitAddDetailController } from './VisitAddDetailController';

/** Up to five days of the doctor's choice. */
export const OwnDates = observer(function OwnDates({ plan }: { plan: VisitAddDetailController }) {
  const { customDates } = plan;
  // The day is stored before it is checked under the same key. A refused day is set back to 0
  // while its entry stays.
  const choose = ({ key, value }: Keyed<number>) =>
    askForDay(
      value,
      // A visit may still take place today.
      (day) => customDates.replace(key, TimeUtil.dayWith1159Millis(day)),
      () => plan.checkCustomDate(key),
    );
  const remove = (key: number) => {
    // The next day moves up under the finger.
    overlay.settle();
    customDates.remove(key);
  };
  return (
    <>
      <div className="new-plan-row">
        任务执行时间
        <button type="button" className="new-plan-add" onClick={() => plan.addCustomDate()}>
          {WidgetImage.asset('images/visit_date_add.png')}
          点击添加
        </button>
      </div>
      {customDates.entries.map((entry, index) => (
        <div key={entry.key} className="new-plan-own-date">
          <DayField day={entry.value} hint="请选择日期" onTap={() => choose(entry)} />
          <button type="button" aria-label={`删除第${index + 1}次随访`} onClick={() => remove(entry.key)}>
            {WidgetImage.asset('images/visit_date_delete.png')}
          </button>
        </div>
      ))}
    </>
  );
});
