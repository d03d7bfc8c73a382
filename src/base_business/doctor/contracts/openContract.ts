import { accountApi } from '@/api_repository';
import { askThenOpen } from '@/core/askThenOpen';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';

/** Ids of the texts that every doctor agrees to. */
export const userAgreement = 400001;
export const privacyPolicy = 400002;
export const taskRules = 400005;

/** With `textWhenEmpty` a contract without content is told in a toast. */
export function openContract(id: number, { textWhenEmpty = '' } = {}): Promise<void> {
  return askThenOpen(
    () => accountApi.contract(id),
    ({ data: { title = '', content = '' } = {} }) =>
      textWhenEmpty && !content ? overlay.showToast(textWhenEmpty) : nav.push('/pageContract', { title, content }),
    { loading: true },
  );
}
