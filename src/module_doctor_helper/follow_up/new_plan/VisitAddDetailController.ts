/*
 * Holds what a doctor enters for a follow-up plan, refuses days that can't be planned and sends
 * the whole to the server. The days, texts and choices are shared by all steps: the check methods
 * set a refused day back to 0, and 0 is what the private complaint later reports as missing.
 * addVisit goes through three gates in order: the complaint, the days that have passed since they
 * were chosen, then sendOnce. The days worked out from the schedule serve to recognise visits that
 * an earlier try has already made.
 */
import dayjs from 'dayjs';
import { makeObservable, observableRef } from 'mobx';
import { visitApi } from '@/api_repository';
import {
  DoctorInfoBean,
  FixedIntervalBean,
  PatientEntity,
  PatientsBean,
  VisitCreateModel,
  VisitDateBean,
  VisitFormModel,
  type RecentListBean,
  type VisitTypeModel,
} from '@/api_repository/models';
import { withoutPapers } from '@/base_business/care/patients/withoutPapers';
import { Form } from '@/base_business/forms/drafts/Form';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ask } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { KeyedList } from '@/core/list';
import type { JsonObject } from '@/core/records';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';
import { VisitStatus } from '../task_list/VisitStatus';

/**
 * The numbers are also the keys of frequencyWords, so a new kind needs an entry there too.
 */
export const frequency = { once: 1, fixedInterval: 2, ownDates: 3 } as const;
/**
 * What ends a series at fixed intervals: a number of visits, or a last day.
 */
export const intervalBound = { count: 1, span: 2 } as const;

const frequencyWords: Record<number, string> = { 1: 'ONCE', 2: 'FIXED_INTERVAL', 3: 'CUSTOMIZE' };
/**
 * The toast in addCustomDate names this number in its text, so the two change together.
 */
const mostOwnDates = 5;

/**
 * A follow-up plan as the doctor fills it in. Days are kept in milliseconds, 0 while none is chosen. What he entered for
 * one kind of schedule stays while he looks at another.
 */
export class VisitAddDetailController extends Form<VisitAddDetailController> {
  /**
   * Copies without papers, both here and in fill; the patient given to the constructor is kept
   * beside them to compare ids.
   */
  readonly patients: KeyedList<PatientEntity>;
  frequencyType: number = frequency.once;
  /** The day of a single visit. */
  expectTime = 0;
  /**
   * Decides whether visitNumController or the two dates are read for a series; the interval in
   * days counts for both.
   */
  intervalMode: number = intervalBound.count;
  readonly intervalDaysController = new TextEditingController();
  readonly visitNumController = new TextEditingController();
  startDate = 0;
  endDate = 0;
  /**
   * One entry for each visit, 0 until its day is chosen. The keys let a row be changed without
   * relying on its place.
   */
  readonly customDates = new KeyedList<number>();
  forms: VisitFormModel[] = [];
  selectedForm: VisitFormModel | undefined;

  constructor(readonly visitType: VisitTypeModel, private readonly patient?: PatientEntity) {
    super();
    this.patients = new KeyedList(patient && [withoutPapers(patient)]);
    const choices = ['frequencyType', 'expectTime', 'intervalMode', 'startDate', 'endDate'] as const;
    this.hold([...choices, 'customDates', 'intervalDaysController', 'visitNumController'], { patients: PatientEntity, selectedForm: VisitFormModel });
    // The forms come from the server and not from the doctor, so they are not among the names
    // given to hold and are made observable here.
    makeObservable(this, { forms: observableRef });
  }

  /** The doctor has come from a patient to plan for him, whomever he had put in his place before. */
  override fill(content: JsonObject): void {
    super.fill(content);
    const { patient, patients } = this;
    // A draft that already has this patient among others keeps them all. Otherwise the list
    // becomes him alone, not him added to the rest.
    if (patient && !patients.values.some(({ patientId }) => patientId === patient.patientId)) patients.reset([withoutPapers(patient)]);
  }

  async getVisitFormList(): Promise<void> {
    const answer = await ask(() => visitApi.listForm(), { loading: true });
    // Without an answer the forms stay as they were; an answer without data empties them.
    if (answer) this.set({ forms: answer.data ?? [] });
  }

  /** Where the chosen form can be seen as the patient gets it. */
  get formPreviewUrl(): string {
    // Empty until a form with an id is chosen, so the caller has to expect an empty address.
    const { id, formSaasId = '' } = this.selectedForm ?? {};
    return id === undefined ? '' : `${ConfigGlobal.requestFormBaseUrl}?formSaasId=${encodeURIComponent(formSaasId)}&formId=${id}`;
  }

