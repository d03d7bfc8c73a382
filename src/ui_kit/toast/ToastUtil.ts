import { overlay } from '@/core/overlay';

/** A short word to the doctor that goes away by itself. */
export class ToastUtil {
  static show(message: string): void {
    overlay.showToast(message);
  }

  static nativeShow(message: string): void {
    overlay.showToast(message);
  }
}
