/*
 * Edits a plan of visits at equal intervals, bounded either by a number of visits or by a first
 * and a last day. The values live in the plan, and the chosen bound decides which fields are
 * shown. Both layouts use the same controller for the interval, so its text survives a switch
 * between them.
 */
import { observer } from 'mobx-react-lite';
import { CommonRadio, CommonTextField, digitsOnly, ToastUtil, type TextEditingController } from '@/ui_kit';
import { S, W } from '@/core/screen';
import { askForDay } from '../form_parts/askForDay';
import { DayField } from './DayField';
import { intervalBound, type VisitAddDetailController } from './VisitAddDetailController';

const bounds = [
  { value: intervalBound.count, label: '按次数' },
  { value: intervalBound.span, label: '按时间' },
];

/** Visits every so many days, for so many times or from one day to another. */
export const FixedInterval = observer(function FixedInterval({ plan }: { plan: VisitAddDetailController }) {
  const { intervalMode, startDate, endDate, intervalDaysController: days } = plan;
  // The interval must be typed first, because the check of the start day measures the span against
  // it. The check is handed over as a bare function, so it has to work without being called on the
  // plan.
  const chooseStart = () => {
    if (days.text) askForDay(startDate, (day) => plan.set({ startDate: day }), plan.checkStartDate);
    else ToastUtil.show('请先设置间隔天数');
  };
  // The tapped day is stored first; the check is passed separately as the step for the calendar's
  // closing.
  const chooseEnd = () => askForDay(endDate, (day) => plan.set({ endDate: day }), plan.checkEndDate);
  return (
    <>
      <div className="new-plan-bounds" role="radiogroup" aria-label="随访次数">
        {bounds.map(({ value, label }) => (
          <CommonRadio key={value} value={value} groupValue={intervalMode} label={label} onChanged={(mode) => plan.set({ intervalMode: mode })} />
        ))}
      </div>
      {intervalMode === intervalBound.count ? (
        <p className="new-plan-sentence">
          每隔{numberField(days, '间隔天数')}天随访一次，共随访{numberField(plan.visitNumController, '随访次数')}次
        </p>
      ) : (
        <>
          <p className="new-plan-sentence">每隔{numberField(days, '间隔天数')}天随访1次</p>
          <div className="new-plan-span">
            <DayField day={startDate} hint="开始时间" onTap={chooseStart} />
            至
            <DayField day={endDate} hint="结束时间" onTap={chooseEnd} />
          </div>
        </>
      )}
    </>
  );
});

/**
 * Digits only and at most four of them limit the number to 9999. Zero still gets through, also as
 * "00", so the plan has to refuse it.
 */
const numberField = (controller: TextEditingController, label: string) => (
  <CommonTextField
    controller={controller}
    label={label}
    hint=""
    hintStyle={{ color: 'var(--text-faint)', fontSize: S(14) }}
    width={W(44)}
    height={W(36)}
    fillColor="#FFFFFF"
    borderColor="#E5E5E5"
    keyboardType="numeric"
    inputFormatters={[digitsOnly]}
    maxLength={4}
  />
);
