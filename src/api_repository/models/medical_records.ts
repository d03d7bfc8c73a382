import { bool, int, list, record, required, text } from '@/core/records';
import { answer } from './envelopes';

/** What the medical-record page hands over to be sent. */
export class IllnessHistoryForm extends record(
  {
    /** True: the record is submitted; false: it is only kept, as it is. */
    isCheckEmpty: required(bool),
    /** 0: the order has no record yet. */
    caseHistoryId: required(int),
    serviceOrderId: required(int),
    patientId: required(int),
    patientAccountId: required(int),
    chiefComplained: text,
    /** This and the allergies aren't on the form: they go back as they were loaded, or saving would wipe them. */
    presentHistory: required(text),
    ownIllHistory: text,
    allergyHistory: required(text),
    diagnose: text,
    suggest: text,
    other: text,
    diagnoseId: text,
    heartRate: text,
    systolicPressure: text,
    diastolicPressure: text,
  },
  { props: 'all' },
) {}

/** One field of a record that is written on a template of the hospital's own. */
export class IllnessDocumentTemplateItemBodyModel extends record({
  id: int,
  fieldName: text,
  /** "TEXT" or none: text; anything else: a number. */
  fieldType: text,
  /** 100 when missing. */
  lengthLimit: int,
  /** 1 or none: must be filled in. */
  require: int,
  value: text,
}) {}

/** The template that a custom record follows. */
export class IllnessDocumentTemplateListBodyModel extends record({
  templateFields: list(IllnessDocumentTemplateItemBodyModel),
  groupTitle: text,
}) {}

export class IllnessDocumentBodyModel extends record({
  template: IllnessDocumentTemplateListBodyModel,
  /** "CUSTOM": the examination consists of the template's fields. */
  emrType: text,
  chiefComplained: text,
  presentHistory: text,
  ownIllHistory: text,
  allergyHistory: text,
  diagnose: text,
  diagnoseId: text,
  suggest: text,
  other: text,
  heartRate: text,
  systolicPressure: text,
  diastolicPressure: text,
  id: int,
  serialNo: text,
  patientName: text,
  patientSex: int,
  patientAge: int,
  signTime: int,
}) {}
export class IllnessHistoryModel extends record(
  { code: required(int), msg: required(text), data: IllnessDocumentBodyModel },
  { props: 'all' },
) {}

/** The address of the signing page, or "AUTO_SIGN" when the doctor needn't sign. */
export class IllnessEditModelBody extends record({ shortUrl: text }) {}
export class IllnessEditModel extends answer(IllnessEditModelBody) {}
