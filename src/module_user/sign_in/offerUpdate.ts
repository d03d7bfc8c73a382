import { homeApi } from '@/api_repository';
import { UserDialog } from '@/base_business/version_update/UserDialog';
import { outcomeOf } from '@/core/ask';
import { openWhenCalm, type Route } from '@/core/navigation';

/** The main page asks anew, so a doctor who has signed in meanwhile isn't told twice. */
export async function offerUpdate(page: Route): Promise<void> {
  const outcome = await outcomeOf(() => homeApi.version());
  const version = outcome.kind === 'ok' ? outcome.answer.data : undefined;
  if (version?.version) await openWhenCalm(() => UserDialog.showUpdateVersion(() => undefined, version), page);
}
