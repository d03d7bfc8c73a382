import { apiClient } from '@/api_repository';
import type { MedicineSuggestContentModel } from '@/api_repository/models';
import { outcomeOf } from '@/core/ask';
import { nav } from '@/core/navigation';

/** Shows the web page of a prescription as it stands now. Nothing happens when the server can't be asked. */
export async function openPrescription(rpId: number | undefined, addressOf: (prescription?: MedicineSuggestContentModel) => string): Promise<void> {
  const outcome = await outcomeOf(() => apiClient.getPrescriptionOrder(rpId ?? 0));
  const isExpired = outcome.kind === 'refused' && outcome.silent;
  if (!('answer' in outcome) || isExpired) return;
  await nav.push('/page_web_view', { title: '处方详情', url: addressOf(outcome.answer.data) });
}
