import type { Answer } from '@/core/ask';
import { NumberUtil } from '@/core/utils/NumberUtil';
import { SureCall } from './SureCall';

interface Offer {
  amount: number;
  /** What there is before it is paid. */
  balance: number;
  send: () => Promise<Answer>;
}

/** Pays once, also when the answer gets lost on the way: what is left then tells whether the payment went through. */
export class Payment {
  readonly #call = new SureCall();
  /** What is left when the last payment that was sent went through. */
  #expected = '';

  /** `askLeft` says itself why it gives nothing. */
  constructor(private readonly askLeft: () => Promise<number | undefined>) {}

  /** True when it is paid. Why it isn't has been said in a toast. */
  pay({ amount, balance, send }: Offer): Promise<boolean> {
    return this.#call.run({
      send: () => {
        this.#expected = amount > 0 ? NumberUtil.subtractStr(balance, amount) : '';
        return send();
      },
      isDone: async () => {
        const left = await this.askLeft();
        return left === undefined ? undefined : left.toFixed(2) === this.#expected;
      },
    });
  }
}
