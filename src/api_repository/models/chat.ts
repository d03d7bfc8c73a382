import { double, int, list, rawList, record, required, text, type JsonObject } from '@/core/records';
import { isObject, type FieldType } from '@/core/records/fields';
import { answer, fullPage } from './envelopes';

/** Anybody in the room can send: what is no message must not keep the others away. */
const messages: FieldType<JsonObject[]> = {
  read: (value, path) => rawList.read(value, path).filter(isObject),
  write: (value) => value,
};

/** One page of a room's messages, which the chat reads itself. */
export class Data extends record({ total: required(int), data: messages }) {}
export class HistoryModel extends answer(required(Data)) {}

export class DataContentBean extends record({ id: required(int), title: required(text), type: required(int) }) {}
export class PhraseDataBean extends fullPage(DataContentBean) {}
export class PhraseModel extends answer(required(PhraseDataBean)) {}

export class QaContentModel extends record({
  id: int,
  title: text,
  reply: text,
  sortNum: int,
  status: text,
  createTime: int,
}) {}
export class QaReplyModel extends answer(QaContentModel) {}

export class QueryEvaluateTagItemsModel extends record({
  tag: text,
  /** 1: chosen by the patient. */
  checked: int,
}) {}
export class QueryEvaluateDataModel extends record({
  id: int,
  orderId: int,
  content: text,
  tags: text,
  tagItems: list(QueryEvaluateTagItemsModel),
  score: double,
  createTime: int,
  doctorAccountId: int,
  patientAccountId: int,
}) {}
export class QueryEvaluateModel extends record({ code: int, msg: text, data: QueryEvaluateDataModel }) {}
