/*
 * Pins down how a Draft keeps the changes to a form and lays them over what the server has by now.
 * A test typically opens a Draft under a name, calls follow, edits the form, and then opens
 * another Draft of the same name to see what comes back. The function passed in builds the form
 * with the server's values, so a different value there plays a change made elsewhere. The
 * signed-in doctor counts as well as the name.
 */
import { beforeEach, expect, test } from 'vitest';
import { UserBaseModel } from '@/api_repository/models';
import { ConfigGlobal } from '@/core/config';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { emptyPhone, restartApp } from '../../../../test/phoneStore';
import { Draft, forgetDrafts } from './Draft';

const signIn = (id: number) => (ConfigGlobal.currentUser = new UserBaseModel({ id }));

// Drafts outlive the objects that wrote them, so each test needs an emptied phone and the same
// doctor again.
beforeEach(async () => {
  await emptyPhone();
  signIn(1001);
});

/**
 * A form of two fields, for the tests in which one field changes and the other doesn't. Draft
 * reads it through content and writes it through fill.
 */
class Profile {
  readonly name: TextEditingController;
  readonly speciality: TextEditingController;
  constructor(name: string, speciality: string) {
    this.name = new TextEditingController(name);
    this.speciality = new TextEditingController(speciality);
  }
  get content() {
    return { name: this.name.text, speciality: this.speciality.text };
  }
  fill({ name, speciality }: { name?: unknown; speciality?: unknown }) {
    this.name.setText(name as string);
    this.speciality.setText(speciality as string);
  }
}

/**
 * The text is read once at opening, so it tells what came back and doesn't follow later writes.
 * Following starts here too, and leave ends it.
 */
function open(of = 'note to patient 1', text = '') {
  const draft = new Draft(of, () => new TextEditingController(text));
  return { ...draft, text: draft.form.text, write: (words: string) => draft.form.setText(words), forget: draft.forget, leave: draft.follow() };
}

test('a draft comes back after a restart, to its doctor and its patient alone, until it is forgotten', async () => {
  const draft = open();
  draft.write('禁食');
  draft.leave();
  await restartApp();
  expect(open('note to patient 2').text).toBe('');
  // The name is the same as that of the kept draft, so only the doctor's id can keep the two
  // apart.
  signIn(1002);
  expect(open().text).toBe('');
  signIn(1001);
  const again = open();
  expect(again.text).toBe('禁食');
  again.forget();
  expect(open().text).toBe('');
});

test('text that is taken back leaves no draft', () => {
  const draft = open('comment', 'as it was');
  draft.write('changed');
  draft.write('as it was');
  // The start text differs on purpose: with "as it was" again, a kept draft would look the same as
  // none.
  expect(open('comment', 'new at the server').text).toBe('new at the server');
});

test('who goes on after the server has it keeps the whole form again with his next change', () => {
  const draft = new Draft('plan', () => new Profile('', ''));
  draft.follow();
  draft.form.fill({ name: '陈思远', speciality: '内科' });
  draft.forget();
  expect(draft.isChanged).toBe(false);
  // A new form under the same name starts empty, although the first one still shows its text.
  expect(new Draft('plan', () => new Profile('', '')).form.content).toEqual({ name: '', speciality: '' });
  draft.form.speciality.setText('心内科');
  // Only the speciality was touched after forget, yet the name must come back too, since the
  // server's values given here are still empty.
  expect(new Draft('plan', () => new Profile('', '')).form.content).toEqual({ name: '陈思远', speciality: '心内科' });
});

test('only what the doctor has changed comes back over what the server has by now', () => {
  const draft = new Draft('profile', () => new Profile('陈医生', '内科'));
  draft.follow();
  draft.form.speciality.setText('心内科');
  // The name was changed only at the server and the speciality only here, so each side's change
  // survives and nothing is left to choose.
  const { form, isChanged } = new Draft('profile', () => new Profile('陈主任', '内科'));
  expect([form.content, isChanged]).toEqual([{ name: '陈主任', speciality: '心内科' }, true]);
});

test.each(['theirs', 'own'] as const)('what was changed here and at the server is for the doctor to choose: %s', (choice) => {
  const first = new Draft('profile', () => new Profile('陈医生', '内科'));
  first.follow();
  first.form.fill({ name: '陈思远', speciality: '心内科' });
  const open = () => new Draft('profile', () => new Profile('陈医生', '老年科'));
  // The speciality began as 内科 and became 心内科 here and 老年科 at the server, so it is contested. The
  // name was changed only here and isn't listed.
  expect(open().contested).toEqual([{ key: 'speciality', theirs: '老年科', own: '心内科' }]);
  const again = open();
  // The choice is made on a followed draft, and the opening below must find it settled although
  // the server's value is still 老年科.
  again.follow();
  if (choice === 'own') again.chooseOwn();
  else again.chooseTheirs();
  const { form, contested } = open();
  expect([form.content, contested]).toEqual([{ name: '陈思远', speciality: choice === 'own' ? '心内科' : '老年科' }, []]);
});

test('who never heard that the server has his text is asked about it only if somebody else has rewritten it', () => {
  const open = (speciality: string) => new Draft('profile', () => new Profile('陈医生', speciality));
  const draft = open('内科');
  draft.follow();
  draft.form.speciality.setText('心内科');
  expect(open('老年科').contested).toHaveLength(1);
  // The blank in front makes no difference: the server's text counts as his own.
  expect(open(' 心内科').contested).toEqual([]);
  // The server has been seen with his text by now, so even 老年科, which was contested above, brings
  // nothing back.
  expect([open('心内科').isRestored, open('老年科').isRestored]).toEqual([false, false]);
});

test('what was ticked and unticked again is no change', () => {
  const draft = new Draft('group', () => ({ content: { first: true, second: true }, fill: () => undefined }));
  // The values are the same and only the order of the keys differs, so a comparison of plain JSON
  // text would report a change.
  Object.assign(draft.form, { content: { second: true, first: true } });
  expect(draft.isChanged).toBe(false);
});

test('the pages of a form end with it, and all drafts with a deliberate sign-out but those that are to stay', () => {
  const form = open('prescription 1');
  open('prescription 1/line 2').write('每日一次');
  // This name begins with "prescription 1" but not with "prescription 1/", so it must survive when
  // that form is forgotten.
  open('prescription 11/line 2').write('每日两次');
  form.forget();
  expect([open('prescription 1/line 2').text, open('prescription 11/line 2').text]).toEqual(['', '每日两次']);

  // The third argument marks the draft that is to outlast forgetDrafts; the one for prescription
  // 11 was opened without it and goes.
  const kept = new Draft('certification', () => new TextEditingController(), 'cache_user_info');
  kept.follow();
  kept.form.setText('陈医生');
  forgetDrafts(1001);
  expect(open('prescription 11/line 2').text).toBe('');
  expect(new Draft('certification', () => new TextEditingController(), 'cache_user_info').form.text).toBe('陈医生');
});
