/*
 * Opens the agreement dialog unless consent is already stored on the device, and stores it once it
 * is given.
 */
import { NvrSharePreference } from '@/core/config';
import { nav } from '@/core/navigation';
import { WidgetDialogAgreementApp } from '@/ui_kit/agreements/WidgetDialogAgreementApp';
import { unavoidable } from '@/ui_kit/agreements/WidgetDialogAgreementSecond';
import { privacyPolicy, userAgreement } from './openContract';
import { UIContractController } from './UIContractController';

/** Asks a new visitor for the first page that he comes to; he goes on only by agreeing. */
export function askForAgreement({ onAgree }: { onAgree?: () => void } = {}): void {
  // `onAgree` isn't called here, so a caller can't rely on it for a visitor who agreed earlier.
  if (NvrSharePreference.getBoolCache('user_agreement')) return;
  nav.openDialog(
    () => (
      <WidgetDialogAgreementApp
        onPrivacy={() => new UIContractController().getData(privacyPolicy)}
        onUserAgreement={() => new UIContractController().getData(userAgreement)}
        onShowAgain={() => askForAgreement({ onAgree })}
        onAgree={() => {
          // Stored before `onAgree` runs, so that whatever it opens finds the consent and doesn't
          // ask again.
          NvrSharePreference.setBoolCache('user_agreement', true);
          onAgree?.();
        }}
      />
    ),
    unavoidable,
  );
}
