import { int, list, record, required, text } from '@/core/records';
import { answer, page } from './envelopes';

/**
 * A follow-up visit task.
 * - `status`: 1 to do, 2 under way, 3 done, 4 cancelled.
 * - `visitType`: 1 by phone, 2 online.
 * - `expectTimeStr`: the due day counted from today, negative when overdue.
 */
export class RecentListBean extends record({
  beginTime: int,
  drugId: int,
  drugName: text,
  drugNum: int,
  drugPurchaseTime: int,
  endReason: text,
  endTime: int,
  executeAccountId: int,
  executeAccountType: int,
  expectTime: int,
  id: int,
  imDesc: text,
  msmDesc: text,
  patientAge: int,
  patientId: int,
  patientName: text,
  patientPhone: text,
  patientSex: int,
  planId: int,
  planName: text,
  roomId: int,
  status: int,
  visitType: int,
  expectTimeStr: int,
}) {}

/** The tasks due within three days, and those due later. */
export class VDataBean extends record({
  recentList: list(RecentListBean),
  recent4List: list(RecentListBean),
}) {}

export class VisitListModel extends answer(VDataBean) {}
export class VisitSubmitModel extends answer(RecentListBean) {}

/** A follow-up type of the doctor's, from which visit plans are made. */
export class VisitTypeModel extends record({
  createTime: required(int),
  id: required(int),
  name: required(text),
  status: text,
  statusDesc: text,
  tenantId: int,
  tenantName: text,
}) {}

export class VisitTypeListContentModel extends page(VisitTypeModel) {}
export class VisitTypeListModel extends answer(VisitTypeListContentModel) {}

/** A patient as a reminder names them. */
export class SimplePatient extends record({
  patientAge: required(int),
  patientName: required(text),
  patientSex: required(int),
}) {}

/**
 * An in-hospital or revisit reminder. `intervalTimes` holds the times of day ("HH:mm") and `way` the channels ("wx",
 * "sms"), both joined by ",".
 */
export class HospitalRemindModel extends record({
  dayCount: int,
  enable: int,
  endTime: int,
  id: required(int),
  intervalTimes: required(text),
  name: text,
  patientIds: text,
  patients: required(list(SimplePatient)),
  startTime: required(int),
  way: required(text),
  remark: text,
}) {}

export class HospitalRemindListContent extends record({
  data: required(list(HospitalRemindModel)),
  total: required(int),
}) {}

export class HospitalRemindListModel extends record({
  code: required(int),
  data: HospitalRemindListContent,
  msg: required(text),
}) {}

export class HospitalRemindDetailContent extends answer(HospitalRemindModel) {}
