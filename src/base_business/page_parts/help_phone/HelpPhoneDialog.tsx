import { nav } from '@/core/navigation';
import { settings } from '@/core/settings';
import { PhoneDialog } from './PhoneDialog';

/** The number of the customer service, and the way to call it. */
function HelpPhoneDialog() {
  const { shown, dialled } = settings.servicePhone;
  return <PhoneDialog title="联系客服" number={shown} dialled={dialled} hint="工作时间周一至周五9：00-18：00" />;
}

export function showHelpPhone(): void {
  nav.openDialog(() => <HelpPhoneDialog />);
}
