import type { DoctorAgreementStatusBodyModel } from '@/api_repository/models';
import { BackRule, isSigning, toNativeSignWebView } from '@/base_business/web/signing/signing';
import { isCalm, nav, openWhenCalm } from '@/core/navigation';
import { overlay } from '@/core/overlay';

const title = '互联网医院聘用协议';

/** The tenant has an employment agreement, and the doctor hasn't signed it. */
export const mustSign = ({ agreementStatus, tenantAgreementStatus }: DoctorAgreementStatusBodyModel): boolean =>
  agreementStatus !== 2 && tenantAgreementStatus === 'OPEN';

let isWaiting = false;

/**
 * Lets the doctor sign the employment agreement, as soon as he has nothing else on hand. `check` asks the server for the
 * agreement: after a wait, as its address may be stale by then, and when the face check has ended.
 */
export function askForSignature(shortUrl: string | undefined, check: () => void): void {
  if (isSigning()) return;
  if (isCalm(nav.lowest)) {
    toNativeSignWebView(title, shortUrl ?? '', { canJustGoBack: BackRule.stays, nvrCallbackInt: check });
    return;
  }
  // What he has just tried there is refused until he signs. Polls are refused too, without a tap; older phones don't tell.
  const activation = navigator.userActivation as UserActivation | undefined;
  if (nav.topPage !== nav.lowest && activation?.isActive !== false) overlay.showToast('请返回首页签署聘用协议');
  if (isWaiting) return;
  isWaiting = true;
  void openWhenCalm(check).finally(() => (isWaiting = false));
}
