import { accountApi } from '@/api_repository';
import { ask } from '@/core/ask';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';

/** Ids of the texts that every doctor agrees to. */
export const userAgreement = 400001;
export const privacyPolicy = 400002;
export const taskRules = 400005;

/** With `textWhenEmpty` a contract without content is told in a toast. */
export async function openContract(id: number, { textWhenEmpty = '' } = {}): Promise<void> {
  const answer = await ask(() => accountApi.contract(id), { loading: true });
  if (!answer) return;
  if (textWhenEmpty && !answer.data?.content) {
    overlay.showToast(textWhenEmpty);
    return;
  }
  void nav.push('/pageContract', { title: answer.data?.title ?? '', content: answer.data?.content ?? '' });
}
