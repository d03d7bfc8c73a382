import type { PatientEntity } from '@/api_repository/models';
import { agrees } from '@/ui_kit/dialogs/askFirst';

interface FormAboutPatient {
  readonly patient: Pick<PatientEntity, 'patientId' | 'patientName'> | undefined;
  /** It says more of the patient than who he is. */
  readonly isAboutPatient: boolean;
}

/** What was written for one patient goes along to the next only when the doctor says so. False when he stays with the former. */
export async function turnTo(next: PatientEntity, { patient: former, isAboutPatient }: FormAboutPatient, clear: () => void): Promise<boolean> {
  if (!former || former.patientId === next.patientId || !isAboutPatient) return true;
  const question = `已填写的内容是为${former.patientName}准备的，是否也用于${next.patientName}？`;
  const isCleared = await agrees(question, { buttons: ['保留', '清空'] });
  if (isCleared) clear();
  return isCleared !== undefined;
}
