/*
 * Holds a meeting application while it is written, and sends it. Typed texts live in the
 * controllers and picked values in choices; the content getter joins both into one entity, used to
 * spot unsaved changes and as the record handed to sendOnce. Saved content comes back through put,
 * which ends in choose, where choices is replaced as a whole. Callers must see an empty complaint
 * before submit, because send builds the request without checking again; findMeetings then looks
 * for a matching meeting on the server.
 */
import dayjs from 'dayjs';
import { action, makeObservable, observableRef } from 'mobx';
import { apiClientMeeting, CommonManagerRepository } from '@/api_repository';
import { MeetingCacheEntity, type MeetingCommitResultModel, type PatientEntity, type SearchDoctorListItemModel } from '@/api_repository/models';
import { joinAddresses } from '@/base_business/files/attachments/attachment';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ConfigGlobal } from '@/core/config';
import type { JsonObject } from '@/core/records';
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

/**
 * A millis of 0 or a missing one means that no time is chosen, so a saved form without times comes
 * back with start and end undefined, not with an empty moment.
 */
const momentOf = (text = '', millis = 0): Moment | undefined => (millis > 0 ? { text, millis } : undefined);

const mostDoctors = 20;
/**
 * Choices and saved content hold a position in this list, the request holds the name: hzType 1 is
 * sent as OFFLINE. The order must match the page's radio options.
 */
const modes = ['ONLINE', 'OFFLINE'];
const urgencies = ['ORDINARY', 'URGENCY'];

/** The application for a meeting while the doctor writes it. */
export class DoctorMeetingCommitBloc {
  readonly theme = new TextEditingController();
  readonly phone = new TextEditingController();
  readonly briefCase = new TextEditingController();
  readonly result = new TextEditingController();
  readonly objective = new TextEditingController();
  /**
   * Must stand above kept: fields are set up in order, and kept reads choices and the controllers
   * through content.
   */
  choices: Choices = { diagnosis: '', hzType: 0, urgency: 0, briefCaseFiles: [], resultFiles: [], doctors: [] };

  /** What the doctor finds again when he gives his changes up. */
  kept = this.content;

  constructor() {
    // Only the reference of choices is observed, so a change inside the object would go unnoticed;
    // choose replaces it instead.
    makeObservable(this, { choices: observableRef, choose: action });
  }

  /**
   * Builds a new entity at each read, with copies of the lists. A missing patient becomes
   * patientId 0, which put reads back as no patient.
   */
  get content(): MeetingCacheEntity {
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

  fill(content: JsonObject): void {
    this.put(content);
    // Read back from the form and not taken from the argument, so that defaults are filled in on
    // both sides of a later comparison: after fill({}) kept already says hzType 0 and patientId 0.
    this.kept = this.content;
  }

  /** Replaces what the form says; what was kept can still come back. */
  put(content: JsonObject): void {
    const saved = MeetingCacheEntity.fromJson(content);
    const { theme, patientPhone, briefCase, result, objective, patientId = 0, patientName = '' } = saved;
    this.theme.setText(theme ?? '');
    this.phone.setText(patientPhone ?? '');
    this.briefCase.setText(briefCase ?? '');
    this.result.setText(result ?? '');
    this.objective.setText(objective ?? '');
    this.choose({
      patient: patientId > 0 ? { patientId, patientName } : undefined,
      diagnosis: saved.diagnosis ?? '',
      start: momentOf(saved.hzStartTime, saved.hzStartTimeInt),
      end: momentOf(saved.hzEndTime, saved.hzEndTimeInt),
      hzType: saved.hzType ?? 0,
      urgency: saved.urgency ?? 0,
      briefCaseFiles: saved.briefCaseFiles ?? [],
      resultFiles: saved.resultFiles ?? [],
      doctors: saved.doctors ?? [],
    });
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
    // With accounts 4 and 7 invited, choosing 7 and 9 gives 4, 7, 9. The limit of mostDoctors is
    // left to complaint.
    const isInvited = (one: SearchDoctorListItemModel) => doctors.some(({ doctorAccountId }) => doctorAccountId === one.doctorAccountId);
    this.choose({ doctors: [...doctors, ...chosen.filter((one) => !isInvited(one))] });
  }

  uninvite(doctor: SearchDoctorListItemModel): void {
    // Compares by identity, so the doctor must be the very object held in choices, as
    // InvitedDoctors hands it back.
    this.choose({ doctors: this.choices.doctors.filter((one) => one !== doctor) });
  }

  get patient(): Choices['patient'] {
    return this.choices.patient;
  }

  get isAboutPatient(): boolean {
    const { diagnosis, briefCaseFiles, resultFiles } = this.choices;
    // One filled text or one file is enough. The phone, the times, the radio choices and the
    // invited doctors don't count.
    return [this.theme.text, this.briefCase.text, this.result.text, this.objective.text, diagnosis, ...briefCaseFiles, ...resultFiles].some(Boolean);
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
    // The clock is read anew at each call, so a start that was fine when picked is refused once it
    // has passed.
    if (start.millis < Date.now()) return '开始时间已过，请重新选择';
    if (start.millis >= end.millis) return '开始时间必须小于结束时间';
    // The first ten characters are the day. A meeting from 23:30 to 00:15 passes the two checks
    // above and is refused here.
    if (start.text.slice(0, 10) !== end.text.slice(0, 10)) return '时间必须是同一天';
    if (doctors.length === 0) return '请选择会诊专家';
    return doctors.length > mostDoctors ? `最多选择${mostDoctors}位受邀医生` : '';
  }

  /** Gives the new meeting's id; nothing when the doctor has been told why there is none. */
  async submit(): Promise<number | undefined> {
    const sent = await sendOnce({
      name: 'meeting application',
      content: this.content,
      send: () => this.send(),
      find: findMeetings,
      title: ({ theme, patientName }) => `${patientName}的${theme}`,
      isOther: ({ patientId }) => patientId !== this.patient?.patientId,
      // As the draft does.
      outlivesSignOut: true,
    });
    // Nothing from sendOnce stays undefined. Otherwise the id comes from the answer, else from
    // sent.id, and 0 stands for sent with an unknown id, so callers must compare with undefined
    // and not test for truth.
    return sent && (sent.answer?.data ?? sent.id ?? 0);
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
}

/** The doctor's meetings of that title about that patient at that time. */
async function findMeetings({ theme, patientId, hzStartTimeInt, hzStartTime = '' }: Partial<MeetingCacheEntity>): Promise<number[]> {
  const meetings = await everyRecord((page) => apiClientMeeting.meetingList('dHZ', page));
  const ids: number[] = [];
  for (const { id, title, hzTime } of meetings) {
    // Title and day come with the list and are compared first, so that details are asked only for
    // meetings that may match.
    if (title !== theme || !dayjs(hzTime).isSame(hzStartTimeInt, 'day')) continue;
    const meeting = await dataOf(new CommonManagerRepository().getMeetingDetail(id, ConfigGlobal.doMainName));
    // slice(11) drops the day and the space from the form's text and leaves "09:30"; the server's
    // time is cut to five characters, so "09:30:00" matches too.
    const isAtThatTime = meeting?.hzStartTime?.slice(0, 5) === hzStartTime.slice(11);
    if (meeting?.owned && meeting.patientId === patientId && isAtThatTime) ids.push(id);
  }
  return ids;
}
