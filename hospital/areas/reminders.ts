/*
 * Lets a doctor list, read, add and switch reminders for his patients. Lookups start from
 * remindersOf, so another doctor's reminder counts as not existing. Answers with reminders pass
 * through shown, which joins the patient ids into text and adds each patient's present details.
 */
import { newId } from '../data/ids';
import { ageOf } from '../data/patients';
import { admission, type Reminder } from '../data/reminders';
import { cutPage, Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { findPatient } from './patients';

const ways = ['wx', 'sms', 'wx,sms', ''];
/**
 * One to three times of day with two-digit hours, joined by commas: 08:00,12:30,20:00 passes,
 * while 8:00, 24:00 or a fourth time is refused.
 */
const times = /^([01]\d|2[0-3]):[0-5]\d(,([01]\d|2[0-3]):[0-5]\d){0,2}$/;

/** Reminders of admissions and revisits. */
export function reminders(hospital: Hospital): void {
  const { api, data } = hospital;
  const remindersOf = ({ doctor }: Call) => data.reminders.filter(({ doctorAccountId }) => doctorAccountId === doctor.id);
  // A call that carries no type counts as admission, both when listing and when adding.
  const typeIn = ({ values }: Call) => Number(values.type ?? admission);
  const find = (call: Call): Reminder => {
    // The comparison is strict, so the id must arrive as a number.
    const reminder = remindersOf(call).find(({ id }) => id === call.values.id);
    if (!reminder) throw new Refusal(1, '提醒不存在');
    return reminder;
  };
  const shown = ({ id, patientIds, intervalTimes, startTime, way, remark, enable }: Reminder) => ({
    ...{ id, intervalTimes, startTime, way, remark, enable },
    patientIds: patientIds.join(','),
    patients: patientIds.map((id) => {
      const patient = data.patients.find(id)!;
      return { patientAge: ageOf(patient), patientName: patient.patientName, patientSex: patient.sex };
    }),
  });

  api.post('message/in-hos/list', { keys: ['pageNo', 'pageSize'] }, (call) => {
    // remindersOf returns a new array, so reversing it does not disturb the stored order.
    const newestFirst = remindersOf(call).filter(({ type }) => type === typeIn(call)).reverse();
    const page = cutPage(newestFirst, call.values);
    return { total: page.total, data: page.data.map(shown) };
  });

  api.post('message/in-hos/detail', { keys: ['id'] }, (call) => shown(find(call)));

  api.post('message/in-hos/add', { keys: ['intervalTimes', 'patientIds', 'startTime', 'way', 'remark'] }, (call) => {
    const { intervalTimes, patientIds, startTime, way, remark } = call.values as Record<string, string>;
    if (!times.test(intervalTimes!)) throw new Refusal(1, '提醒时间有误');
    if (!ways.includes(way!)) throw new Refusal(1, '提醒方式有误');
    if (!remark) throw new Refusal(1, '请填写备注');
    // patientIds arrives as text such as 12,15. The patients are looked up while the argument is
    // being built, so if findPatient throws for one of them, push is not reached and nothing is
    // stored.
    data.reminders.push({
      id: newId(),
      doctorAccountId: call.doctor.id,
      type: typeIn(call),
      patientIds: patientIds!.split(',').map((id) => findPatient(hospital, call, id).patientId),
      intervalTimes: intervalTimes!,
      startTime: Number(startTime),
      way: way!,
      remark,
      enable: 1,
    });
  });

  api.post('message/in-hos/switch', { keys: ['id', 'enable'] }, (call) => {
    // Only the numbers 0 and 1 pass; true or the text 1 is refused, which keeps enable a number.
    if (call.values.enable !== 0 && call.values.enable !== 1) throw new Refusal(1, '状态有误');
    find(call).enable = call.values.enable;
  });
}