  /** The days are looked at when their calendar closes: what doesn't fit is taken back, with the reason. */
  checkExpectTime = (): void => this.keep('expectTime', complaintOfDay(this.expectTime));

  checkStartDate = (): void => {
    // An end that has passed is the one to choose anew.
    if (complaintOfDay(this.endDate)) this.set({ endDate: 0 });
    // Read only now, since the line above may have set the end to 0, which then no longer counts
    // against the start.
    const { startDate, endDate } = this;
    const isTooLate = endDate > 0 && startDate >= endDate;
    // The first reason that applies is the one shown. The same day for start and end is refused as
    // well.
    this.keep('startDate', complaintOfDay(startDate) || (isTooLate && '开始日期不能晚于结束日期') || this.spanComplaint);
  };

  checkEndDate = (): void => {
    const { startDate, endDate } = this;
    this.keep('endDate', complaintOfDay(endDate) || (endDate <= startDate && '结束日期不能早于开始日期') || this.spanComplaint);
  };

  checkCustomDate(key: number): void {
    // The days have to rise from entry to entry: after the 10th, the next may be the 11th but not
    // the 10th again. The first entry has nothing before it and is only held against today.
    const { entries } = this.customDates;
    const index = entries.findIndex((entry) => entry.key === key);
    const date = entries[index]?.value ?? 0;
    const isTooEarly = index > 0 && date <= entries[index - 1]!.value;
    const complaint = complaintOfDay(date) || (isTooEarly && '随访时间不能早于上一次');
    if (!complaint) return;
    this.customDates.replace(key, 0);
    ToastUtil.show(complaint);
  }

  addCustomDate(): void {
    // A row without a day blocks the next one, so at most one empty row can be added at a time.
    if (this.customDates.length >= mostOwnDates) ToastUtil.show('最多添加5次随访');
    else if (this.customDates.values.includes(0)) ToastUtil.show('请先选择日期');
    else this.customDates.add(0);
  }

  /** Sends the plan. True once the server has it. */
  async addVisit(): Promise<boolean> {
    const { complaint } = this;
    if (complaint) {
      ToastUtil.show(complaint);
      return false;
    }
    // The complaint above only knows what is missing. A day from an old draft is there but may
    // have passed, and this needs its own look before sending.
    if (this.takeBackPassedDays()) return false;
    const patientIds = this.patients.values.map(({ patientId }) => patientId);
    const names = this.patients.values.map(({ patientName }) => patientName).join('、');
    return !!(await sendOnce({
      // Of any patient: his plan is the same from whichever page it was made.
      name: `visits of type ${this.visitType.id}`,
      content: { planName: this.visitType.name, patientIds, names, days: this.days, formId: this.selectedForm?.id },
      // The plan is put together when it is sent, from the same fields that gave the content
      // above.
      send: () => visitApi.createVisitTask(this.plan),
      find: findVisits,
      title: (former) => `${former.names}的${former.planName}`,
      // A former plan counts as another one only if it shares no patient: one for 1 and 2 is not
      // another beside one for 2 and 3.
      isOther: (former) => !former.patientIds.some((id) => patientIds.includes(id)),
    }));
  }

  /** When the visits are going to take place. */
  private get days(): number[] {
    if (this.frequencyType === frequency.once) return [this.expectTime];
    if (this.frequencyType === frequency.ownDates) return this.customDates.values;
    const interval = Number(this.intervalDaysController.text);
    const isCounted = this.intervalMode === intervalBound.count;
    // Counted visits begin one interval from today: every 7 days, 3 times, gives today plus 7, 14
    // and 21. Between two dates the first visit is on the start date itself.
    const first = isCounted ? dayjs().startOf('day').add(interval, 'day') : dayjs(this.startDate);
    // Every 10 days from 1 to 31 March: 30 days apart, 30 / 10 = 3, plus 1 for the start makes 4
    // visits, on the 1st, 11th, 21st and 31st. The interval can't be 0 here, as the complaint has
    // stopped that.
    const count = isCounted ? Number(this.visitNumController.text) : Math.floor(dayjs(this.endDate).diff(first, 'day') / interval) + 1;
    return Array.from({ length: count }, (_, index) => first.add(index * interval, 'day').valueOf());
  }

  /** Those of a draft were in time when they were chosen. True when there were any. */
  private takeBackPassedDays(): boolean {
    const { frequencyType, intervalMode, startDate, endDate, customDates } = this;
    if (frequencyType === frequency.once) this.checkExpectTime();
    else if (frequencyType === frequency.ownDates) {
      // Only passed days go through the check, so one that is still to come is not taken back for
      // its order.
      for (const { key, value } of customDates.entries) if (complaintOfDay(value)) this.checkCustomDate(key);
    } else if (intervalMode === intervalBound.span) {
      // Start and end are each held against today alone. A counted series has no branch here
      // because its days are reckoned from today.
      this.keep('startDate', complaintOfDay(startDate));
      this.keep('endDate', complaintOfDay(endDate));
    }
    // Nothing was missing before this method ran, so a complaint now means that a day has just
    // been set to 0.
    return !!this.complaint;
  }

