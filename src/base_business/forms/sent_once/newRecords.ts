import { networkText, outcomeOf } from '@/core/ask';
import { overlay } from '@/core/overlay';
import type { OpenDeed } from './OpenDeeds';

/** Which of the server's records an earlier try has made; nothing when they can't be read, which the doctor has been told. */
export async function newRecords<C, I>(
  { content, known }: OpenDeed<C, I>,
  find: (content: C) => Promise<I[]>,
  complaint = '暂时无法确认提交结果，请稍后重试',
): Promise<I[] | undefined> {
  return (await lookUp(() => find(content), complaint))?.filter((id) => !known.includes(id));
}

/** What the server holds; nothing when it can't be read, which the doctor has been told. */
export async function lookUp<I>(find: () => Promise<I[]>, complaint = networkText): Promise<I[] | undefined> {
  const outcome = await outcomeOf(async () => ({ code: 0, ids: await find() }), { loading: true });
  if (outcome.kind === 'ok') return outcome.answer.ids;
  if (outcome.kind !== 'taken') overlay.showToast(complaint);
  return undefined;
}
