import { personalApi } from '@/api_repository';
import { ScheduleDataBean } from '@/api_repository/models';
import { textOf } from '@/base_business/forms/drafts/Draft';
import { Form } from '@/base_business/forms/drafts/Form';
import { indexOfSlot } from '@/base_business/page_parts/date_pickers/timeSlots';
import { ask } from '@/core/ask';
import { logger } from '@/core/log/logger';
import { stringifyJson, type Json, type JsonObject } from '@/core/records';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';
import { weekdayName, weekdays } from '../weekdays';
import { Weekday } from './Weekday';

const usualHours = { workStartTime: '09:00', workEndTime: '18:00' };
const lastSlot = '23:30';
const endOfDay = '24:00';

/** The doctor's working week while he changes it. */
export class ScheduleForm extends Form<ScheduleForm> {
  readonly days: Weekday[];
  /** The first and the last half hour that can be chosen; what was chosen outside stays. */
  workStartTime: string;
  workEndTime: string;
  isPermanent: boolean;
  /** The days from which and up to which it holds, in milliseconds; 0 for none. */
  startTime: number;
  endTime: number;

  constructor(private readonly saved?: ScheduleDataBean) {
    super();
    const { timeUnitList = [], scheduleRightNow = 1, startTime = 0, endTime = 0 } = saved ?? {};
    const { workStartTime, workEndTime } = saved ?? usualHours;
    this.days = weekdays.map((value) => new Weekday(value, timeUnitList.find(({ cycleValue }) => cycleValue === value)));
    this.workStartTime = workStartTime;
    this.workEndTime = workEndTime === endOfDay ? lastSlot : workEndTime;
    this.isPermanent = scheduleRightNow !== 0;
    this.startTime = startTime;
    this.endTime = endTime;
    this.hold(['workStartTime', 'workEndTime', 'isPermanent', 'startTime', 'endTime']);
  }

  /** Each day on its own, so that a draft brings back only those that the doctor has changed. */
  override get content(): Record<string, unknown> {
    return { ...super.content, ...Object.fromEntries(this.days.map((day) => [day.cycleValue, day.slots])) };
  }

  override fill(content: JsonObject): void {
    super.fill(content);
    for (const day of this.days) day.set(content[day.cycleValue] as string[]);
  }

  written({ workStartTime, workEndTime, isPermanent, startTime, endTime, ...days }: JsonObject): Record<string, string> {
    const dayOf = (time: Json = null) => (time ? TimeUtil.getNowTimeFormat3(Number(time)) : '未选择');
    return {
      ...Object.fromEntries(weekdays.map((day) => [day, `${weekdayName(day)}：${(days[day] as string[]).join('、') || '休息'}`])),
      workStartTime: `上班时间：${textOf(workStartTime)}`,
      workEndTime: `下班时间：${textOf(workEndTime)}`,
      isPermanent: isPermanent ? '长期有效' : '限期有效',
      startTime: `开始日期：${dayOf(startTime)}`,
      endTime: `结束日期：${dayOf(endTime)}`,
    };
  }

  clear(): void {
    this.set(usualHours);
    for (const day of this.days) day.set([]);
  }

  /** False when work would end before that time. */
  startWorkAt(time: string): boolean {
    const isPossible = indexOfSlot(time) < indexOfSlot(this.workEndTime);
    if (isPossible) this.set({ workStartTime: time });
    else ToastUtil.show('上班时间不能晚于下班时间');
    return isPossible;
  }

  endWorkAt(time: string): boolean {
    const isPossible = indexOfSlot(time) > indexOfSlot(this.workStartTime);
    if (isPossible) this.set({ workEndTime: time });
    else ToastUtil.show('下班时间不能早于上班时间');
    return isPossible;
  }

  startOn(day: Date): void {
    this.set({ startTime: TimeUtil.dayWithZeroMillis(day.getTime()) });
  }

  endOn(day: Date): void {
    this.set({ endTime: TimeUtil.dayWith1159Millis(day.getTime()) });
  }

  /** To be called when the first day has been chosen for good. */
  checkStart(): void {
    // An end that has passed is the one to choose anew.
    if (this.isOver) this.set({ endTime: 0 });
    if (!this.endTime || this.startTime < this.endTime) return;
    ToastUtil.show('开始日期不能晚于结束日期');
    this.set({ startTime: 0 });
  }

  checkEnd(): void {
    if (this.endTime > this.startTime) return;
    ToastUtil.show('结束日期不能早于开始日期');
    this.set({ endTime: 0 });
  }

  /** True once the server has it. */
  async save(): Promise<boolean> {
    const { bean, complaint } = this;
    if (complaint) {
      ToastUtil.show(complaint);
      return false;
    }
    logger.debug(stringifyJson(bean));
    return !!(await ask(() => personalApi.reserveScheduleAdd(bean), { loading: true }));
  }

  /** What still has to be done before it can be saved. */
  private get complaint(): string {
    if (this.days.every(({ slots }) => slots.length === 0)) return '排班为空不可提交';
    if (this.isPermanent) return '';
    if (!this.startTime || !this.endTime) return '请选择有效期开始日期和结束日期';
    return this.isOver ? '有效期已过，请重新选择结束日期' : '';
  }

  private get isOver(): boolean {
    return this.endTime < Date.now();
  }

  private get bean(): ScheduleDataBean {
    const { workStartTime, workEndTime, isPermanent, startTime, endTime, saved } = this;
    return new ScheduleDataBean({
      ...{ workStartTime, workEndTime: workEndTime === lastSlot ? endOfDay : workEndTime },
      ...{ startTime, endTime, takeEffectTime: saved?.takeEffectTime ?? 0 },
      scheduleRightNow: isPermanent ? 1 : 0,
      effectRightNow: saved ? (saved.effectRightNow ?? 0) : 1,
      timeUnitList: this.days.map((day) => day.toBean()),
    });
  }
}
