import { patientApi } from '@/api_repository';
import { networkText } from '@/core/ask';
import { askThenOpen } from '@/core/askThenOpen';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';

interface Options {
  /** For a doctor who only gives advice about the patient. */
  isReadOnly?: boolean;
}

/** Shows everything about a patient of whom the caller knows no more than the id. */
export function openPatientById(patientId: number, { isReadOnly = false }: Options = {}): Promise<void> {
  return askThenOpen(
    () => patientApi.getPatient(patientId),
    ({ data }) =>
      data ? nav.push('/patientDetailPage', { patientEntity: data, type: isReadOnly ? 1 : 0 }) : overlay.showToast(networkText),
    { loading: true },
  );
}
