import { int, record, text } from '@/core/records';
import { answer, fullPage, page } from './envelopes';

export class NoticeMessageListItemModel extends record({
  id: int,
  title: text,
  /** HTML. */
  content: text,
  publishTime: int,
  /** An announcement without it counts as expired. */
  invalidTime: int,
  createTime: int,
  publisher: text,
}) {}
export class NoticeMessageListBodyModel extends page(NoticeMessageListItemModel) {}
export class NoticeMessageListModel extends answer(NoticeMessageListBodyModel) {}
export class NoticeMessageDetailModel extends answer(NoticeMessageListItemModel) {}

export class TeamMemberNotifyListItemModel extends record({
  id: int,
  doctorPic: text,
  /** "PENDING": the other doctor invites this one; "ACCEPT" or "REFUSE": his answer to this one's invitation. */
  state: text,
  text: text,
  doctorName: text,
  technicalName: text,
  departmentName: text,
  hospitalName: text,
}) {}
export class TeamMemberNotifyListModelBody extends fullPage(TeamMemberNotifyListItemModel) {}
export class TeamMemberNotifyListModel extends answer(TeamMemberNotifyListModelBody) {}
