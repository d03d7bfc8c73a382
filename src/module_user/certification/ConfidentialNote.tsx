import { WidgetImage } from '@/ui_kit';
import './ConfidentialNote.css';

/** Heads a card that asks for identity papers. */
export function ConfidentialNote() {
  return (
    <p className="confidential-note">
      {WidgetImage.asset('images/page_certify_warning.png')}
      以下信息仅供认证使用，我们将严格保密
    </p>
  );
}
