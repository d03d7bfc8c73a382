/*
 * Runs the reminder form against a hospital set up for the test and checks what the server ends up
 * with when the day has passed, a request fails or an answer gets lost. Each test starts from
 * writeReminder, then prepares the faults, and compares both what addRemind returns and the
 * reminders stored.
 */
import { expect, onTestFinished, test } from 'vitest';
import { PatientEntity } from '@/api_repository/models';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { HospitalRemindController } from './HospitalRemindController';

/**
 * A form that is ready to send, for two patients. The stored reminders are emptied first, so the
 * counts below are those of the test alone.
 */
async function writeReminder() {
  const hospital = await hospitalOfDoctor();
  onTestFinished(() => hospital.close());
  hospital.data.reminders.length = 0;
  const reminder = new HospitalRemindController();
  reminder.patients.reset(hospital.data.patients.of(1001).slice(0, 2).map((patient) => new PatientEntity({ ...patient, phone: '' })));
  reminder.addTime('08:00');
  reminder.remarkController.setText('9点禁食');
  return { hospital, reminder };
}

test('nobody is reminded from a day on that has passed while the reminder lay as a draft', async () => {
  const { hospital, reminder } = await writeReminder();
  // The form starts at the first millisecond of today; one less is yesterday.
  reminder.set({ startTime: reminder.startTime - 1 });
  expect([await reminder.addRemind('revisit'), overlay.toast?.text]).toEqual([false, '提醒日期已过，请重新选择']);
  expect(hospital.data.reminders).toHaveLength(0);
});

// The results of addRemind, try by try. With a lost answer the first try already succeeds, as the
// reminder is found on the server; the other faults need a second.
test.each([
  { what: 'an answer was lost', fault: { isAnswerLost: true }, ends: [true] },
  { what: 'the hospital failed', fault: { status: 500 }, ends: [false, true] },
  { what: 'it was refused', fault: { code: 1 }, ends: [false, true] },
])('patients are reminded once when $what', async ({ fault, ends }) => {
  const { hospital, reminder } = await writeReminder();
  hospital.api.answerNext('message/in-hos/add', fault);
  const seen: boolean[] = [];
  for (const _ of ends) seen.push(await reminder.addRemind('revisit'));
  expect(seen).toEqual(ends);
  expect(hospital.data.reminders).toHaveLength(1);
});

test.each([
  { what: 'replaced', isReplaced: true, enabled: [0, 1] },
  { what: 'left beside the new one', isReplaced: false, enabled: [1, 1] },
])('a reminder that has gone to the wrong patients, with its answer lost, is $what', async ({ isReplaced, enabled }) => {
  const { hospital, reminder } = await writeReminder();
  hospital.api.answerNext('message/in-hos/add', { isAnswerLost: true });
  hospital.api.answerNext('message/in-hos/list', {});
  // Of the first two requests for the list only the second fails, so the first try can't tell that
  // its reminder was stored and returns false.
  hospital.api.answerNext('message/in-hos/list', { status: 500 });
  expect(await reminder.addRemind('admission')).toBe(false);
  // One patient stays in common with the first try, so the old reminder is not taken for an
  // unrelated one and the doctor is asked.
  reminder.patients.remove(reminder.patients.entries[0]!.key);
  reminder.remarkController.setText('21点禁食');
  const saving = reminder.addRemind('admission');
  await expect.poll(() => nav.top?.isDialog).toBe(true);
  nav.top!.close(isReplaced);
  expect(await saving).toBe(true);
  expect(hospital.data.reminders.map(({ remark, enable }) => [remark, enable])).toEqual([
    ['9点禁食', enabled[0]],
    ['21点禁食', enabled[1]],
  ]);
});
