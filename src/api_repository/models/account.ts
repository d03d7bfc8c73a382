import { bool, int, list, record, required, text } from '@/core/records';
import { answer } from './envelopes';

/** The signed-in doctor: one account at one tenant. */
export class UserBaseModel extends record({
  /** 2: the employment agreement is signed. */
  agreementStatus: int,
  shortUrl: text,
  agreementPdf: text,
  idCard: text,
  /** None, -1 or 0: not certified; 2: approved; 3: rejected; others: under review. */
  approvalStatus: int,
  auditReason: text,
  avatar: text,
  channel: text,
  deptName: text,
  technicalName: text,
  doctorId: int,
  doctorName: text,
  filingStatus: int,
  hospitalName: text,
  /** The account's id, not the doctor's. */
  id: int,
  mobile: text,
  practiceType: int,
  registerTime: int,
  source: int,
  token: text,
  userAccount: text,
  userName: text,
  introduction: text,
  /** 1: a password has to be set first, with `pwdToken`. */
  isPwd: int,
  pwdToken: text,
  /** The kinds of prescription that the doctor may write, joined by ",": 1 herbal, 2 western, 3 injection, 4 Chinese patent. */
  occupationType: text,
  tenantId: int,
  tenantName: text,
  /** "ZXZL" online diagnosis and treatment, "WLZS" online consulting room. */
  businessType: text,
  showPromotionBtn: bool,
}) {}

export class UserRespondModel extends answer(UserBaseModel) {}
export class MultipleUserRespondModel extends answer(list(UserBaseModel)) {}

/** On success `msg` is the address of the uploaded picture. */
export class ImageUploadModel extends record({ code: required(int), msg: required(text) }) {}

export class TenantBusinessTypeModel extends answer(list(text)) {}

/** A hospital, department, title, education level or region. */
export class CertifySearchItemModel extends record({ id: text, name: text }) {}
export class CertifySearchModel extends answer(required(list(CertifySearchItemModel))) {}

export class DoctorAgreementStatusBodyModel extends record({
  /** 2: signed. */
  agreementStatus: int,
  shortUrl: text,
  agreementPdf: text,
  /** "OPEN": the tenant asks for the agreement. */
  tenantAgreementStatus: text,
}) {}
export class DoctorAgreementStatusModel extends answer(DoctorAgreementStatusBodyModel) {}

export class MeChangeAccountListBodyModel extends record({
  id: int,
  tenantName: text,
  avatar: text,
  isLoginAccount: bool,
  serviceOrderCount: int,
}) {}
export class MeChangeAccountListModel extends answer(list(MeChangeAccountListBodyModel)) {}
