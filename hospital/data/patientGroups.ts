import type { Patient, Patients } from './patients';

/** Patients whom a doctor keeps together under a name of his own. */
export interface PatientGroup {
  id: number;
  /** The account of the doctor. */
  doctorAccountId: number;
  groupName: string;
  patientIds: number[];
  createTime: number;
}

/** What a doctor wrote to several patients at once. */
export interface GroupMessage {
  doctorAccountId: number;
  patientIds: number[];
  html: string;
  sentAt: number;
}

const day = 24 * 60 * 60 * 1000;

export function createPatientGroups(patients: Patients): PatientGroup[] {
  const all = patients.of(1001);
  const group = (id: number, groupName: string, isMember: (patient: Patient) => boolean): PatientGroup => ({
    id,
    doctorAccountId: 1001,
    groupName,
    patientIds: all.filter(isMember).map(({ patientId }) => patientId),
    createTime: Date.now() - (400 - id) * day,
  });
  return [
    group(301, '高血压随访', ({ diseaseHistory }) => diseaseHistory.startsWith('高血压')),
    group(302, '糖尿病管理', ({ diseaseHistory }) => diseaseHistory.includes('糖尿病')),
    group(303, '支架术后', ({ diseaseHistory }) => diseaseHistory.includes('支架')),
    group(304, '待复查心电图', () => false),
  ];
}
