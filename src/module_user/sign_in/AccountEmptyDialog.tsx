/*
 * Tells a user without a studio to contact his institution or call the service number, which comes
 * from the settings. Closing is left to `onClose`.
 */
import { settings } from '@/core/settings';
import './accountDialogs.css';

export function AccountEmptyDialog({ onClose }: { onClose: () => void }) {
  return (
    <section className="account-dialog">
      <p className="account-dialog-note">
        您尚未开通工作室，请联系所属机构或致电
        <span className="account-dialog-phone">{settings.servicePhone.shown}</span>
      </p>
      <footer className="account-dialog-buttons">
        <button type="button" className="account-dialog-confirm" onClick={onClose}>
          知道了
        </button>
      </footer>
    </section>
  );
}
