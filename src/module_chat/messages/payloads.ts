import { DrugModel } from '@/api_repository/models';
import { double, int, list, record, required, text } from '@/core/records';

/** What every message of a room carries, in front of its own keys. The other party of the chat sends as 100 or 300. */
const base = {
  from: required(int),
  /** 0 stands for the whole room, 202 for the doctor. */
  to: required(list(int)),
  sendTime: int,
  messageId: text,
  messageType: required(int),
};
const timedBase = { ...base, sendTime: required(int) };

export class PayloadModel extends record(base) {}

export class TextMessageModel extends record({ ...base, text }) {}
export class ImageMessageModel extends record({ ...base, url: text }) {}
export class VoiceMessageModel extends record({
  ...base,
  /** Whole seconds. */
  toltime: int,
  url: text,
}) {}

export class PatientInfoModel extends record({
  ...timedBase,
  patientName: text,
  /** 1 male, anything else female. */
  patientSex: int,
  patientAge: int,
  patientDiseaseDesc: text,
  urls: list(text),
}) {}

export class CaseHistorySubmitModel extends record({ ...base, caseHistoryId: int, diagnose: text, suggest: text, signUrl: text }) {}
export class CaseHistoryCompleteModel extends record({ ...base, caseHistoryId: int, url: text, diagnose: text, suggest: text }) {}
export class CaseHistorySaveModel extends record({ ...base, caseHistoryId: int, diagnose: text, suggest: text }) {}

export class RPSubmitModel extends record({
  ...base,
  adviceOrderId: int,
  rpId: int,
  orderNo: text,
  signUrl: text,
  diagnosisList: list(text),
  drugList: list(DrugModel),
  /** All drugs of the prescription; `drugList` may hold fewer. */
  drugCount: int,
  /** 1 western, 2 Chinese herbal, 3 injection, any other value Chinese patent medicine. */
  type: int,
}) {}
const prescriptionPage = { ...base, rpId: int, orderNo: text, adviceOrderId: int, url: text };
export class RPSignModel extends record(prescriptionPage) {}
export class RPPassModel extends record(prescriptionPage) {}
export class RPRejectModel extends record({ ...base, rpId: int }) {}

export class ExamineModel extends record({ ...base, productId: int, productName: text, price: double, img: text }) {}

export class VideoHangupModel extends record({
  ...base,
  serviceOrderId: int,
  /** 1 cancelled, 2 not answered, 3 refused, 4 and 5 ended after a conversation, 6 put through, 10 broken off. */
  type: int,
  /** 1 voice, 2 video. */
  callType: int,
  meetingId: int,
  durationSeconds: double,
}) {}

export class PatientArticleImModel extends record({ ...timedBase, eduId: int, imgUrl: text, title: text }) {}
export class RobotAnswerMessageModel extends record({ ...base, qaId: int }) {}
export class CommentModel extends record({ ...base, orderId: int }) {}
export class FormSendModel extends record({ ...base, taskId: int, taskTitle: text }) {}
export class FormReceiveModel extends record({ ...base, taskId: int }) {}
export class SystemTextMessageModel extends record({ ...base, title: text }) {}

export class SimpleDrugModel extends record({ drugName: required(text), drugAmount: required(int) }) {}
export class MedicationRequestInfoModel extends record({
  ...timedBase,
  serviceOrderId: int,
  disease: text,
  diseaseDesc: text,
  imgUrls: list(text),
  drugs: list(SimpleDrugModel),
  patientName: text,
  patientSex: int,
  patientAge: int,
}) {}

/** Texts, pictures and voices of the other party stand on the left, all others on the doctor's side. */
export const isFromPatient = ({ from }: { from: number }): boolean => from === 100 || from === 300;

/** The head of everything that the doctor says. */
export const fromDoctor = { from: 202, to: [0] };
