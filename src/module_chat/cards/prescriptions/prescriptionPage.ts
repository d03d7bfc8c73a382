import { prescriptionApi } from '@/api_repository';
import type { MedicineSuggestContentModel } from '@/api_repository/models';
import { askThenOpen } from '@/core/askThenOpen';
import { nav } from '@/core/navigation';

/** Shows the web page of a prescription as it stands now. */
export function openPrescription(rpId: number | undefined, addressOf: (prescription?: MedicineSuggestContentModel) => string): Promise<void> {
  return askThenOpen(
    () => prescriptionApi.getPrescriptionOrder(rpId ?? 0),
    ({ data }) => nav.push('/page_web_view', { title: '处方详情', url: addressOf(data) }),
  );
}