  private keep(day: 'expectTime' | 'startDate' | 'endDate', complaint: string | false): void {
    if (!complaint) return;
    this.set({ [day]: 0 });
    ToastUtil.show(complaint);
  }

  private get spanComplaint(): string | false {
    const { startDate, endDate } = this;
    // Judged only once both days are chosen: 5 days apart with an interval of 7 is too short. An
    // empty interval counts as 0 and refuses nothing.
    const isTooShort = startDate > 0 && endDate > 0 && dayjs(endDate).diff(startDate, 'day') < Number(this.intervalDaysController.text);
    return isTooShort && '结束时间与开始时间间隔不能小于间隔天数';
  }

  /** The first thing that is missing. */
  private get complaint(): string | false {
    if (this.patients.length === 0) return '请选择患者';
    if (this.selectedForm?.id === undefined) return '请选择随访表单';
    if (this.frequencyType === frequency.once) return !this.expectTime && '请选择随访任务执行时间';
    if (this.frequencyType === frequency.ownDates) return (!this.customDates.length || this.customDates.values.includes(0)) && '请添加任务执行时间';
    const [days, count] = [this.intervalDaysController.text, this.visitNumController.text];
    const isCounted = this.intervalMode === intervalBound.count;
    if (!days) return '请填写间隔时长';
    if (isCounted && !count) return '请填写随访次数';
    // Text that isn't a number ends up here too, since NaN is as falsy as 0.
    if (!Number(days)) return '间隔时长不能为0';
    if (isCounted) return !Number(count) && '随访次数不能为0';
    return (!this.startDate && '请选择开始时间') || (!this.endDate && '请选择结束时间');
  }

  /** The server takes what belongs to the kind of schedule; the other parts travel with it. */
  private get plan(): VisitCreateModel {
    const interval = new FixedIntervalBean({
      intervalDays: Number(this.intervalDaysController.text),
      phaseIndex: 1,
      visitNum: Number(this.visitNumController.text),
      startDate: this.startDate,
      endDate: this.endDate,
      type: this.intervalMode === intervalBound.count ? 'FREQUENCY' : 'TIME',
    });
    // Read only after the complaint has passed, which is why the chosen form and its id can be
    // taken for granted. An expectTime of 0 is left out, and the interval goes along only for its
    // own kind.
    return new VisitCreateModel({
      planId: this.visitType.id,
      name: this.visitType.name,
      doctorInfo: new DoctorInfoBean({
        frequencyType: frequencyWords[this.frequencyType]!,
        customize: this.customDates.values.map((date) => new VisitDateBean({ date })),
        expectAccountId: ConfigGlobal.currentUser?.doctorId ?? 0,
        fixedInterval: this.frequencyType === frequency.fixedInterval ? [interval] : [],
        formIds: [this.selectedForm!.id!],
      }),
      expectTime: this.expectTime || undefined,
      patients: this.patients.values.map(
        ({ patientAccountId = 0, age = 0, patientId = 0, patientName, sex }) =>
          new PatientsBean({ patientAccountId, patientAge: age, patientId, patientName, patientSex: sex === 1 ? 'MALE' : 'FEMALE' }),
      ),
    });
  }
}

/** The visits that a plan has made. */
async function findVisits({ planName, patientIds, days }: { planName: string; patientIds: (number | undefined)[]; days: number[] }): Promise<number[]> {
  // Takes the content of an earlier try and looks among the tasks still to do. With no data from
  // the server it finds nothing.
  const { recentList = [], recent4List = [] } = (await dataOf(visitApi.visitTaskList(VisitStatus.todo, undefined))) ?? {};
  // Compared by day and not by millisecond, so another time on the same day still matches.
  const isPlanned = ({ patientId, expectTime }: RecentListBean) => patientIds.includes(patientId) && days.some((day) => dayjs(expectTime).isSame(day, 'day'));
  return [...recentList, ...recent4List].filter((task) => task.planName === planName && isPlanned(task)).map(({ id = 0 }) => id);
}

/**
 * Today itself is refused, and so is 0, the mark for no day. False means there is nothing to
 * complain of.
 */
const complaintOfDay = (day: number) => day <= TimeUtil.todayZeroMillis() && '只能选择今天之后的日期';
