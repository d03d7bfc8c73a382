import { bool, int, list, record, required, text } from '@/core/records';
import { answer } from './envelopes';

export class ContractDataBean extends record({
  id: required(int),
  title: required(text),
  /** HTML. */
  content: required(text),
  type: required(int),
  createTime: int,
  /** For the privacy policy this is its version. */
  updateTime: int,
}) {}
export class ContractModel extends answer(ContractDataBean) {}

/** The doctor's certification profile; also the draft of the certification forms. */
export class DoctorInfoDetailModel extends record({
  id: required(int),
  doctorName: required(text),
  sex: int,
  idCard: text,
  hospitalName: text,
  prescriptionExpire: int,
  auditReason: text,
  /** 1: under review, nothing can be edited. */
  promotionAuditStatus: int,
  avatar: text,
  idCardType: int,
  /** Codes joined by ",", as in `UserBaseModel`. */
  occupationType: text,
  departmentName: text,
  educationName: text,
  technicalLevelCode: int,
  technicalLevelName: text,
  goodAt: text,
  introduction: text,
  /** As in `UserBaseModel`. */
  approvalStatus: required(int),
  doctorPhone: text,
  /** The identity card's portrait side. */
  idpUrl: text,
  /** The identity card's national-emblem side. */
  idnUrl: text,
  /** This and the next two: picture addresses joined by ",". */
  qualificationUrls: text,
  practiceCertificateUrls: text,
  practicingQualificationCertificateUrls: text,
}) {}
export class DoctorInfoModel extends answer(DoctorInfoDetailModel) {}

export class VersionBody extends record({
  version: text,
  updateLog: text,
  resourceUrl: text,
  /** 1: the update can't be declined. */
  isForceUpdate: int,
}) {}
export class VersionUpdateResponse extends answer(VersionBody) {}

export class DeviceInfoModel extends record({
  appVersion: required(text),
  deviceCode: required(text),
  deviceName: required(text),
  deviceType: required(text),
  /** "1" iOS, "2" Android. */
  deviceSystem: required(text),
  registrationId: required(text),
}) {}

/** 1: text messages are on; anything else: off. */
export class PushSwitchModel extends answer(required(int)) {}

export class WXQRCodeModel extends record({ code: required(int), msg: text, data: text }) {}

export class MainPatientRedCount extends answer(int) {}

/** True: certificate pictures are missing. */
export class DialogThreePicsModel extends answer(bool) {}

export class WordPdfAttachmentPreviewModelContentParent extends record({ html: text, imgs: list(text) }) {}
export class WordPdfAttachmentPreviewModel extends answer(WordPdfAttachmentPreviewModelContentParent) {}
