import { accountApi } from '@/api_repository';
import { forgetDrafts } from '@/base_business/forms/drafts/Draft';
import { OpenDeeds } from '@/base_business/forms/sent_once/OpenDeeds';
import { ask } from '@/core/ask';
import { ConfigGlobal, session } from '@/core/config';
import { nav } from '@/core/navigation';

/** Signs the doctor out once the server has; nothing of his stays behind the sign-in page. */
export async function logOut(): Promise<void> {
  if (!(await ask(() => accountApi.loginOut(), { loading: true }))) return;
  forgetDrafts(ConfigGlobal.currentUser?.id);
  new OpenDeeds().forgetTexts();
  session.end();
  nav.reset('/login');
}
