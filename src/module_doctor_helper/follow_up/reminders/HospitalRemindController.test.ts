import { expect, onTestFinished, test } from 'vitest';
import { PatientEntity } from '@/api_repository/models';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { HospitalRemindController } from './HospitalRemindController';

test.each([{ fault: { isAnswerLost: true } }, { fault: { status: 500 } }])('patients are reminded once, also after $fault', async ({ fault }) => {
  const hospital = await hospitalOfDoctor();
  onTestFinished(() => hospital.close());
  const before = hospital.data.reminders.length;
  const reminder = new HospitalRemindController();
  reminder.patients.reset(hospital.data.patients.of(1001).slice(0, 2).map((patient) => new PatientEntity({ ...patient, phone: '' })));
  reminder.addTime('08:00');
  reminder.remarkController.setText('带上身份证');
  hospital.api.answerNext('message/in-hos/add', fault);
  expect([await reminder.addRemind('revisit'), await reminder.addRemind('revisit')]).toEqual([false, true]);
  expect(hospital.data.reminders).toHaveLength(before + 1);
});
