import { int, list, mapOf, optional, record, required, text } from '@/core/records';
import { answer } from './envelopes';

const noNumber = { newDefault: () => 0 };
const noText = { newDefault: () => '' };

/** A patient; the app also makes some from smaller records, which have little more than the name. */
export class PatientEntity extends record({
  patientAccountId: optional(int, noNumber),
  patientId: optional(int, noNumber),
  patientName: required(text),
  idCardType: required(int, noNumber),
  idCardNum: optional(text, noText),
  /** 1 male, 2 female, 3 and -1 unknown, 4 other. */
  sex: required(int, noNumber),
  phone: required(text, noText),
  age: optional(int, noNumber),
  /** The open consultation; 0: none. */
  serviceOrderId: optional(int, noNumber),
  diseaseHistory: optional(text, noText),
  roomId: optional(int, noNumber),
  address: optional(text, noText),
}) {}

/** How a request names a patient. */
export class PatientIDsModel extends record({ patientId: required(int), patientAccountId: required(int) }) {}

export class PatientGroupModel extends record({
  id: required(int),
  groupName: required(text),
  count: required(int),
  createTime: required(int),
}) {}
export class PatientDivideContentParent extends record({
  id: required(int),
  groupName: required(text),
  count: required(int),
  patientMaps: mapOf(list(PatientEntity)),
  createTime: required(int),
}) {}
export class PatientQueryListModel extends record({ total: int, data: list(PatientEntity) }) {}

export class PatientSingleModel extends answer(PatientEntity) {}
export class PatientModel extends answer(mapOf(list(PatientEntity))) {}
export class PatientQueryModel extends answer(PatientQueryListModel) {}
export class PatientGroupListModel extends answer(list(PatientGroupModel)) {}
export class PatientDivideModel extends answer(PatientDivideContentParent) {}
