import { expect, onTestFinished, test } from 'vitest';
import { PatientEntity } from '@/api_repository/models';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { HospitalRemindController } from './HospitalRemindController';

const lost = { isAnswerLost: true };

test.each([
  { what: 'an answer was lost', faults: [lost], ends: [true] },
  { what: 'the hospital failed', faults: [{ status: 500 }], ends: [false, true] },
  { what: 'it was refused', faults: [{ code: 1 }], ends: [false, true] },
])('patients are reminded once when $what', async ({ faults, ends }) => {
  const hospital = await hospitalOfDoctor();
  onTestFinished(() => hospital.close());
  const before = hospital.data.reminders.length;
  const reminder = new HospitalRemindController();
  reminder.patients.reset(hospital.data.patients.of(1001).slice(0, 2).map((patient) => new PatientEntity({ ...patient, phone: '' })));
  reminder.addTime('08:00');
  reminder.remarkController.setText('带上身份证');
  for (const fault of faults) hospital.api.answerNext('message/in-hos/add', fault);
  const seen: boolean[] = [];
  for (const _ of ends) seen.push(await reminder.addRemind('revisit'));
  expect(seen).toEqual(ends);
  expect(hospital.data.reminders).toHaveLength(before + 1);
});
