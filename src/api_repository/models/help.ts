import { int, list, record, text } from '@/core/records';
import { answer, page } from './envelopes';

/** A feedback ticket. */
export class FeedBackListContentItem extends record({
  id: int,
  imgs: list(text),
  content: text,
  /** "WAIT_PROCESS", "PROCESSING", "PROCESSED" or "WAIT_EVALUATE"; others are evaluated. */
  status: text,
  submitTime: int,
}) {}
export class FeedBackListContentParent extends page(FeedBackListContentItem) {}
export class FeedBackListModel extends answer(FeedBackListContentParent) {}

/** A question of a help topic; the reply is HTML. */
export class QaMenuListDetailBodyItemModel extends record({ id: int, title: text, reply: text }) {}
export class QaMenuListDetailBodyModel extends page(QaMenuListDetailBodyItemModel) {}
export class QaMenuListDetailModel extends answer(QaMenuListDetailBodyModel) {}
