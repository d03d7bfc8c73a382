/*
 * Describes the help topics and the questions under a topic, both as paged lists inside an answer.
 */
import { int, record, text } from '@/core/records';
import { answer, page } from './envelopes';

export class QaMenuListBodyItemModel extends record({
  id: int,
  name: text,
  icon: text,
  topicCode: text,
  topicName: text,
}) {}
export class QaMenuListBodyModel extends page(QaMenuListBodyItemModel) {}
export class QaMenuListModel extends answer(QaMenuListBodyModel) {}

/** A question of a help topic; the reply is HTML. */
export class QaMenuListDetailBodyItemModel extends record({ id: int, title: text, reply: text }) {}
/**
 * The questions stand at `data.data` of the answer, and both levels may be missing.
 */
export class QaMenuListDetailBodyModel extends page(QaMenuListDetailBodyItemModel) {}
export class QaMenuListDetailModel extends answer(QaMenuListDetailBodyModel) {}
