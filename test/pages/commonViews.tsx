/*
 * Puts single widgets of the app on screen with values that a test chooses. The pages go through
 * nav, while the update dialog opens through its own static method. Nothing is returned, so a test
 * looks at the page itself, and at the shared count for refusals.
 */
import { VersionBody } from '../../src/api_repository/models';
import { ExpandableText } from '../../src/base_business/page_parts/expandable_text/ExpandableText';
import { UserDialog } from '../../src/base_business/phone/version_update/UserDialog';
import { nav } from '../../src/core/navigation';
import { BankCodeTextField } from '../../src/module_personal_center/wallet/bank_cards/BankCodeTextField';
import { TextEditingController } from '../../src/ui_kit/fields/TextEditingController';
import { SafeHtml } from '../../src/ui_kit/html/SafeHtml';

/** How often the doctor declined the update. */
export const declined = { times: 0 };

export function offerUpdate(resourceUrl: string, isForceUpdate: number): void {
  const version = new VersionBody({ version: '9.0.0', updateLog: '新增会诊\n修复问题', resourceUrl, isForceUpdate });
  // The count grows as long as the module stays loaded: two refusals in one page load leave it at
  // 2.
  UserDialog.showUpdateVersion(() => declined.times++, version);
}

export function openText(text: string, maxLines: number): void {
  nav.openPage(() => <ExpandableText text={text} maxLines={maxLines} style={{ width: 300, fontSize: 14 }} />);
}

export function openBankField(): void {
  const controller = new TextEditingController();
  nav.openPage(() => <BankCodeTextField hint="请填写储蓄卡卡号" controller={controller} />);
}

export function openHtml(html: string): void {
  nav.openPage(() => <SafeHtml html={html} />);
}
