import { int, record, text } from '@/core/records';
import { answer, fullPage } from './envelopes';

/** A member of the doctor's team, or a doctor who could join it. */
export class TeamMemberListItemModel extends record({
  /** The membership's id. */
  id: int,
  /** The account of a doctor found by the search; a member's is `followerAccountId`. */
  accountId: int,
  followerAccountId: int,
  avatar: text,
  doctorName: text,
  technicalName: text,
  departmentName: text,
  hospitalName: text,
  goodAt: text,
  technicalLevelName: text,
}) {}
export class TeamMemberListModelBody extends fullPage(TeamMemberListItemModel) {}
export class TeamMemberListModel extends answer(TeamMemberListModelBody) {}

/** A change of the team. */
export class TeamMemberLogListItemModel extends record({ createTime: int, text, doctorName: text }) {}
export class TeamMemberLogListModelBody extends fullPage(TeamMemberLogListItemModel) {}
export class TeamMemberLogListModel extends answer(TeamMemberLogListModelBody) {}
