import { bool, int, list, record, required, text } from '@/core/records';
import { answer, page } from './envelopes';

/** An order that the patient had with the doctor. */
export class PatientServiceEntity extends record({
  /** 1 video appointment, 7 online consulting, others online inquiry. */
  orderType: required(int),
  createTime: required(int),
  diseaseDesc: required(text),
  doctorId: required(int),
  id: required(int),
  roomId: int,
}) {}
export class PatientServiceContentParent extends page(PatientServiceEntity) {}
export class PatientServiceModel extends answer(PatientServiceContentParent) {}

/** A questionnaire that the patient filled in. */
export class PatientTestItemModel extends record({
  id: required(int),
  level: required(int),
  /** 1 anxiety, others depression. */
  questionnaireId: required(int),
  result: required(text),
  detail: required(text),
  illustrate: required(text),
  createTime: int,
  totalScore: required(int),
  /** Asks for the questions and answers. */
  questionUserRefId: required(int),
}) {}
export class PatientTestContentParent extends page(PatientTestItemModel) {}
export class PatientTestModel extends answer(PatientTestContentParent) {}

export class TestOptionModel extends record({
  id: required(int),
  questionId: required(int),
  createTime: required(int),
  score: required(int),
  option: required(text),
  sorted: required(int),
  content: required(text),
  /** 1: the patient's choice. */
  selected: int,
  active: required(bool),
}) {}

export class PatientTestDetailItemModel extends record({
  id: required(int),
  content: required(text),
  createTime: required(int),
  questionnaireId: required(int),
  sorted: required(int),
  options: required(list(TestOptionModel)),
}) {}
export class PatientTestDetailContentParent extends page(PatientTestDetailItemModel) {}
export class PatientTestDetailModel extends answer(PatientTestDetailContentParent) {}
