import { bool, int, record, required, text } from '@/core/records';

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
    presentHistory: text,
    ownIllHistory: text,
    allergyHistory: text,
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
