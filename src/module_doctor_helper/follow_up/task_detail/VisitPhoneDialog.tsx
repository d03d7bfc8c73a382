/*
 * Shows the patient's number to be checked before it is dialled, exactly as it was handed in.
 */
import { dial } from '@/base_business/page_parts/help_phone/dial';
import { useRoute } from '@/core/navigation';
import { CommonButton } from '@/ui_kit';
import './task-detail.css';

/** Stays open while the doctor calls. */
export function VisitPhoneDialog({ phone }: { phone: string }) {
  // The route of this dialog itself, so that cancelling closes the dialog and not the page
  // beneath.
  const dialog = useRoute();
  // Of the two buttons only cancel closes; after dialling, the number can be tapped again.
  return (
    <section className="visit-dialog">
      <h2>请确认患者手机号码</h2>
      <p className="visit-dialog-phone">{phone}</p>
      <footer>
        {CommonButton.borderButton(() => dialog.close(), '取消', { color: 'var(--outline)', height: 40, textColor: 'var(--text)' })}
        {CommonButton.singleConfirmButton(() => dial(phone), { height: 40, text: '拨打电话' })}
      </footer>
    </section>
  );
}
