import { ask, complaintOf, outcomeOf, type Answer } from '@/core/ask';
import { HttpFailure } from '@/core/http/HttpClient';
import { overlay } from '@/core/overlay';
import { stringifyJson } from '@/core/records';
import { agrees } from '@/ui_kit/dialogs/askFirst';
import { WidgetDialog } from '@/ui_kit/dialogs/WidgetDialog';
import { OpenDeeds, type OpenDeed, type RecordId } from './OpenDeeds';

interface Deed<C, A extends Answer, I extends RecordId> {
  /** The deed with its subject, such as "reminder of visit 17". */
  name: string;
  /** All that it says, as plain JSON and without secrets: it stays on the phone until the server has answered. */
  content: C;
  send: () => Promise<A>;
  /**
   * The ids of all the server's records that say just this; fails when they can't be read. Where the server keeps nothing to
   * look it up by, the doctor is asked before anything is sent again.
   */
  find?: (content: C) => Promise<I[]>;
  /** Where there can be only one, which stands as it is: what a doctor is told who has changed it since. */
  finalText?: string;
  /** Makes the record of an earlier try say what the deed says now. It must bear repetition. */
  amend?: (id: NoInfer<I>) => Promise<Answer>;
  /** Where a record can't be changed: ends that of an earlier try before the new one is sent. It must bear repetition. */
  takeBack?: (id: NoInfer<I>) => Promise<Answer>;
}

/** The server has it: by this answer, or as the record that an earlier try has made. */
interface Sent<A extends Answer, I> {
  answer?: A;
  id?: I;
}

/**
 * Sends what must not arrive twice: money, medicine, messages to patients, new records. What is about to leave is written on
 * the phone first, so that the next try can find out what became of it, also after a restart. Gives nothing when the server
 * doesn't have it; why has been said.
 *
 *     const sent = await sendOnce({
 *       name: 'withdrawal from the wallet',
 *       content: { bankId, money },
 *       send: () => walletApi.withdraw(bankId, money, payPwd),
 *       find: ({ money }) => withdrawalsOf(money),
 *     });
 */
export async function sendOnce<C, A extends Answer, I extends RecordId = number>(deed: Deed<C, A, I>): Promise<Sent<A, I> | undefined> {
  const { name, content, send, find } = deed;
  const deeds = new OpenDeeds();
  const open = deeds.read<C, I>(name);
  const earlier = open && (await settle(deeds, open, deed));
  if (earlier) return earlier === 'stop' ? undefined : earlier;

  const known = find ? await lookUp(() => find(content)) : [];
  if (!known) return undefined;
  await overlay.during(deeds.write(name, { content, known }));
  const outcome = await outcomeOf(send, { loading: true });
  const isOpen = outcome.kind === 'failed' ? !isOffline(outcome.error) : outcome.kind === 'taken' && !outcome.code;
  // Often only the answer got lost, and the server can still be asked.
  const [id] = (outcome.kind === 'failed' && isOpen && find && (await newRecords({ content, known }, find))) || [];
  if (!isOpen || id !== undefined) deeds.forget(name);
  if (outcome.kind === 'ok') return { answer: outcome.answer };
  if (id !== undefined) return { id };
  overlay.showToast(complaintOf(outcome));
  return undefined;
}

const isOffline = (error: unknown) => error instanceof HttpFailure && error.kind === 'offline';

/** What becomes of an earlier try: it is this deed, it stands in its way, or (nothing given) the deed can be sent. */
async function settle<C, A extends Answer, I extends RecordId>(
  deeds: OpenDeeds,
  open: OpenDeed<C, I>,
  { name, content, find, finalText, amend, takeBack }: Deed<C, A, I>,
): Promise<Sent<A, I> | 'stop' | undefined> {
  if (!find) return (await agrees('上次提交没有收到结果，可能已经送达。仍要再次提交吗？')) ? undefined : 'stop';
  const found = open.former ? [open.former] : await newRecords(open, find);
  if (!found) return 'stop';
  const [id] = found;
  if (id === undefined) return undefined;
  if (!open.former && stringifyJson(open.content) === stringifyJson(content)) {
    deeds.forget(name);
    return { id };
  }
  if (finalText) {
    overlay.showToast(finalText);
    return 'stop';
  }
  if (!amend && !takeBack) return (await agrees('上次提交的内容已经送达。仍要另外提交现在的内容吗？')) ? undefined : 'stop';
  // What he sends now may be the same thing corrected, or another one.
  const isReplacing = await agrees('上次提交的内容已经送达。要用现在的内容替换吗？', { buttons: ['另外提交', '替换'] });
  if (isReplacing === undefined) return 'stop';
  if (!isReplacing) return undefined;
  if (amend) {
    await deeds.write(name, { ...open, former: id });
    const outcome = await outcomeOf(() => amend(id), { loading: true });
    overlay.showToast(complaintOf(outcome));
    if (outcome.kind === 'ok') deeds.forget(name);
    // A record that is gone by now must not stand in the way for ever.
    else if (outcome.kind === 'refused') await deeds.write(name, { ...open, former: undefined });
    return outcome.kind === 'ok' ? { id } : 'stop';
  }
  return takeBack && !(await ask(() => takeBack(id), { loading: true })) ? 'stop' : undefined;
}

/** For a page that opens where money is spent: tells the doctor what became of what nobody could tell of before. */
export async function tellFormer<C, I extends RecordId>(
  { name, find }: { name: string; find: (content: C) => Promise<I[]> },
  textsOf: (content: C) => { done: string; missing: string },
): Promise<void> {
  const deeds = new OpenDeeds();
  const open = deeds.read<C, I>(name);
  const found = open && (await newRecords(open, find));
  if (!found || (open.isTold && !found.length)) return;
  const { done, missing } = textsOf(open.content);
  // What isn't there may still be on its way: the next try looks again.
  if (found.length) deeds.forget(name);
  else await deeds.write(name, { ...open, isTold: true });
  WidgetDialog.showOKAlert(({ close }) => close(), found.length ? done : missing, '提示');
}

async function newRecords<C, I>({ content, known }: OpenDeed<C, I>, find: (content: C) => Promise<I[]>): Promise<I[] | undefined> {
  return (await lookUp(() => find(content)))?.filter((id) => !known.includes(id));
}

async function lookUp<I>(find: () => Promise<I[]>): Promise<I[] | undefined> {
  const outcome = await outcomeOf(async () => ({ code: 0, ids: await find() }), { loading: true });
  if (outcome.kind === 'ok') return outcome.answer.ids;
  if (outcome.kind !== 'taken') overlay.showToast('暂时无法确认提交结果，请稍后重试');
  return undefined;
}
