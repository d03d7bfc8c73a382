/*
 * Shows the dialogs that greet the doctor on the home page. Those about version, certificates and
 * policy wait for one another, while the question about notifications runs on its own timer. Each
 * goes through openWhenCalm with the home route. What the doctor has agreed to or was asked before
 * is kept in the preferences, which decide whether a dialog is due.
 */
import type { VersionBody } from '@/api_repository/models';
import { privacyPolicy } from '@/base_business/doctor/contracts/openContract';
import { UIContractController } from '@/base_business/doctor/contracts/UIContractController';
import { UserDialog } from '@/base_business/phone/version_update/UserDialog';
import { NvrSharePreference } from '@/core/config';
import { logger } from '@/core/log/logger';
import { nav, openWhenCalm, type Route } from '@/core/navigation';
import { isAndroid } from '@/platform/platform';
import { push } from '@/platform/push';
import { UIWidgetDialogAgreementUpdate } from '@/ui_kit/agreements/UIWidgetDialogAgreementUpdate';
import { unavoidable } from '@/ui_kit/agreements/WidgetDialogAgreementSecond';
import { CommonDialog } from '@/ui_kit/dialogs/CommonDialog';
import { WidgetDialog } from '@/ui_kit/dialogs/WidgetDialog';

interface StartUpNews {
  version: VersionBody | undefined;
  needsSupplement: boolean;
  /** When the privacy policy last changed. */
  policyTime: number;
}

const uploaded = 1;

/** One dialog after the other: a newer app, missing certificates, a newer privacy policy. */
export async function showStartUpDialogs(news: StartUpNews, home: Route, reload: () => void): Promise<void> {
  const { version, needsSupplement, policyTime } = news;
  // Another time counts as new, even an earlier one; without a stored time the comparison is with
  // 0. Where 'user_agreement' is not set, nothing is asked here.
  const isNewPolicy =
    policyTime !== (NvrSharePreference.getIntCache('user_agreement_date') ?? 0) && NvrSharePreference.getBoolCache('user_agreement');
  if (version?.version) {
    // The promise settles when the update dialog calls back, which holds the next dialog until
    // then.
    await openWhenCalm(() => new Promise<void>((resolve) => UserDialog.showUpdateVersion(resolve, version)), home);
  }
  if (needsSupplement) await openWhenCalm(() => askForSupplement(reload), home);
  // This one comes last because its function returns once the dialog is open and does not wait for
  // the answer.
  if (isNewPolicy) await openWhenCalm(() => askForPolicyConsent(policyTime), home);
}

async function askForSupplement(reload: () => void): Promise<void> {
  const wantsTo = await new Promise<boolean>((resolve) =>
    WidgetDialog.showConfirmTipNormal(
      () => resolve(true),
      () => resolve(false),
    ),
  );
  // The home page reloads only when the certificate page closes with `uploaded`; leaving it in
  // another way changes nothing here.
  if (wantsTo && (await nav.push('three_certify_images')) === uploaded) reload();
}

function askForPolicyConsent(policyTime: number): void {
  nav.openDialog(
    () => (
      <UIWidgetDialogAgreementUpdate
        onPrivacy={() => new UIContractController().getData(privacyPolicy)}
        onShowAgain={() => askForPolicyConsent(policyTime)}
        onAgree={() => NvrSharePreference.setIntCache('user_agreement_date', policyTime)}
      />
    ),
    unavoidable,
  );
}

const notificationDelayMs = 1500;

/** Android sends notifications only with the doctor's consent; he is asked once. Returns how to call it off. */
export function askForNotificationsLater(home: Route): () => void {
  if (!isAndroid) return () => undefined;
  const offer = async () => {
    // The setting is read when the timer fires, so a permission granted in the meantime spares the
    // doctor the dialog.
    if (!(await push.isNotificationEnabled())) await openWhenCalm(askForNotifications, home);
  };
  const timer = setTimeout(() => void offer().catch(logger.error), notificationDelayMs);
  // Clearing the timer helps until it fires; an offer already under way goes on.
  return () => clearTimeout(timer);
}

function askForNotifications(): void {
  if (NvrSharePreference.getBoolCache('has_show_notice_dialog')) return;
  // Noted before the dialog opens, so that closing the app in front of it does not bring the
  // question back.
  NvrSharePreference.setBoolCache('has_show_notice_dialog', true);
  nav.openDialog(
    (dialog) => {
      const allow = () => {
        dialog.close();
        void push.openSettingsForNotification().catch(logger.error);
      };
      return CommonDialog.confirmDialog(allow, {
        title: '“Nuvarel”想给你发通知',
        tip: '通知可能包括提醒、声音和图标标记。这些可在“设置-消息设置”中配置。',
        leftTip: '不允许',
        rightTip: '允许',
        height: 200,
      });
    },
    { closesOnTapOutside: false },
  );
}
