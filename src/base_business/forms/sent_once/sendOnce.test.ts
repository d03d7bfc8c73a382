/*
 * Sends notes through `sendOnce` to a server held in memory, whose connection fails in chosen
 * ways, and checks what becomes of them. `openNotes` makes such a server with a list of its own;
 * its `send` puts one text on a given kind of line, while a timer answers the dialogs that open
 * meanwhile. What counts afterwards is the list, what the sends gave, the questions asked and the
 * toasts. Unanswered tries stay on the phone under the doctor's id, so within a test the order of
 * the sends matters.
 */
import { beforeEach, expect, test } from 'vitest';
import { UserBaseModel } from '@/api_repository/models';
import { ConfigGlobal } from '@/core/config';
import { HttpFailure } from '@/core/http/HttpClient';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { emptyPhone, restartApp } from '../../../../test/phoneStore';
import { Draft } from '../drafts/Draft';
import { OpenDeeds } from './OpenDeeds';
import { sendOnce } from './sendOnce';
import { tellFormer } from './tellFormer';

beforeEach(async () => {
  await emptyPhone();
  // `OpenDeeds` and `Draft` build their storage keys from this id when they are made, so it has to
  // stand before anything is sent.
  ConfigGlobal.currentUser = new UserBaseModel({ id: 1001 });
});

/**
 * Two of these leave a note on the server without an answer: after 'loses the answer' it can still
 * be looked up, after 'breaks after the request' the look-up fails too.
 */
type Line = 'good' | 'loses the answer' | 'loses the request' | 'breaks after the request' | 'refuses' | 'is offline';

/** A patient's notes on a server, and what the doctor says when he is asked. */
function openNotes({ isFindable = true, canAmend = false, canTakeBack = false, isFinal = false, outlivesSignOut = false, doctorSays = true } = {}) {
  // The note that is there from the start lets a case send words which an older record already
  // has.
  const notes: { id: number; text: string }[] = [{ id: 1, text: '禁食' }];
  const questions: string[] = [];
  let isReadable = true;
  // Ids are never used again: if 甲 got 2 and was taken back, 乙 gets 3.
  let lastId = 1;
  const removeNote = (id: number) => notes.splice(notes.findIndex((note) => note.id === id), 1);
  const add = (text: string) => notes.push({ id: ++lastId, text });
  const find = ({ text }: { text: string }) =>
    isReadable ? Promise.resolve(notes.filter((note) => note.text === text).map(({ id }) => id)) : Promise.reject(new Error('no network'));
  const send = async (text: string, line: Line = 'good') => {
    // A break lasts until the next send, which finds the list readable again.
    isReadable = true;
    const sending = sendOnce({
      name: 'note',
      content: { text },
      send: () => {
        if (line === 'refuses') return Promise.resolve({ code: 1, msg: '余额不足' });
        if (line === 'is offline') return Promise.reject(new HttpFailure('offline', {} as never));
        // The note is added before the answer can fail, while a refusal or an offline phone has
        // returned above and leaves the list as it was.
        if (line !== 'loses the request') add(text);
        if (line === 'breaks after the request') isReadable = false;
        return line === 'good' ? Promise.resolve({ code: 0, msg: '' }) : Promise.reject(new Error('no network'));
      },
      outlivesSignOut,
      isOther: () => text === '关于他人',
      ...(isFindable && { find }),
      ...(isFinal && { finalText: '不能再修改' }),
      ...(canAmend && {
        // The text changes before the answer is lost, so a failed amendment stands on the server
        // all the same.
        amend: (id: number) => {
          notes.find((note) => note.id === id)!.text = text;
          return line === 'good' ? Promise.resolve({ code: 0, msg: '' }) : Promise.reject(new Error('no network'));
        },
      }),
      ...(canTakeBack && {
        // This succeeds on any line, so a note can be gone although the one meant to replace it is
        // then refused.
        takeBack: (id: number) => {
          removeNote(id);
          return Promise.resolve({ code: 0, msg: '' });
        },
      }),
    });
    // `sending` isn't awaited yet: it may be waiting for a dialog, which nobody would close
    // without this timer.
    const stop = answerDialogs(questions, doctorSays);
    const sent = await sending;
    stop();
    return !!sent;
  };
  return { send, add, find, questions, texts: () => notes.map(({ text }) => text).join() };
}

