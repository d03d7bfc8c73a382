import dayjs from 'dayjs';
import { action, makeObservable, observableRef } from 'mobx';
import { apiClientMeeting, CommonManagerRepository } from '@/api_repository';
import {
  MeetingCacheEntity,
  MeetingCommitResultModel,
  type MeetingDoctorDetailBodyModel,
  type PatientEntity,
  type SearchDoctorListItemModel,
} from '@/api_repository/models';
import { joinAddresses, readAddresses } from '@/base_business/attachments/attachment';
import { FormDraft } from '@/base_business/drafts/FormDraft';
import { ask } from '@/core/ask';
import { ConfigGlobal, LocalCacheNames } from '@/core/config';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';

interface Moment {
  /** "yyyy-MM-dd HH:mm" */
  text: string;
  millis: number;
}

export type FileList = 'briefCaseFiles' | 'resultFiles';

/** What the doctor chooses on the form, beside the texts that he types. */
interface Choices {
  patient?: Pick<PatientEntity, 'patientId' | 'patientName'>;
  diagnosis: string;
  start?: Moment;
  end?: Moment;
  /** Of `modes`. */
  hzType: number;
  /** Of `urgencies`. */
  urgency: number;
  briefCaseFiles: readonly string[];
  resultFiles: readonly string[];
  doctors: readonly SearchDoctorListItemModel[];
}

const momentOf = (text = '', millis = 0): Moment | undefined => (millis > 0 ? { text, millis } : undefined);

const mostDoctors = 20;
const modes = ['ONLINE', 'OFFLINE'];
const urgencies = ['ORDINARY', 'URGENCY'];

/**
 * The application for a meeting. While the form is open the phone keeps every change, for the case that the app or the
 * sign-in ends; only `save` keeps them when the doctor leaves, and only the server's acceptance ends the draft.
 */
export class DoctorMeetingCommitBloc {
  readonly theme: TextEditingController;
  readonly phone: TextEditingController;
  readonly briefCase: TextEditingController;
  readonly result: TextEditingController;
  readonly objective: TextEditingController;
  choices: Choices;
  readonly #draft = new FormDraft<MeetingCacheEntity>(LocalCacheNames.getMeetingCommitCache(), MeetingCacheEntity);
  readonly #saved = this.#draft.read();
  readonly #stopKeeping: () => void;
  /** An attempt without an answer may have reached the server all the same, also one before the app ended. */
  #mayBeSent = !!this.#saved;

  constructor() {
    const saved = this.#saved ?? new MeetingCacheEntity({});
    this.theme = new TextEditingController(saved.theme);
    this.phone = new TextEditingController(saved.patientPhone);
    this.briefCase = new TextEditingController(saved.briefCase);
    this.result = new TextEditingController(saved.result);
    this.objective = new TextEditingController(saved.objective);
    const { patientId = 0, patientName = '' } = saved;
    this.choices = {
      patient: patientId > 0 ? { patientId, patientName } : undefined,
      diagnosis: saved.diagnosis ?? '',
      start: momentOf(saved.hzStartTime, saved.hzStartTimeInt),
      end: momentOf(saved.hzEndTime, saved.hzEndTimeInt),
      hzType: saved.hzType ?? 0,
      urgency: saved.urgency ?? 0,
      briefCaseFiles: saved.briefCaseFiles ?? [],
      resultFiles: saved.resultFiles ?? [],
      doctors: saved.doctors ?? [],
    };
    makeObservable(this, { choices: observableRef, choose: action });
    this.#stopKeeping = this.#draft.follow(() => this.entries);
  }

  close(): void {
    this.#stopKeeping();
  }

  choose(changes: Partial<Choices>): void {
    this.choices = { ...this.choices, ...changes };
  }

  addFile(list: FileList, address: string): void {
    this.choose({ [list]: [...this.choices[list], address] });
  }

  removeFile(list: FileList, index: number): void {
    this.choose({ [list]: this.choices[list].toSpliced(index, 1) });
  }

  /** Who is invited already stays where he is. */
  invite(chosen: readonly SearchDoctorListItemModel[]): void {
    const { doctors } = this.choices;
    const isInvited = (one: SearchDoctorListItemModel) => doctors.some(({ doctorAccountId }) => doctorAccountId === one.doctorAccountId);
    this.choose({ doctors: [...doctors, ...chosen.filter((one) => !isInvited(one))] });
  }

  uninvite(doctor: SearchDoctorListItemModel): void {
    this.choose({ doctors: this.choices.doctors.filter((one) => one !== doctor) });
  }

  /** What keeps the application from being sent; an empty text when nothing does. */
  get complaint(): string {
    const { patient, diagnosis, start, end, briefCaseFiles, doctors } = this.choices;
    if (!this.theme.text) return '请输入会诊主题';
    if (!patient) return '请选择患者';
    if (!this.phone.text) return '请输入手机号';
    if (!this.briefCase.text && briefCaseFiles.length === 0) return '请输入或上传简要病历';
    if (!diagnosis) return '请选择诊断';
    if (!this.objective.text) return '请输入会诊目的';
    if (!start) return '请选择开始时间';
    if (!end) return '请选择结束时间';
    if (start.millis >= end.millis) return '开始时间必须小于结束时间';
    if (start.text.slice(0, 10) !== end.text.slice(0, 10)) return '时间必须是同一天';
    if (doctors.length === 0) return '请选择会诊专家';
    return doctors.length > mostDoctors ? `最多选择${mostDoctors}位受邀医生` : '';
  }

