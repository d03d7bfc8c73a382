import { accountApi } from '@/api_repository';
import { outcomeOf } from '@/core/ask';
import { openWhenCalm, type Route } from '@/core/navigation';

/** The main page asks anew, so a doctor who has signed in meanwhile isn't told twice. */
export async function offerUpdate(page: Route): Promise<void> {
  const outcome = await outcomeOf(() => accountApi.version());
  const version = outcome.kind === 'ok' ? outcome.answer.data : undefined;
  if (!version?.version) return;
  const { UserDialog } = await import('@/base_business/phone/version_update/UserDialog');
  await openWhenCalm(() => UserDialog.showUpdateVersion(() => undefined, version), page);
}
