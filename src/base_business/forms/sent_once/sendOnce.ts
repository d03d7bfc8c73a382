import { ask, complaintOf, outcomeOf, type Answer, type Outcome } from '@/core/ask';
import { HttpFailure } from '@/core/http/HttpClient';
import { overlay } from '@/core/overlay';
import { stringifyJson } from '@/core/records';
import { agrees } from '@/ui_kit/dialogs/askFirst';
import { lookUp, newRecords } from './newRecords';
import { OpenDeeds, type OpenDeed, type RecordId } from './OpenDeeds';

interface Deed<C, A extends Answer, I extends RecordId> {
  /** The deed with its subject, such as "reminder of visit 17"; that of the form's draft, where what follows a cleared form is something else. */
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
  /** What has become of an earlier try, where its success alone would promise too much. */
  formerText?: string;
  /** By what the doctor knows an earlier try again: its title, or its patient. */
  title?: (former: C) => string;
  /** An earlier try that said this was no slip of this one but something else, such as a reminder for another patient. */
  isOther?: (former: C) => boolean;
  /** Makes the record of an earlier try say what the deed says now. It must bear repetition. */
  amend?: (id: NoInfer<I>) => Promise<Answer>;
  /** Where a record can't be changed: ends that of an earlier try before the new one is sent. It must bear repetition. */
  takeBack?: (id: NoInfer<I>) => Promise<Answer>;
  /** Money, mere ids, or a form whose draft stays too: the phone knows of it even after the doctor has signed out. */
  outlivesSignOut?: boolean;
}

/** The server has it: by this answer, or as the record that an earlier try has made. */
interface Sent<A extends Answer, I> {
  answer?: A;
  id?: I;
}

/** What becomes of the deed after an earlier try: it is done already, or the doctor leaves it, or it can go out, perhaps for one that is gone. */
type Verdict<A extends Answer, I> = Sent<A, I> | 'stop' | 'send' | 'send instead';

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
 *       outlivesSignOut: true,
 *     });
 */
export async function sendOnce<C, A extends Answer, I extends RecordId = number>(deed: Deed<C, A, I>): Promise<Sent<A, I> | undefined> {
  const deeds = new OpenDeeds();
  const over: string[] = [];
  let isTakenBack = false;
  for (const [name, former] of deeds.triesOf<C, I>(deed.name)) {
    const isSame = stringifyJson(former.content) === stringifyJson(deed.content);
    if (!isSame && !deed.finalText && (former.isGivenUp || deed.isOther?.(former.content))) continue;
    // He has taken it up again.
    if (former.isGivenUp) await deeds.write(name, { ...former, isGivenUp: undefined });
    // Where nothing can be looked up, he has answered for all of them with the first.
    const verdict = !deed.find && over.length ? 'send' : await lookBack(deeds, former, { ...deed, name }, isSame);
    if (verdict === 'stop') return undefined;
    over.push(name);
    isTakenBack ||= verdict === 'send instead';
    if (typeof verdict === 'string') continue;
    for (const one of over) deeds.forget(one);
    return verdict;
  }
  const sent = await sendNow(deeds, { ...deed, name: deeds.newTryOf(deed.name) }, over);
  // He could leave it at that, and his patient would have neither.
  if (!sent && isTakenBack) overlay.showToast('上次提交的内容已撤回，请重新提交现在的内容');
  return sent;
}

/** Takes the place of the tries that are over. */
async function sendNow<C, A extends Answer, I extends RecordId>(deeds: OpenDeeds, deed: Deed<C, A, I>, over: string[]): Promise<Sent<A, I> | undefined> {
  const { name, content, send, find, outlivesSignOut } = deed;
  const known = find ? await lookUp(() => find(content)) : [];
  if (!known) return undefined;
  await overlay.during(deeds.write(name, { content, known, outlivesSignOut }));
  for (const one of over) deeds.forget(one);
  const outcome = await outcomeOf(send, { loading: true });
  if (isCertain(outcome)) deeds.forget(name);
  else if (outcome.kind === 'failed' && find) {
    // Often only the answer got lost, and the server can still be asked. When it can't, one complaint is enough.
    const [id] = (await newRecords({ content, known }, find, '')) ?? [];
    if (id !== undefined) {
      deeds.forget(name);
      return { id };
    }
  }
  if (outcome.kind === 'ok') return { answer: outcome.answer };
  overlay.showToast(complaintOf(outcome));
  return undefined;
}

/** Whether it is known what the server has made of it. */
function isCertain(outcome: Outcome<Answer>): boolean {
  if (outcome.kind === 'failed') return outcome.error instanceof HttpFailure && outcome.error.kind === 'offline';
  return outcome.kind !== 'taken' || !!outcome.code;
}

async function lookBack<C, A extends Answer, I extends RecordId>(
  deeds: OpenDeeds,
  open: OpenDeed<C, I>,
  deed: Deed<C, A, I>,
  isSame: boolean,
): Promise<Verdict<A, I>> {
  const { find } = deed;
  if (!find) return (await agrees('上次提交没有收到结果，可能已经成功。仍要再次提交吗？')) ? 'send' : 'stop';
  const found = open.former ? [open.former] : await newRecords(open, find);
  if (!found) return 'stop';
  const [id] = found;
  if (id === undefined) return 'send';
  return open.former || !isSame ? correct(id, deeds, open, deed, isSame) : { id };
}

/** The server has a record of an earlier try, which says something else. */
async function correct<C, A extends Answer, I extends RecordId>(
  id: I,
  deeds: OpenDeeds,
  open: OpenDeed<C, I>,
  { name, content, finalText, formerText = '上次提交已经成功', title, amend, takeBack }: Deed<C, A, I>,
  isSame: boolean,
): Promise<Verdict<A, I>> {
  if (finalText) {
    overlay.showToast(finalText);
    return 'stop';
  }
  const desc = title?.(open.content);
  if (!amend && !takeBack) return (await agrees(`${formerText}。仍要另外提交现在的内容吗？`, { desc })) ? 'send' : 'stop';
  // What he sends now may be the same thing corrected, or another one. When the correction itself got no answer, he has said which.
  const isReplacing = isSame || (await agrees(`${formerText}。要用现在的内容替换吗？`, { desc, buttons: ['另外提交', '替换'] }));
  if (!isReplacing) return isReplacing === undefined ? 'stop' : 'send';
  if (!amend) return takeBack && (await ask(() => takeBack(id), { loading: true })) ? 'send instead' : 'stop';
  await deeds.write(name, { ...open, content, former: id });
  const outcome = await outcomeOf(() => amend(id), { loading: true });
  overlay.showToast(complaintOf(outcome));
  // A record that is gone by now must not stand in the way for ever.
  if (outcome.kind === 'refused') await deeds.write(name, { ...open, former: undefined });
  return outcome.kind === 'ok' ? { id } : 'stop';
}
