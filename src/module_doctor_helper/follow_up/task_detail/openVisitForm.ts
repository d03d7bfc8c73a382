import { ConfigGlobal } from '@/core/config';
import { logger } from '@/core/log/logger';
import { nav } from '@/core/navigation';

/** `fill` gives the doctor the form after a visit by phone, `detail` shows what was filled in. */
type Page = 'fill' | 'detail';

const byDoctorOnPhone = '&accountType=2&visitType=1';

/** Resolves with true when the form has been handed in. */
export async function openVisitForm(page: Page, taskId = 0): Promise<boolean> {
  const accountId = ConfigGlobal.currentUser?.id ?? 0;
  const url = `${ConfigGlobal.visitFormBaseUrl}/follow/${page}?accountId=${accountId}${page === 'fill' ? byDoctorOnPhone : ''}&taskId=${taskId}`;
  logger.info(url);
  return (await nav.push('/page_visit_form_webView', { title: '随访表单', url })) === 'formBack';
}
