import { bool, int, list, record, text } from '@/core/records';
import { answer, page } from './envelopes';

/** What a tab shows: 13 questionnaires, 2 quizzes, 4 contests, 10008 case collections, 10005 academic meetings. */
export class MarkingTabListModelItemModel extends record({ taskId: int, name: text }) {}
export class MarkingTabListModel extends answer(list(MarkingTabListModelItemModel)) {}

export class MarkingQuestionListBodyItemModel extends record({
  id: text,
  activeName: text,
  totalCommitCount: int,
  createTime: int,
  /** "PROCESSING", "PAUSED", "NOT_START" or "FINISHED". */
  status: text,
  /** How often one doctor may submit, and how often this one has. */
  personCommitLimit: int,
  alreadyCommitCount: int,
  /** HTML. */
  description: text,
  formUrl: text,
}) {}
export class MarkingQuestionListBodyModel extends page(MarkingQuestionListBodyItemModel) {}
export class MarkingQuestionListModel extends answer(MarkingQuestionListBodyModel) {}

/** A questionnaire that the doctor took part in. */
export class MarkingQuestionMyListBodyItemModel extends record({
  id: text,
  activeName: text,
  submitNum: int,
  startTime: int,
  status: text,
  formUrl: text,
}) {}
export class MarkingQuestionMyListBodyModel extends page(MarkingQuestionMyListBodyItemModel) {}
export class MarkingQuestionMyListModel extends answer(MarkingQuestionMyListBodyModel) {}

/** One of the doctor's submissions to a questionnaire. */
export class MarkingQuestionMyQaListBodyItemModel extends record({
  id: text,
  qaSubmitName: text,
  submitTime: int,
  middleDetailId: text,
  middleFormId: text,
}) {}
export class MarkingQuestionMyQaListBodyModel extends page(MarkingQuestionMyQaListBodyItemModel) {}
export class MarkingQuestionMyQaListModel extends answer(MarkingQuestionMyQaListBodyModel) {}

export class MarkingOnlineQuestionListBodyItemModel extends record({
  id: int,
  /** The server's spelling; the contests say `examPaperName`. */
  examPageName: text,
  startTime: int,
  endTime: int,
  /** 0 unpublished, 1 not started, 2 running, 3 ended, 4 invalid. */
  status: int,
  redirectSaasUrl: text,
  createTime: int,
  imgUrl: text,
}) {}
export class MarkingOnlineQuestionListBodyModel extends page(MarkingOnlineQuestionListBodyItemModel) {}
export class MarkingOnlineQuestionListModel extends answer(MarkingOnlineQuestionListBodyModel) {}

export class MarkingKnowContestListBodyItemModel extends record({
  id: int,
  examPaperName: text,
  /** As for the quizzes. */
  status: int,
  redirectSaasUrl: text,
  createTime: int,
  imgUrl: text,
}) {}
export class MarkingKnowContestListBodyModel extends page(MarkingKnowContestListBodyItemModel) {}
export class MarkingKnowContestListModel extends answer(MarkingKnowContestListBodyModel) {}

export class MarkingCollectListBodyItemModel extends record({
  id: text,
  backgroundPic: text,
  name: text,
  createTime: int,
  beginTime: int,
  endTime: int,
  /** 1 not started, 2 running, 3 ended, 4 expired. */
  states: int,
  redirectSaasUrl: text,
}) {}
export class MarkingCollectListBodyModel extends page(MarkingCollectListBodyItemModel) {}
export class MarkingCollectListModel extends answer(MarkingCollectListBodyModel) {}

export class MarkingSchoolMeetingListBodyItemModel extends record({
  id: text,
  coverUrl: text,
  name: text,
  programType: int,
  /** 1: switched off, can't be opened. */
  isDeleted: int,
  createTime: int,
  redirectSaasUrl: text,
}) {}
export class MarkingSchoolMeetingBodyModel extends page(MarkingSchoolMeetingListBodyItemModel) {}
export class MarkingSchoolMeetingListModel extends answer(MarkingSchoolMeetingBodyModel) {}

/** True: the doctor may fill in the questionnaire once more. */
export class MarkingQuestionCheckSubmitModel extends answer(bool) {}
