import { int, list, record, text } from '@/core/records';
import { answer } from './envelopes';

/** A diagnosis that was confirmed on a date. */
export class HealthIllnessNamesEntity extends record({ diagnose: text, diagnoseDate: text }) {}

export class HealthArchivesOwnIllnessNamesEntity extends record({ disease: text }) {}

/** Each flag says whether there is such a history (none or 0: no), its text describes it. */
export class HealthIllnessHistoryNamesEntity extends record({
  allergyHistory: int,
  allergyHistoryText: text,
  ownIllHistory: int,
  ownIllHistoryText: text,
  familyHistory: int,
  familyHistoryText: text,
  liverFunction: int,
  liverFunctionText: text,
  kidneyFunction: int,
  kidneyFunctionText: text,
}) {}

export class HealthDocObjEntity extends record({
  height: int,
  weight: int,
  bmi: text,
  exerciseWay: text,
  exerciseStrength: text,
  exerciseFrequency: text,
  exerciseTime: text,
  sleepTime: text,
  sleepState: text,
  dietHabit: text,
  diagnoses: list(HealthIllnessNamesEntity),
  disease: HealthIllnessHistoryNamesEntity,
}) {}

export class HealthArchivesEntity extends record({
  patientId: int,
  patientName: text,
  age: int,
  sex: int,
  phone: text,
  address: text,
  labelList: list(text),
  diseases: list(HealthArchivesOwnIllnessNamesEntity),
  healthDocObj: HealthDocObjEntity,
}) {}
export class HealthArchivesModel extends answer(HealthArchivesEntity) {}

/** A label that can be given to patients. */
export class HealthArchivesDataEntity extends record({ id: int, labelName: text }) {}
export class HealthArchivesLabelsModel extends answer(list(HealthArchivesDataEntity)) {}
