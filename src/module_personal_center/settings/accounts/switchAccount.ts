import { accountApi } from '@/api_repository';
import type { UserBaseModel } from '@/api_repository/models';
import { explainReview } from '@/base_business/doctor/profile/explainReview';
import { isWaitingConsultant } from '@/base_business/doctor/profile/isWaitingConsultant';
import { TenantBusinessTypeCheck } from '@/base_business/doctor/tenant_check/TenantBusinessTypeCheck';
import { ask } from '@/core/ask';
import { ConfigGlobal, session } from '@/core/config';
import { nav } from '@/core/navigation';
import { ToastUtil } from '@/ui_kit';

/** Signs the doctor in at another of his hospitals; the present account stays when that fails. */
export async function switchAccount(accountId: number): Promise<void> {
  const answer = await session.request(ConfigGlobal.currentUser, () => ask(() => accountApi.submitLogin(accountId), { loading: true }));
  if (!answer) return;
  if (!answer.data?.token) {
    ToastUtil.show('切换失败，请重试');
    return;
  }
  session.begin(answer.data);
  // Whatever comes next stands on a main page of this account.
  nav.reset('/');
  leadOn(answer.data);
}

/** To what the account still needs. */
function leadOn(account: UserBaseModel): void {
  if (account.isPwd === 1) void nav.push('/password_setting', { pwdToken: account.pwdToken });
  else if ([-1, 0].includes(account.approvalStatus ?? -1)) void TenantBusinessTypeCheck.checkBusinessTypesAndPushPage();
  else if (isWaitingConsultant(account)) explainReview(account);
}