function answerDialogs(questions: string[], answer: boolean): () => void {
  const timer = setInterval(() => {
    if (!nav.top?.isDialog) return;
    questions.push('asked');
    nav.top.close(answer);
  });
  return () => clearInterval(timer);
}

/**
 * Each row holds its title, the server, the sends, whether each succeeded, the final list and the
 * number of questions. In 'corrected, and amended', 甲 becomes note 2 without an answer; 乙 then
 * raises one question and takes the place of its text, which leaves 禁食,乙.
 */
const tries: [string, Parameters<typeof openNotes>[0], [text: string, line: Line][], boolean[], string, number][] = [
  ['a good line', {}, [['甲', 'good'], ['甲', 'good']], [true, true], '禁食,甲,甲', 0],
  ['only the answer lost', {}, [['甲', 'loses the answer'], ['甲', 'good']], [true, true], '禁食,甲,甲', 0],
  ['the request lost', {}, [['甲', 'loses the request'], ['甲', 'good']], [false, true], '禁食,甲', 0],
  ['nobody to ask for a while', {}, [['甲', 'breaks after the request'], ['甲', 'good']], [false, true], '禁食,甲', 0],
  ['an older record with the same words', {}, [['禁食', 'loses the request'], ['禁食', 'good']], [false, true], '禁食,禁食', 0],
  ['a refusal', {}, [['禁食', 'refuses'], ['禁食', 'good']], [false, true], '禁食,禁食', 0],
  ['corrected, and amended', { canAmend: true }, [['甲', 'breaks after the request'], ['乙', 'good']], [false, true], '禁食,乙', 1],
  ['corrected without an answer', { canAmend: true }, [['甲', 'breaks after the request'], ['乙', 'loses the answer'], ['乙', 'good']], [false, false, true], '禁食,乙', 1],
  ['another one', { canAmend: true, doctorSays: false }, [['甲', 'breaks after the request'], ['乙', 'good']], [false, true], '禁食,甲,乙', 1],
  ['corrected, and replaced', { canTakeBack: true }, [['甲', 'breaks after the request'], ['乙', 'good']], [false, true], '禁食,乙', 1],
  ['corrected, and sent beside it', {}, [['甲', 'breaks after the request'], ['乙', 'good']], [false, true], '禁食,甲,乙', 1],
  ['corrected, and left', { doctorSays: false }, [['甲', 'breaks after the request'], ['乙', 'good'], ['甲', 'good']], [false, false, true], '禁食,甲', 1],
  ['corrected, where the first stands', { isFinal: true }, [['甲', 'breaks after the request'], ['乙', 'good'], ['甲', 'good']], [false, false, true], '禁食,甲', 0],
  ['nothing to look it up by', { isFindable: false }, [['甲', 'loses the answer'], ['甲', 'good']], [false, true], '禁食,甲,甲', 1],
  ['nothing to look it up by, and left', { isFindable: false, doctorSays: false }, [['甲', 'loses the answer'], ['甲', 'good']], [false, false], '禁食,甲', 1],
  ['never left the phone', { isFindable: false }, [['甲', 'is offline'], ['甲', 'good']], [false, true], '禁食,甲', 0],
];

test.each(tries)('%s', async (_, server, sendings, ends, texts, questions) => {
  const notes = openNotes(server);
  const seen: boolean[] = [];
  for (const [text, line] of sendings) {
    seen.push(await notes.send(text, line));
    // The app may end after each try.
    await restartApp();
  }
  // Compared as one array, so that a failing row shows all three results together.
  expect([seen, notes.texts(), notes.questions.length]).toEqual([ends, texts, questions]);
});

