import { int, record, required, text } from '@/core/records';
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
