import { accountApi, UserManagerRepository } from '@/api_repository';
import { forgetDrafts } from '@/base_business/forms/drafts/Draft';
import { OpenDeeds } from '@/base_business/forms/sent_once/OpenDeeds';
import { ask, complaintOf, outcomeOf } from '@/core/ask';
import { ConfigGlobal, session } from '@/core/config';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';

/** Signs the doctor out once the server has; nothing that he wrote in any of his accounts stays behind the sign-in page. */
export async function logOut(): Promise<void> {
  const accounts = await outcomeOf(() => new UserManagerRepository().changeAccountList(), { loading: true });
  if (accounts.kind === 'failed') return overlay.showToast(complaintOf(accounts));
  if (!(await ask(() => accountApi.loginOut(), { loading: true }))) return;
  const others = accounts.kind === 'ok' ? (accounts.answer.data ?? []) : [];
  for (const id of new Set([ConfigGlobal.currentUser?.id, ...others.map((account) => account.id)])) {
    forgetDrafts(id);
    new OpenDeeds(id).forgetTexts();
  }
  session.end();
  nav.reset('/login');
}
