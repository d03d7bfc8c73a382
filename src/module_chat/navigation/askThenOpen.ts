import { ask, type Answer } from '@/core/ask';
import { nav } from '@/core/navigation';

/**
 * For a link whose page needs an answer of the server. Nothing opens when the doctor has gone elsewhere by then, be it by
 * a second tap on the link.
 */
export async function askThenOpen<T extends Answer>(
  call: () => Promise<T>,
  open: (answer: T) => unknown,
  options?: { loading: boolean },
): Promise<void> {
  const from = nav.top;
  const answer = await ask(call, options);
  if (answer && nav.top === from) await open(answer);
}
