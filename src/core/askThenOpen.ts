import { ask, type Answer } from './ask';
import { nav } from './navigation';

/**
 * For a page that needs an answer of the server. Nothing opens when the doctor has gone elsewhere by then, be it by
 * a second tap.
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
