import { Taken } from './http/HttpClient';
import { logger } from './log/logger';
import { overlay } from './overlay';

export interface Answer {
  code: number;
  msg?: string;
}

export const networkText = '网络连接不可用，请稍后重试';

/** The sign-in has expired. Who is signed in never sees it; a page without a doctor says nothing about it. */
const expiredCode = 2010;

export type Outcome<T> =
  | { kind: 'ok'; answer: T }
  /** The server says no; `silent` when the doctor needn't hear it. */
  | { kind: 'refused'; answer: T; silent: boolean }
  | { kind: 'failed'; error: unknown }
  /** Dealt with elsewhere: end quietly. `code` is the answer's, where it is known. */
  | { kind: 'taken'; code?: number };

interface Options {
  /** The text of the blocking indicator, which stays until the call ends; none for a call that the doctor needn't wait for. */
  loading?: string | boolean;
}

/** How a call ended, for pages that show it themselves; never throws. */
export async function outcomeOf<T extends Answer>(call: () => Promise<T>, { loading }: Options = {}): Promise<Outcome<T>> {
  const indicator = loading ? overlay.showLoading(loading === true ? undefined : loading, { untilClosed: true }) : undefined;
  try {
    const answer = await call();
    if (answer.code === 0) return { kind: 'ok', answer };
    return { kind: 'refused', answer, silent: answer.code === expiredCode };
  } catch (error) {
    if (error instanceof Taken) return { kind: 'taken', code: error.code };
    logger.error(error);
    return { kind: 'failed', error };
  } finally {
    indicator?.close();
  }
}

/** What there is to say about a call that brought nothing, if anything. */
export function complaintOf(outcome: Outcome<Answer>): string {
  if (outcome.kind === 'failed') return networkText;
  return outcome.kind === 'refused' && !outcome.silent ? (outcome.answer.msg ?? '') : '';
}

/**
 * The way every screen asks: a loading indicator while the doctor has to wait, then the answer of a success. Anything
 * else has been said in a toast, and there is no answer.
 *
 *     const answer = await ask(() => orderApi.getOne(id), { loading: true });
 *     if (!answer) return;
 */
export async function ask<T extends Answer>(call: () => Promise<T>, options?: Options): Promise<T | undefined> {
  const outcome = await outcomeOf(call, options);
  if (outcome.kind === 'ok') return outcome.answer;
  overlay.showToast(complaintOf(outcome));
  return undefined;
}
