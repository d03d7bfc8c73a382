import { complaintOf, outcomeOf, type Answer } from '@/core/ask';
import { overlay } from '@/core/overlay';

/**
 * For what only moves a state on, such as accepting an order, and so can't be done twice: when it failed, the state itself tells
 * whether it has moved all the same. True when it is the very one that was asked for; otherwise the doctor has been told why
 * not. What he writes or decides goes through `sendOnce`, which knows an earlier word of his from this one.
 */
export async function moveOn(act: () => Promise<Answer>, isReached: () => Promise<boolean>): Promise<boolean> {
  const outcome = await outcomeOf(act, { loading: true });
  if (outcome.kind === 'ok') return true;
  if (outcome.kind === 'taken') return false;
  const state = await outcomeOf(async () => ({ code: 0, isReached: await isReached() }), { loading: true });
  if (state.kind === 'ok' && state.answer.isReached) return true;
  overlay.showToast(complaintOf(outcome));
  return false;
}
