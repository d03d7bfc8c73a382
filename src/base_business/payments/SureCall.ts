import { complaintOf, outcomeOf, type Answer } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { overlay } from '@/core/overlay';

interface Deed {
  /** What tells it from others, such as the amount. */
  what: string;
  send: () => Promise<Answer>;
}

/**
 * Has something done once, also when the answer gets lost on the way: the server's own records then tell what became of
 * it. As long as they can't be read either, nothing more is sent. It outlives its page, as the doctor may leave that after
 * a failure and try again on a new one.
 */
export class SureCall {
  /** Sent without an answer. */
  #lost: { doctorId: unknown; what: string; countBefore: number } | undefined;

  /**
   * `count` gives a figure of the server's that such deeds alone raise; when it gives nothing, it has said why in a toast.
   * `lateText` is for a doctor who takes for failed what turns out to be done.
   */
  constructor(
    private readonly count: () => Promise<number | undefined>,
    private readonly lateText: string,
  ) {}

  /** True when it is done. Why it isn't has been said in a toast. */
  run(deed: Deed): Promise<boolean> {
    return overlay.during(this.runOnce(deed), undefined, { untilClosed: true });
  }

  /** For a page that opens: says so when what was lost before it has turned out to be done. */
  async settle(): Promise<void> {
    if (this.ownLost && (await overlay.during(this.isLostDone()))) overlay.showToast(this.lateText);
  }

  private async runOnce({ what, send }: Deed): Promise<boolean> {
    const lost = this.ownLost;
    if (lost) {
      const isDone = await this.isLostDone();
      if (isDone === undefined) return false;
      if (isDone && lost.what === what) return true;
      if (isDone) {
        // The doctor may have wanted this one in its place.
        overlay.showToast(this.lateText);
        return false;
      }
    }
    const countBefore = await this.count();
    if (countBefore === undefined) return false;
    const outcome = await outcomeOf(send);
    this.#lost = outcome.kind === 'failed' ? { doctorId: ConfigGlobal.currentUser?.id, what, countBefore } : undefined;
    if (outcome.kind === 'ok' || (this.#lost && (await this.isLostDone()))) return true;
    overlay.showToast(complaintOf(outcome));
    return false;
  }

  /** Another doctor may have signed in since. */
  private get ownLost() {
    return this.#lost?.doctorId === ConfigGlobal.currentUser?.id ? this.#lost : undefined;
  }

  private async isLostDone(): Promise<boolean | undefined> {
    const lost = this.#lost;
    const count = await this.count();
    if (!lost || count === undefined) return undefined;
    const isDone = count > lost.countBefore;
    if (isDone) this.#lost = undefined;
    return isDone;
  }
}
