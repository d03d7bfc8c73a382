/*
 * Shows the service number in a dialog and offers to call it. showHelpPhone opens the component as
 * a dialog, and its cancel button closes the route that useRoute gives it there. The settings hold
 * the number in two forms: one is for reading, the other goes to dial.
 */
import { nav, useRoute } from '@/core/navigation';
import { settings } from '@/core/settings';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { dial } from './dial';
import './HelpPhoneDialog.css';

/** The number of the customer service, and the way to call it. */
export function HelpPhoneDialog() {
  const route = useRoute();
  return (
    <section className="help-phone">
      <h2>联系客服</h2>
      <p className="help-phone-number">
        {WidgetImage.asset('images/page_me_phone.png')}
        {settings.servicePhone.shown}
      </p>
      <p className="help-phone-hours">工作时间周一至周五9：00-18：00</p>
      <footer>
        <button type="button" className="help-phone-cancel" onClick={() => route.close()}>
          取消
        </button>
        <button type="button" className="help-phone-call" onClick={() => dial(settings.servicePhone.dialled)}>
          拨打电话
        </button>
      </footer>
    </section>
  );
}

export function showHelpPhone(): void {
  nav.openDialog(() => <HelpPhoneDialog />);
}
