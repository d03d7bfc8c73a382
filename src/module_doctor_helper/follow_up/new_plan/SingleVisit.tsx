/*
 * Edits the day of a plan with a single visit and names the signed-in doctor as the one who
 * carries it out. The day is kept in the plan, where 0 means none.
 */
import { observer } from 'mobx-react-lite';
import { ConfigGlobal } from '@/core/config';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { WidgetImage } from '@/ui_kit';
import { askForDay } from '../form_parts/askForDay';
import type { VisitAddDetailController } from './VisitAddDetailController';

export const SingleVisit = observer(function SingleVisit({ plan }: { plan: VisitAddDetailController }) {
  const { expectTime } = plan;
  // With no day chosen yet the calendar opens on today.
  const choose = () => askForDay(expectTime, (day) => plan.set({ expectTime: day }), plan.checkExpectTime);
  return (
    <>
      <button type="button" className="new-plan-row" onClick={choose}>
        任务执行时间
        <span>{expectTime ? TimeUtil.getNowTimeFormat3(expectTime) : '请选择时间'}</span>
        {WidgetImage.asset('images/common_to_right.png')}
      </button>
      <p className="new-plan-row">
        任务执行人员
        <span>{ConfigGlobal.currentUser?.doctorName}</span>
      </p>
    </>
  );
});