test.each([
  ['the form was cleared', true, ['乙'], '禁食,甲,乙'],
  ['the form was cleared, and filled in as before', true, ['甲'], '禁食,甲'],
  ['it is about somebody else', false, ['关于他人', '甲'], '禁食,甲,关于他人'],
])('what comes after a lost answer replaces nothing and asks nothing when %s', async (_, isCleared, next, texts) => {
  const notes = openNotes({ canAmend: true });
  await notes.send('甲', 'breaks after the request');
  // The draft has to bear the name that is sent under: `clear` ends in `OpenDeeds.giveUp`, which
  // marks the tries whose names start with 'note: '.
  if (isCleared) new Draft('note', () => new TextEditingController()).clear();
  for (const text of next) await notes.send(text);
  expect([notes.texts(), notes.questions]).toEqual([texts, []]);
});

test('of several lost tries the newest is corrected, and the one that says the same stands', async () => {
  const notes = openNotes({ canTakeBack: true });
  await notes.send('甲', 'breaks after the request');
  new Draft('note', () => new TextEditingController()).clear();
  await notes.send('乙', 'breaks after the request');
  await notes.send('甲');
  // 甲 was note 2 and 乙 note 3; one 甲 is left and 乙 is gone, after a single question.
  expect([notes.texts(), notes.questions]).toEqual(['禁食,甲', ['asked']]);
});

test('who has replaced an earlier try by one that is refused learns that neither stands', async () => {
  const notes = openNotes({ canTakeBack: true });
  await notes.send('甲', 'breaks after the request');
  await notes.send('乙', 'refuses');
  expect([notes.texts(), overlay.toast?.text]).toEqual(['禁食', '上次提交的内容已撤回，请重新提交现在的内容']);
});

test('a result is in doubt only once something has left', async () => {
  const isUnreachable = () => Promise.reject(new Error());
  const complaint = async () => {
    await sendOnce({ name: 'note', content: {}, send: isUnreachable, find: isUnreachable });
    return overlay.toast?.text;
  };
  expect(await complaint()).toBe('网络连接不可用，请稍后重试');
  // An open try written by hand; `triesOf` finds it by the start of its name, 'note: '.
  await new OpenDeeds().write('note: 1', { content: {}, known: [] });
  expect(await complaint()).toBe('暂时无法确认提交结果，请稍后重试');
});

test('who comes back learns once what became of it, and another doctor nothing', async () => {
  const notes = openNotes();
  await notes.send('甲', 'breaks after the request');
  const told: string[] = [];
  const comeBack = async () => {
    await tellFormer({ name: 'note', find: () => Promise.resolve([2]) }, () => ({ done: 'done', missing: 'missing' }));
    if (nav.top?.isDialog) told.push('told');
    nav.top?.close();
  };
  // Open deeds are kept per doctor, so those of 1001 aren't among those of 1002.
  ConfigGlobal.currentUser = new UserBaseModel({ id: 1002 });
  await comeBack();
  expect(told).toEqual([]);
  ConfigGlobal.currentUser = new UserBaseModel({ id: 1001 });
  await comeBack();
  await comeBack();
  // Two visits, one dialog: the second has nothing left to tell.
  expect(told).toEqual(['told']);
  expect(overlay.loadings).toEqual([]);
});

// The second column also fills the second %s of the title.
test.each([
  ['money', true, '禁食,甲'],
  ['what the doctor wrote', false, '禁食,甲,甲'],
])('a deliberate sign-out before anybody knew: of %s the phone still knows: %s', async (_, outlivesSignOut, texts) => {
  const notes = openNotes({ outlivesSignOut });
  await notes.send('甲', 'breaks after the request');
  // Drops the deeds that aren't marked to outlive a sign-out. With the deed gone, 甲 is sent as
  // something new and stands there twice; with it kept, the list stays at one.
  new OpenDeeds().forgetTexts();
  await notes.send('甲');
  expect(notes.texts()).toBe(texts);
});
