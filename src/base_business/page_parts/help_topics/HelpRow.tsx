/*
 * Draws a tappable help row with an arrow at its end, and a ready-made one for the customer
 * service.
 */
import { settings } from '@/core/settings';
import { WidgetImage } from '@/ui_kit';
import { showHelpPhone } from '../help_phone/HelpPhoneDialog';
import './help-topics.css';

interface Props {
  icon?: string;
  label: string;
  value?: string;
  onTap: () => void;
}

/** A way to get help. */
export function HelpRow({ icon, label, value, onTap }: Props) {
  return (
    <button type="button" className="help-row" onClick={onTap}>
      {icon && WidgetImage.asset(icon)}
      {label}
      <span>{value}</span>
      {WidgetImage.asset('images/common_to_right.png')}
    </button>
  );
}

/** Calls the customer service. */
export function HelpPhoneRow({ icon }: { icon?: string }) {
  // The tap opens a dialog with the number; the call itself starts from the button there.
  return <HelpRow icon={icon} label="联系客服" value={settings.servicePhone.shown} onTap={showHelpPhone} />;
}
