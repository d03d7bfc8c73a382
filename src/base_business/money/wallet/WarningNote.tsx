import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import './wallet.css';

/** What the doctor has to know about his money, above a form. */
export const WarningNote = ({ text }: { text: string }) => (
  <p className="wallet-warning">
    {WidgetImage.asset('images/page_me_warning.png')}
    {text}
  </p>
);
