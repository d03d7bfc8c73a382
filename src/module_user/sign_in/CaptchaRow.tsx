import { action, computed, makeObservable, observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Captcha } from '@/ui_kit/fields/Captcha';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { captchaAddress, wantsCaptcha } from './phone';

/** A captcha that shows once the server asks for it. */
export class CaptchaState {
  readonly controller = new TextEditingController();
  isVisible = false;
  imageUrl = '';
  /** Counts the pictures: the server takes one answer for each. */
  picture = 0;

  constructor() {
    makeObservable(this, {
      isVisible: observable,
      imageUrl: observable,
      picture: observable,
      answer: computed,
      belongTo: action,
      follow: action,
      renew: action,
      hide: action,
    });
  }

  /** What the doctor has read from the picture, if anything. */
  get answer(): string | null {
    return this.controller.text || null;
  }

  belongTo(phone: string): void {
    this.imageUrl = captchaAddress(phone);
  }

  /** Hears the codes with which the server refuses a message. */
  follow = (code: number): void => {
    if (!wantsCaptcha(code)) return;
    this.isVisible = true;
    this.renew();
  };

  renew(): void {
    this.picture++;
    this.controller.clear();
  }

  hide(): void {
    this.isVisible = false;
    this.controller.clear();
  }
}

export const CaptchaRow = observer(function CaptchaRow({ state }: { state: CaptchaState }) {
  return state.isVisible && <Captcha key={state.picture} imageUrl={state.imageUrl} controller={state.controller} />;
});
