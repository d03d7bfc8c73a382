/*
 * Connects the agreement checkbox and its two links to the app's contracts. The tick is passed
 * straight to the caller and not kept here; each link requests its own text.
 */
import { privacyPolicy, userAgreement } from '@/base_business/doctor/contracts/openContract';
import { UIContractController } from '@/base_business/doctor/contracts/UIContractController';
import { UiAgreementRichView } from '@/ui_kit/agreements/UiAgreementRichView';

/** The consent without which nobody signs in; its links open the texts. */
export function AgreementRichView({ onChecked }: { onChecked: (isChecked: boolean) => void }) {
  const contracts = new UIContractController();
  return (
    <UiAgreementRichView
      onChecked={onChecked}
      onUserAgreement={() => contracts.getData(userAgreement)}
      onPrivacy={() => contracts.getData(privacyPolicy)}
    />
  );
}
