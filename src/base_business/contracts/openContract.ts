/*
 * Fetches one of the legal texts by its id and shows it on the contract page.
 */
import { accountApi } from '@/api_repository';
import { ask } from '@/core/ask';
import { nav } from '@/core/navigation';

/** Ids of the texts that every doctor agrees to. */
export const userAgreement = 400001;
export const privacyPolicy = 400002;

export async function openContract(id: number): Promise<void> {
  // Without an answer the doctor stays where he is; an answer without data still opens the page,
  // with empty texts.
  const answer = await ask(() => accountApi.contract(id), { loading: true });
  if (!answer) return;
  void nav.push('/pageContract', { title: answer.data?.title ?? '', content: answer.data?.content ?? '' });
}
