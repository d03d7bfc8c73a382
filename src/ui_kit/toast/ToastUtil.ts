import { overlay } from '@/core/overlay';

/** A short word to the doctor that goes away by itself. */
export class ToastUtil {
  static show(message: string): void {
    overlay.showToast(message);
  }

  /** In the grey of the phone's own toasts. */
  static nativeShow(message: string): void {
    overlay.showToast(message, { background: 'var(--text-soft)' });
  }
}
