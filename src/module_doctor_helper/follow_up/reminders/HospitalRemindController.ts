/*
 * Keeps one reminder as a form, either new or filled from a saved one, and sends a new one so that
 * a repeated try doesn't remind twice. The page changes the fields through set and the methods for
 * times; addRemind checks them, joins them into the comma-separated texts the server takes and
 * hands these to sendOnce. The same texts are used to find a reminder that arrived although its
 * answer was lost, so they must come out alike from one try to the next.
 */
import { visitApi } from '@/api_repository';
import { PatientEntity, type HospitalRemindModel } from '@/api_repository/models';
import { Form } from '@/base_business/forms/drafts/Form';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { idsWith } from '@/base_business/forms/sent_once/idsWith';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { KeyedList } from '@/core/list';
import type { JsonObject } from '@/core/records';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';
import { reminderKinds, type ReminderKind } from './reminderKinds';

const mostTimes = 3;

/** A reminder as the doctor fills it in, or as it was saved. */
export class HospitalRemindController extends Form<HospitalRemindController> {
  readonly patients: KeyedList<PatientEntity>;
  readonly remarkController: TextEditingController;
  wxChecked: boolean;
  smsChecked: boolean;
  /** The first day; 0 for none. */
  startTime: number;
  /** As "HH:mm", in the order in which they were added. */
  intervalTimes: readonly string[];

  constructor(saved?: HospitalRemindModel) {
    super();
    // Without a saved reminder both ways are ticked, the first day is today, and there are no
    // times or patients yet.
    const { patients = [], way = 'wx,sms', startTime = TimeUtil.todayZeroMillis(), intervalTimes = '', remark = '' } = saved ?? {};
    // A saved reminder gives only name, sex and age, so these patients have no id; they are there
    // to be shown.
    this.patients = new KeyedList(
      patients.map(({ patientName, patientSex: sex, patientAge: age }) => new PatientEntity({ patientName, sex, age, phone: '' })),
    );
    this.wxChecked = way.includes('wx');
    this.smsChecked = way.includes('sms');
    this.startTime = startTime;
    // Splitting an empty text gives one empty piece, which would otherwise show as a time.
    this.intervalTimes = intervalTimes.split(',').filter(Boolean);
    this.remarkController = new TextEditingController(remark);
    this.hold(['wxChecked', 'smsChecked', 'startTime', 'intervalTimes', 'remarkController'], { patients: PatientEntity });
  }

  /** Today stands for no choice: tomorrow it is another day. */
  override get content(): Record<string, unknown> {
    // A draft left on Monday with Monday as its day is stored without one, and fill puts in
    // Tuesday when it is opened then. Any other day is kept as chosen.
    const { startTime } = this;
    return { ...super.content, startTime: startTime === TimeUtil.todayZeroMillis() ? undefined : startTime };
  }

  override fill(content: JsonObject): void {
    super.fill({ ...content, startTime: content.startTime ?? TimeUtil.todayZeroMillis() });
  }

  get patient(): PatientEntity | undefined {
    return this.patients.values[0];
  }

  get isAboutPatient(): boolean {
    return !!this.remarkController.text;
  }

  /** Whether there is room for another time; says so when there is none. */
  canAddTime(): boolean {
    const hasRoom = this.intervalTimes.length < mostTimes;
    if (!hasRoom) ToastUtil.show('最多添加3个时间');
    return hasRoom;
  }

  addTime(time: string): void {
    // A time that is already there is dropped by the Set and keeps its place. The limit is not
    // looked at here, so canAddTime has to be asked first.
    this.set({ intervalTimes: [...new Set([...this.intervalTimes, time])] });
  }

  removeTime(time: string): void {
    this.set({ intervalTimes: this.intervalTimes.filter((other) => other !== time) });
  }

  /** Saves it as a new reminder. True once the server has it. */
  async addRemind(kind: ReminderKind): Promise<boolean> {
    const { complaint } = this;
    if (complaint) {
      ToastUtil.show(complaint);
      return false;
    }
    // Sorted, so the order in which patients were picked makes no difference to the text. It is an
    // order of strings, "10" before "9", which does no harm as long as it is the same each time.
    const patientIds = this.patients.values.map(({ patientId }) => String(patientId)).sort();
    const reminder = {
      intervalTimes: this.intervalTimes.join(),
      patientIds: patientIds.join(),
      startTime: this.startTime,
      way: [this.wxChecked && 'wx', this.smsChecked && 'sms'].filter(Boolean).join(),
      remark: this.remarkController.text,
    };
    const { add, list } = reminderKinds[kind];
    return !!(await sendOnce({
      // Of any patients: the first try may have been for one too many.
      name: `${kind} reminder`,
      content: { reminder, names: this.patients.values.map(({ patientName }) => patientName).sort().join('、') },
      send: () => add(reminder),
      // Looks for reminders that are switched on and agree with what was sent.
      find: async (sent) => idsWith(await everyRecord(list), { ...sent.reminder, enable: 1 }),
      title: ({ names }) => `${names}的提醒`,
      // A former reminder counts as another one only if none of its patients is among those chosen
      // now.
      isOther: (former) => !former.reminder.patientIds.split(',').some((id) => patientIds.includes(id)),
      // Taking back switches the reminder off; it stays in the list.
      takeBack: (id) => visitApi.inHosSwitch(id, 0),
    }));
  }

  /** The first thing that is missing. */
  private get complaint(): string | false {
    if (this.patients.length === 0) return '请选择患者';
    if (this.intervalTimes.length === 0) return '请添加时间';
    // Comes before the test for a passed day, which 0 would fail too, with the wrong reason.
    if (!this.startTime) return '请选择提醒日期';
    if (this.startTime < TimeUtil.todayZeroMillis()) return '提醒日期已过，请重新选择';
    return !this.remarkController.text && '请填写备注';
  }
}
