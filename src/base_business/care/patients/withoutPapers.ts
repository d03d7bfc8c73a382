import { PatientEntity } from '@/api_repository/models';

/** All that a form needs of a patient: it may be kept on the phone, where his identity number has no business. */
export const withoutPapers = ({ patientAccountId, patientId, patientName, sex, age }: PatientEntity): PatientEntity =>
  new PatientEntity({ patientAccountId, patientId, patientName, sex, age });
