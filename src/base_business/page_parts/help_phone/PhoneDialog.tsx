/*
 * Shows a phone number in a dialog with one button that closes it and one that hands the number to
 * the dialler. The text on display and the number called can differ: `dialled` falls back to
 * `number` when it is left out.
 */
import { nav, useRoute } from '@/core/navigation';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { dial } from './dial';
import './PhoneDialog.css';

interface Props {
  number: string;
  /** Where the number is shown in another form. */
  dialled?: string;
  title?: string;
  hint?: string;
}

/** A number to call; stays open while the doctor does. */
export function PhoneDialog({ number, dialled = number, title, hint }: Props) {
  const route = useRoute();
  return (
    <section className="phone-dialog">
      {title && <h2>{title}</h2>}
      <p className="phone-dialog-number">
        {WidgetImage.asset('images/page_me_phone.png')}
        {number}
      </p>
      {hint && <p className="phone-dialog-hint">{hint}</p>}
      <footer>
        <button type="button" onClick={() => route.close()}>
          取消
        </button>
        <button type="button" className="phone-dialog-call" onClick={() => dial(dialled)}>
          拨打电话
        </button>
      </footer>
    </section>
  );
}

/**
 * Passes no title, hint or separate dialled form, so the text shown is also what gets called.
 */
export function showPhone(number: string): void {
  nav.openDialog(() => <PhoneDialog number={number} />);
}
