import { complaintOf, outcomeOf, type Answer } from '@/core/ask';
import { overlay } from '@/core/overlay';

/**
 * For what only moves a state on, such as accepting an order, and so can't be done twice: when it failed, the state itself tells
 * whether it has moved all the same. True when it has; otherwise the doctor has been told why not.
 */
export async function moveOn(act: () => Promise<Answer>, hasMoved: () => Promise<boolean>): Promise<boolean> {
  const outcome = await outcomeOf(act, { loading: true });
  if (outcome.kind === 'ok') return true;
  if (outcome.kind === 'taken') return false;
  const state = await outcomeOf(async () => ({ code: 0, hasMoved: await hasMoved() }), { loading: true });
  if (state.kind === 'ok' && state.answer.hasMoved) return true;
  overlay.showToast(complaintOf(outcome));
  return false;
}
