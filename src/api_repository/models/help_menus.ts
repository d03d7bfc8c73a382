/*
 * Describes the paged list of help menu entries, where both the page and its list may be missing.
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
