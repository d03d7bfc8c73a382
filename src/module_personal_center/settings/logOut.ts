import { accountApi } from '@/api_repository';
import { forgetDrafts } from '@/base_business/forms/drafts/Draft';
import { OpenDeeds } from '@/base_business/forms/sent_once/OpenDeeds';
import { ask } from '@/core/ask';
import { ConfigGlobal, session } from '@/core/config';
import { nav } from '@/core/navigation';
import { accountsWith, forgetSwitches } from './accounts/switchedAccounts';

/** Signs the doctor out once the server has; nothing of his stays behind the sign-in page. */
export async function logOut(): Promise<void> {
  if (!(await ask(() => accountApi.loginOut(), { loading: true }))) return;
  for (const id of accountsWith(ConfigGlobal.currentUser?.id ?? '')) {
    forgetDrafts(id);
    new OpenDeeds(id).forgetTexts();
    forgetSwitches(id);
  }
  session.end();
  nav.reset('/login');
}
