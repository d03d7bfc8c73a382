import { accountApi } from '@/api_repository';
import { ask, complaintOf, outcomeOf } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { overlay } from '@/core/overlay';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { CountdownController } from '@/ui_kit/lists/CountdownController';

/** A new pay password, which an SMS to the doctor's own phone allows. */
export class PayPasswordController {
  readonly codeController = new TextEditingController();
  readonly pwdController = new TextEditingController();
  readonly countdownController = new CountdownController();
  readonly phone = ConfigGlobal.currentUser?.mobile ?? '';
  #hasNoAnswer = false;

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

  /** True when it is changed. A code counts once: after a change without an answer, a refusal may only mean that. */
  async changePayPwd(): Promise<boolean> {
    const outcome = await outcomeOf(() => accountApi.changePayPwd(this.phone, this.codeController.text, this.pwdController.text), { loading: true });
    const mayBeChanged = this.#hasNoAnswer && outcome.kind === 'refused';
    this.#hasNoAnswer ||= outcome.kind === 'failed';
    overlay.showToast(mayBeChanged ? `${complaintOf(outcome)}\n上次提交没有收到结果，支付密码可能已经修改` : complaintOf(outcome));
    return outcome.kind === 'ok';
  }
}
