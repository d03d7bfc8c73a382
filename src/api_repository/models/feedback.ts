import { double, int, list, record, required, text } from '@/core/records';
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

/** One message of the doctor, with the reply to it. */
export class TraceBean extends record({
  content: text,
  replyContent: text,
  imgs: list(text),
  replyImgs: list(text),
  submitTime: required(int),
  contact: required(text),
  processAccountName: text,
}) {}

export class FeedbackDetailContent extends record({
  id: int,
  /** "WAIT_PROCESS", "PROCESSING", "PROCESSED", "WAIT_EVALUATE" or "EVALUATED". */
  status: text,
  source: text,
  submitTime: int,
  submitAccountId: int,
  lastStatusTime: int,
  resolved: int,
  trace: list(TraceBean),
  statusDesc: text,
  sourceDesc: text,
  processAccountName: text,
  startProcessTime: int,
  evaluateScore: double,
  evaluateContent: text,
}) {}
export class FeedbackDetailModel extends answer(FeedbackDetailContent) {}
