/*
 * Shows the doctor's week and leads to its editor. The controller loads on mount, and its status
 * picks between a retry, an invitation to add a schedule and the week itself. Both footer buttons
 * go through `edit`, which loads again afterwards, so the page shows what the server holds and not
 * what the editor had.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { ReserveScheduleModel } from '@/api_repository/models';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { useOwned } from '@/core/bloc';
import { nav, useRoute } from '@/core/navigation';
import { S } from '@/core/screen';
import { CommonButton, NvrAppBar, WidgetImage } from '@/ui_kit';
import { ScheduleController } from './ScheduleController';
import { WeekView } from './WeekView';
import './schedule.css';

/** The half hours of this week in which patients may book. */
export const PageCalenderShow = observer(function PageCalenderShow() {
  const page = useRoute();
  const schedule = useOwned(() => new ScheduleController());
  // `void` lets the effect return undefined; React would take a returned promise for a cleanup
  // function.
  useEffect(() => void schedule.load(), [schedule]);
  const { status, calendar } = schedule;

  // Null starts a new schedule, and a loaded one is handed over for changing.
  const edit = async (edited: ReserveScheduleModel | null) => {
    await nav.push('page_doctor_Calendar', { calendar: edited });
    // The doctor may have left this page during the wait, and then there is nothing to refresh.
    if (page.isOpen) void schedule.load();
  };

  return (
    <div className="schedule">
      {NvrAppBar.titleAppbar('排班设置')}
      {status === 'failed' && <PageCommonRetry onRetry={() => void schedule.load()} />}
      {status === 'missing' && (
        <>
          <div className="schedule-missing">
            {WidgetImage.asset('images/add_hospital.png', { width: S(160) })}
            医生暂无排班
          </div>
          <footer>{CommonButton.singleConfirmButton(() => void edit(null), { text: '新增排班' })}</footer>
        </>
      )}
      {calendar?.data && (
        <>
          <WeekView schedule={calendar.data} selected={schedule.day} onSelect={(day) => schedule.choose(day)} />
          <footer>{CommonButton.singleConfirmButton(() => void edit(calendar), { text: '编辑排班' })}</footer>
        </>
      )}
    </div>
  );
});
