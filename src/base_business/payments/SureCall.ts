import { complaintOf, outcomeOf, type Answer } from '@/core/ask';
import { overlay } from '@/core/overlay';

interface Deed {
  send: () => Promise<Answer>;
  /** Whether the server has done it already; nothing when that can't be known now, which has been said in a toast. */
  isDone: () => Promise<boolean | undefined>;
}

/**
 * Has something done once, also when the answer gets lost on the way: the server's own records then tell what became of
 * it. As long as they can't be read either, nothing more is sent.
 */
export class SureCall {
  #isUnsure = false;

  /** True when it is done. Why it isn't has been said in a toast. */
  run(deed: Deed): Promise<boolean> {
    return overlay.during(this.runOnce(deed), undefined, { untilClosed: true });
  }

  private async runOnce({ send, isDone }: Deed): Promise<boolean> {
    if (this.#isUnsure) {
      const done = await isDone();
      if (done !== false) return !!done;
    }
    const outcome = await outcomeOf(send);
    this.#isUnsure = outcome.kind === 'failed';
    if (outcome.kind === 'ok' || (this.#isUnsure && (await isDone()))) return true;
    overlay.showToast(complaintOf(outcome));
    return false;
  }
}
