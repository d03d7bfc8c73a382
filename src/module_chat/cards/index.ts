/*
 * Maps the number of a message type to the builder of its card. The caller looks a builder up with
 * cardFor and gives it the raw message; card() then turns that into its record, checks what the
 * card needs and returns the element, while plainCard ignores the message. Types 1 and 2 also go
 * through bySide, which picks the left or right tile by the sender. Some records serve two types
 * with different cards: RPSubmitModel for 70 and 230, RPSignModel for 75 and 810.
 */
import {
  CaseHistoryCompleteModel,
  CaseHistorySaveModel,
  CaseHistorySubmitModel,
  CommentModel,
  ExamineModel,
  FormReceiveModel,
  FormSendModel,
  ImageMessageModel,
  MedicationRequestInfoModel,
  PatientArticleImModel,
  PatientInfoModel,
  RPPassModel,
  RPRejectModel,
  RPSignModel,
  RPSubmitModel,
  RobotAnswerMessageModel,
  SystemTextMessageModel,
  TextMessageModel,
  VideoHangupModel,
  VoiceMessageModel,
} from '../messages/payloads';
import { VoiceMessageWidget } from '../voice/VoiceMessageWidget';
import { ImageMessageWidget } from './basic/ImageMessageWidget';
import { RobotMessage } from './basic/RobotMessage';
import { TextMessageWidget } from './basic/TextMessageWidget';
import { VideoHangupMessage } from './basic/VideoHangupMessage';
import { bySide, card, plainCard, type CardBuilder } from './card';
import { NvrSystemMessage } from './frame/NvrSystemMessage';
import { ExamineMessage } from './offers/ExamineMessage';
import { PatientArticleIMMessage } from './offers/PatientArticleIMMessage';
import { MedicationRequestMessage } from './patients/MedicationRequestMessage';
import { PatientMessage } from './patients/PatientMessage';
import { PatientCheckPR } from './prescriptions/PatientCheckPR';
import { PRMessage } from './prescriptions/PRMessage';
import { CommentMessage } from './rating/CommentMessage';
import { CaseHistoryMessage } from './records/CaseHistoryMessage';
import { VisitMessage } from './records/VisitMessage';

/**
 * The card of each message type. A card is built once, when its message arrives, and reads the room through `useChat`.
 * A type without an entry takes its place in the room unseen.
 */
const cards: Record<number, CardBuilder> = {
  1: card(TextMessageModel, bySide(TextMessageWidget.leftTextMessageTile, TextMessageWidget.rightTextMessageTile)),
  2: card(ImageMessageModel, bySide(ImageMessageWidget.leftImageMessage, ImageMessageWidget.rightImageMessage)),
  3: card(VoiceMessageModel, VoiceMessageWidget),
  10: card(PatientInfoModel, PatientMessage.leftPatientInfo, ['patientName', 'patientSex', 'patientDiseaseDesc', 'urls']),
  30: plainCard(PatientMessage.patientHealthDocComplete),
  35: card(CaseHistorySubmitModel, CaseHistoryMessage.caseSubmit),
  40: card(CaseHistoryCompleteModel, CaseHistoryMessage.caseComplete),
  70: card(RPSubmitModel, PRMessage.systemRPSubmitMessage, PRMessage.isComplete),
  75: card(RPSignModel, PRMessage.systemRPSignMessage),
  80: card(RPRejectModel, PRMessage.systemRPRejectMessage),
  90: card(RPPassModel, PRMessage.systemRPPassMessage),
  210: card(CaseHistorySaveModel, CaseHistoryMessage.caseSave),
  230: card(RPSubmitModel, PRMessage.rpSave, PRMessage.isComplete),
  601: card(ExamineModel, ExamineMessage.examineProduct),
  701: card(VideoHangupModel, VideoHangupMessage.hangUp),
  801: card(PatientArticleImModel, PatientArticleIMMessage.article),
  810: card(RPSignModel, PatientCheckPR.doctorMakePR),
  811: plainCard(PatientCheckPR.patientCheck),
  902: card(RobotAnswerMessageModel, RobotMessage.robotAnswerMessage),
  999: plainCard(() => NvrSystemMessage.systemServiceEndMessage()),
  1001: card(CommentModel, CommentMessage.commentMessage),
  1002: card(FormSendModel, VisitMessage.sendForm),
  1003: card(FormReceiveModel, VisitMessage.receiveForm),
  2000: card(SystemTextMessageModel, ({ message }: { message: SystemTextMessageModel }) => NvrSystemMessage.systemMessageSendByUser(message.title)),
  3001: card(MedicationRequestInfoModel, MedicationRequestMessage.medicationRequestInfo, ['drugs']),
  3002: plainCard(MedicationRequestMessage.medicationRequestReceive),
};

/**
 * The caller has two cases to handle: undefined for a type without an entry, and a builder that
 * throws when a needed field is null or undefined. Empty values pass that check, so type 10 with
 * an empty urls list still gets its card. Types 70 and 230 are checked by PRMessage.isComplete
 * instead, and their card relies on it: a herbal prescription without drugs must not reach it.
 */
export const cardFor = (type: number): CardBuilder | undefined => cards[type];
