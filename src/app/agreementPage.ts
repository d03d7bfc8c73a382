import type { DoctorAgreementStatusBodyModel } from '@/api_repository/models';
import { toNativeSignWebView } from '@/base_business/signing/signing';

export { isSigning } from '@/base_business/signing/signing';

/** The tenant has an employment agreement, and the doctor hasn't signed it. */
export const mustSign = ({ agreementStatus, tenantAgreementStatus }: DoctorAgreementStatusBodyModel): boolean =>
  agreementStatus !== 2 && tenantAgreementStatus === 'OPEN';

/** The employment agreement's signing page; `onFaceChecked` hears that its face check has ended. */
export function openAgreementPage(shortUrl: string | undefined, onFaceChecked: () => void): void {
  toNativeSignWebView('互联网医院聘用协议', shortUrl ?? '', {
    canJustGoBack: 2,
    nvrCallbackInt: onFaceChecked,
  });
}
