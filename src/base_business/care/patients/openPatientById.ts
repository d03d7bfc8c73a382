import { patientApi } from '@/api_repository';
import { ask, networkText } from '@/core/ask';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';

interface Options {
  /** For a doctor who only gives advice about the patient. */
  isReadOnly?: boolean;
}

/** Shows everything about a patient of whom the caller knows no more than the id. */
export async function openPatientById(patientId: number, { isReadOnly = false }: Options = {}): Promise<void> {
  const answer = await ask(() => patientApi.getPatient(patientId), { loading: true });
  if (answer?.data) void nav.push('/patientDetailPage', { patientEntity: answer.data, type: isReadOnly ? 1 : 0 });
  else if (answer) overlay.showToast(networkText);
}
