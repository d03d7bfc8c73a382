import { bool, int, list, record, required, text } from '@/core/records';
import { answer, page } from './envelopes';

/** A consultation meeting in the list. */
export class ListMeetingModel extends record({
  createTime: int,
  diagnosis: text,
  doctorName: text,
  hzEndTime: text,
  hzStartTime: text,
  /** The day; the two times of day stand beside it. */
  hzTime: required(int),
  id: required(int),
  involvedDoctorName: required(text),
  /** "WAITING", "PROCESSING", "WAIT_WRITE", "DONE", "CANCLED", "CANCLED_YQ", "CANCLED_SY" or "REFUSE". */
  status: required(text),
  statusDesc: required(text),
  title: required(text),
  /** "urgency": urgent. */
  urgency: required(text),
}) {}
export class MeetingListContentTotalModel extends page(ListMeetingModel) {}
export class MeetingListModel extends answer(MeetingListContentTotalModel) {}

export class SearchDoctorListItemModel extends record({
  doctorAccountId: int,
  avatar: text,
  technicalLevelName: text,
  departmentName: text,
  hospitalName: text,
  doctorName: text,
}) {}
export class SearchDoctorListModel extends answer(list(SearchDoctorListItemModel)) {}

/** An application that the doctor saved for later. */
export class MeetingCacheEntity extends record({
  theme: text,
  /** 0: no patient chosen. */
  patientId: int,
  patientName: text,
  patientPhone: text,
  briefCase: text,
  briefCaseFiles: list(text),
  result: text,
  resultFiles: list(text),
  diagnosis: text,
  objective: text,
  /** 0 online, 1 offline. */
  hzType: int,
  /** 0 ordinary, 1 urgent. */
  urgency: int,
  hzStartTime: text,
  hzStartTimeInt: int,
  hzEndTime: text,
  hzEndTimeInt: int,
  doctors: list(SearchDoctorListItemModel),
}) {}

export class ListMeetingDayModel extends record({
  id: required(int),
  title: required(text),
  hzStartTime: required(text),
  hzEndTime: required(text),
  /** The day; the two times above are times of day. */
  hzTime: required(int),
}) {}
export class MeetingScheduleDayListModel extends record({
  date: required(int),
  currentDay: required(bool),
  list: required(list(ListMeetingDayModel)),
}) {}
/** Seven days, from Sunday on. */
export class MeetingScheduleListModel extends answer(list(MeetingScheduleDayListModel)) {}

/** The new meeting's id. */
export class MeetingCommitResultModel extends answer(int) {}

/** An invited doctor. */
export class MeetingDoctorsModel extends record({
  id: int,
  doctorName: text,
  /** "ACCEPT", "REFUSE" or "CANCEL"; anything else: no answer yet. */
  status: text,
  proposal: text,
  signTime: int,
  refuseReason: text,
}) {}
export class MeetingDoctorDetailBodyModel extends record({
  id: int,
  title: text,
  /** True: the signed-in doctor called the meeting. */
  owned: bool,
  patientId: int,
  patientName: text,
  patientPhone: text,
  doctorAccountId: int,
  doctorName: text,
  /** "WAITING", "PROCESSING", "WAIT_WRITE", "DONE", "CANCLED_YQ", "CANCLED_SY" or "REFUSE". */
  status: text,
  briefCase: text,
  result: text,
  /** Addresses joined by ",", like the next. */
  resultFiles: text,
  briefCaseFiles: text,
  diagnosis: text,
  objective: text,
  hzStartTime: text,
  hzEndTime: text,
  /** "ONLINE" or "OFFLINE". */
  hzType: text,
  /** "URGENCY" or "ORDINARY". */
  urgency: text,
  proposal: text,
  meetingId: int,
  meetingNo: text,
  createTime: int,
  statusTime: int,
  hzTime: int,
  statusDesc: text,
  notOwnStatus: text,
  involvedList: list(MeetingDoctorsModel),
  canCancel: bool,
  videoUrl: text,
  /** The server keeps a picture of it at the same address with ".png". */
  proposalPdf: text,
  cancelReason: text,
  /** The signed-in doctor's own invitation. */
  involvedDr: MeetingDoctorsModel,
}) {}
export class MeetingDoctorDetailModel extends answer(MeetingDoctorDetailBodyModel) {}

export class CallVideoCreateMeetBodyModel extends record({ meetingId: int, meetingNo: text }) {}
export class CallVideoCreateMeetModel extends answer(CallVideoCreateMeetBodyModel) {}
