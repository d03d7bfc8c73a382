import { complaintOf, outcomeOf, type Answer } from '@/core/ask';
import { overlay } from '@/core/overlay';
import { NumberUtil } from '@/core/utils/NumberUtil';

interface Offer {
  amount: number;
  /** What there is before it is paid. */
  balance: number;
  send: () => Promise<Answer>;
}

/**
 * Pays once, also when the answer gets lost on the way: what is left then tells whether the payment went through. As long
 * as that isn't known either, nothing more is sent.
 */
export class Payment {
  /** What is left when the payment went through whose answer was lost. */
  #expected: string | undefined;

  /** `askLeft` says itself why it gives nothing. */
  constructor(private readonly askLeft: () => Promise<number | undefined>) {}

  /** True when it is paid. Why it isn't has been said in a toast. */
  pay(offer: Offer): Promise<boolean> {
    return overlay.during(this.run(offer));
  }

  private async run({ amount, balance, send }: Offer): Promise<boolean> {
    if (this.#expected !== undefined) {
      const left = await this.askLeft();
      if (left === undefined) return false;
      if (left.toFixed(2) === this.#expected) return true;
    }
    const outcome = await outcomeOf(send);
    this.#expected = outcome.kind === 'failed' && amount > 0 ? NumberUtil.subtractStr(balance, amount) : undefined;
    if (outcome.kind === 'ok' || (this.#expected && (await this.askLeft())?.toFixed(2) === this.#expected)) return true;
    overlay.showToast(complaintOf(outcome));
    return false;
  }
}
