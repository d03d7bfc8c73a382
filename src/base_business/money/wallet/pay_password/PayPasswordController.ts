import { accountApi } from '@/api_repository';
import { ask, outcomeOf } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { overlay } from '@/core/overlay';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { CountdownController } from '@/ui_kit/lists/CountdownController';
import { secretComplaints } from '../../../forms/sent_once/secretComplaints';

/** A new pay password, which an SMS to the doctor's own phone allows. */
export class PayPasswordController {
  readonly codeController = new TextEditingController();
  readonly pwdController = new TextEditingController();
  readonly countdownController = new CountdownController();
  readonly phone = ConfigGlobal.currentUser?.mobile ?? '';
  readonly #complaintOf = secretComplaints('支付密码');

  close(): void {
    this.countdownController.close();
  }

  /** The wait for the next code begins whatever the answer is. */
  async sendMessage(): Promise<void> {
    const { isRunning, seconds } = this.countdownController;
    if (isRunning && seconds < 60) return;
    this.countdownController.restart();
    await ask(() => accountApi.sendSMSUnLimit(this.phone), { loading: true });
  }

  /** True when it is changed. */
  async changePayPwd(): Promise<boolean> {
    const outcome = await outcomeOf(() => accountApi.changePayPwd(this.phone, this.codeController.text, this.pwdController.text), { loading: true });
    overlay.showToast(this.#complaintOf(outcome));
    return outcome.kind === 'ok';
  }
}