  /** Gives the new meeting's id; nothing when the doctor has been told why there is none. */
  async submit(): Promise<MeetingCommitResultModel | undefined> {
    const answer = await ask(() => this.sendOnce(), { loading: true });
    if (!answer) return undefined;
    this.#stopKeeping();
    this.#draft.clear();
    return answer;
  }

  /** Keeps the form for the next time that the doctor opens it. */
  save(): void {
    this.#stopKeeping();
    this.#draft.save(this.entries);
  }

  /** Leaves behind what was saved before. */
  abandon(): void {
    this.#stopKeeping();
    if (this.#saved) this.#draft.save(this.#saved);
    else this.#draft.clear();
  }

  /** Colleagues are invited a second time only when the doctor wants that. */
  private async sendOnce(): Promise<MeetingCommitResultModel> {
    const former = this.#mayBeSent ? await this.findAlike() : undefined;
    this.#mayBeSent = false;
    if (former && this.isAsWritten(former)) return new MeetingCommitResultModel({ code: 0, msg: '', data: former.id });
    if (former) return new MeetingCommitResultModel({ code: 1, msg: '该患者当天已有同主题会诊，再次提交将另行发起' });
    this.#mayBeSent = true;
    const answer = await this.send();
    this.#mayBeSent = false;
    return answer;
  }

  private send(): Promise<MeetingCommitResultModel> {
    const { patient, diagnosis, start, end, briefCaseFiles, resultFiles, hzType, urgency, doctors } = this.choices;
    return new CommonManagerRepository().addOrderVideoMany({
      host: ConfigGlobal.doMainName,
      title: this.theme.text,
      patientId: patient?.patientId ?? 0,
      patientName: patient?.patientName ?? '',
      patientPhone: this.phone.text,
      briefCase: this.briefCase.text,
      briefCaseFiles: joinAddresses(briefCaseFiles),
      result: this.result.text,
      resultFiles: joinAddresses(resultFiles),
      diagnosis,
      objective: this.objective.text,
      hzStartTime: String(start?.millis),
      hzEndTime: String(end?.millis),
      hzType: modes[hzType]!,
      urgency: urgencies[urgency]!,
      accountIds: doctors.map(({ doctorAccountId = 0 }) => doctorAccountId),
    });
  }

  /** A meeting that looks like the one on the form, and still lies ahead. */
  private async findAlike(): Promise<MeetingDoctorDetailBodyModel | undefined> {
    const { patient, start } = this.choices;
    const { code, data } = await apiClientMeeting.meetingList('dHZ', 1);
    if (code !== 0) throw new Error(`no list of meetings: ${code}`);
    const alike = data?.data?.filter(({ title, hzTime }) => title === this.theme.text && dayjs(hzTime).isSame(start?.millis, 'day'));
    for (const { id } of alike ?? []) {
      const { data: meeting } = await new CommonManagerRepository().getMeetingDetail(id, ConfigGlobal.doMainName);
      if (meeting?.owned && meeting.patientId === patient?.patientId) return meeting;
    }
    return undefined;
  }

  private isAsWritten(meeting: MeetingDoctorDetailBodyModel): boolean {
    const { diagnosis, start, end, doctors, briefCaseFiles, resultFiles, hzType, urgency } = this.choices;
    const invited = meeting.involvedList?.map(({ doctorName }) => doctorName).sort();
    const pairs = [
      [meeting.patientPhone, this.phone.text],
      [meeting.briefCase, this.briefCase.text],
      [readAddresses(meeting.briefCaseFiles).join(), joinAddresses(briefCaseFiles)],
      [meeting.result, this.result.text],
      [readAddresses(meeting.resultFiles).join(), joinAddresses(resultFiles)],
      [meeting.hzType, modes[hzType]],
      [meeting.urgency, urgencies[urgency]],
      [meeting.objective, this.objective.text],
      [meeting.diagnosis, diagnosis],
      [meeting.hzStartTime?.slice(0, 5), start?.text.slice(11)],
      [meeting.hzEndTime?.slice(0, 5), end?.text.slice(11)],
      [invited?.join(), doctors.map(({ doctorName }) => doctorName).sort().join()],
    ];
    return pairs.every(([sent = '', wanted = '']) => sent === wanted);
  }

  private get entries(): MeetingCacheEntity {
    const { patient, diagnosis, start, end, hzType, urgency, briefCaseFiles, resultFiles, doctors } = this.choices;
    return new MeetingCacheEntity({
      theme: this.theme.text,
      patientId: patient?.patientId ?? 0,
      patientName: patient?.patientName ?? '',
      patientPhone: this.phone.text,
      briefCase: this.briefCase.text,
      briefCaseFiles: [...briefCaseFiles],
      result: this.result.text,
      resultFiles: [...resultFiles],
      diagnosis,
      objective: this.objective.text,
      hzType,
      urgency,
      hzStartTime: start?.text,
      hzStartTimeInt: start?.millis,
      hzEndTime: end?.text,
      hzEndTimeInt: end?.millis,
      doctors: [...doctors],
    });
  }
}
