import type { PatientEntity } from '@/api_repository/models';
import { nav } from '@/core/navigation';

/** Shows everything about a patient; resolves with what became of him when the doctor is back. */
export const openPatient = (patientEntity: PatientEntity): Promise<unknown> => nav.push('/patientDetailPage', { patientEntity, type: 0 });
