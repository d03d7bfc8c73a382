import { ask, type Answer } from '@/core/ask';

/** Sends what must not arrive twice. An attempt that failed may have reached the server all the same: the next one looks first. */
export class Sending {
  #mayHaveArrived = false;

  /** True once the server has it. */
  async send<A extends Answer>(send: () => Promise<Answer>, look: () => Promise<A>, isThere: (answer: A) => boolean | undefined): Promise<boolean> {
    const find = async () => {
      if (!this.#mayHaveArrived) return undefined;
      const answer = await look();
      return answer.code !== 0 || isThere(answer) ? answer : undefined;
    };
    const answer = await ask(async () => (await find()) ?? (await send()), { loading: true });
    this.#mayHaveArrived = !answer;
    return !!answer;
  }
}
