import { int, list, optional, record, required, text } from '@/core/records';
import { answer } from './envelopes';

/** The number of a patient's follow-up tasks. */
export class VisitCountModel extends answer(int) {}

/** A form that a follow-up can send to the patient. */
export class VisitFormModel extends record({
  formName: text,
  formSaasId: text,
  formType: int,
  id: int,
  tenantId: int,
}) {}
export class VisitListFormModel extends answer(list(VisitFormModel)) {}

export class VisitDateBean extends record({ date: required(int) }) {}

export class FixedIntervalBean extends record({
  intervalDays: required(int),
  phaseIndex: required(int),
  visitNum: required(int),
  startDate: required(int),
  endDate: required(int),
  /** "FREQUENCY": `visitNum` visits; "TIME": visits until `endDate`. */
  type: required(text),
}) {}

/** When the visits take place and what they send. */
export class DoctorInfoBean extends record({
  /** "ONCE", "FIXED_INTERVAL" or "CUSTOMIZE". */
  frequencyType: required(text),
  customize: required(list(VisitDateBean)),
  expectAccountId: required(int),
  fixedInterval: required(list(FixedIntervalBean)),
  formIds: required(list(int)),
}) {}

export class PatientsBean extends record({
  patientAccountId: required(int),
  patientAge: required(int),
  patientId: required(int),
  patientName: text,
  /** "MALE" or "FEMALE". */
  patientSex: required(text),
}) {}

/** Asks for a follow-up task for one or more patients. */
export class VisitCreateModel extends record({
  planId: required(int),
  name: required(text),
  doctorInfo: required(DoctorInfoBean),
  /** The time of a single visit. */
  expectTime: optional(int, { onlyPresent: true }),
  patients: required(list(PatientsBean)),
}) {}
