/*
 * Manages a doctor's follow-up tasks and creates them in bulk from a plan. Creating checks the
 * service type, forms, patients and dates first and then adds one task per patient and day. A task
 * is then started by phone or online, may have a form sent once it has a room, and can be changed
 * until it is finished. Tasks, types and forms are shared in data.followUps, and lookups are
 * limited to the calling doctor's tasks and types.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { byPhone, online, toDo, underWay, type FollowUpTask } from '../data/followUps';
import { newId } from '../data/ids';
import { ageOf } from '../data/patients';
import { Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { findPatient } from './patients';

/** When the visits of a plan take place. */
interface Schedule {
  /**
   * Decides which other fields count: ONCE uses the expectTime sent beside the schedule, CUSTOMIZE
   * the customize dates, and FIXED_INTERVAL the first entry of fixedInterval.
   */
  frequencyType: 'ONCE' | 'FIXED_INTERVAL' | 'CUSTOMIZE';
  customize: { date: number }[];
  /**
   * FREQUENCY uses visitNum and starts from today; TIME uses startDate and endDate.
   */
  fixedInterval: { intervalDays: number; visitNum: number; startDate: number; endDate: number; type: 'FREQUENCY' | 'TIME' }[];
  expectAccountId: number;
  formIds: number[];
}

const mostVisits = 100;
/**
 * Counts calendar days, not spans of 24 hours: at 23:50, a time at 00:30 the next day is 1 day
 * away. Past days are negative.
 */
const daysUntil = (time: number) => dayjs(time).startOf('day').diff(dayjs().startOf('day'), 'day');

/** The doctor's follow-up visits: what is due, how he does it, and what he plans. */
export function followUps(hospital: Hospital): void {
  const { api, data } = hospital;
  const { followUps } = data;

  const shown = (task: FollowUpTask) => {
    // The form's id is kept back, and the executing account is added once the task has begun.
    const { doctorAccountId, formId: _, ...known } = task;
    const patient = data.patients.find(task.patientId)!;
    const { patientName, sex: patientSex, phone: patientPhone } = patient;
    return {
      ...{ patientName, patientSex, patientPhone, patientAge: ageOf(patient) },
      ...known,
      ...(task.beginTime && { executeAccountId: doctorAccountId }),
      expectTimeStr: daysUntil(task.expectTime),
    };
  };
  const find = ({ doctor }: Call, id: unknown): FollowUpTask => {
    const task = followUps.find(id);
    if (task?.doctorAccountId !== doctor.id) throw new Refusal(1, '随访任务不存在');
    return task;
  };
  /** One that can still be followed up. */
  const findOpen = (call: Call): FollowUpTask => {
    const task = find(call, call.values.id);
    // Guards each step that changes a task, so a finished one can't be started, reminded of or
    // sent a form again.
    if (task.status !== toDo && task.status !== underWay) throw new Refusal(1, '随访任务已结束');
    return task;
  };

  api.get('visitTask/list', { keys: ['status'] }, (call) => {
    const { status, patientId } = call.values;
    const asked = followUps
      .of(call.doctor.id)
      .filter((task) => task.status === Number(status) && (patientId === undefined || task.patientId === Number(patientId)))
      .map(shown);
    // Tasks past the to-do stage come in one list, latest start first; one that never began is
    // placed by its expected time.
    if (Number(status) !== toDo) return { recentList: asked.sort((a, b) => (b.beginTime ?? b.expectTime) - (a.beginTime ?? a.expectTime)) };
    const soonestFirst = asked.sort((a, b) => a.expectTime - b.expectTime);
    // Overdue tasks have negative days and so fall into the first list: -1 and 2 go there, 3 goes
    // into the second.
    return { recentList: soonestFirst.filter((task) => task.expectTimeStr < 3), recent4List: soonestFirst.filter((task) => task.expectTimeStr >= 3) };
  });

  api.get('visitTask/listCount/*', {}, (call) => {
    const { patientId } = findPatient(hospital, call, call.rest);
    return followUps.of(call.doctor.id).filter((task) => task.patientId === patientId).length;
  });

  api.get('visitTask/detail/*', {}, (call) => shown(find(call, call.rest)));

  api.post('visitTask/submit', { keys: ['id', 'visitType'] }, (call) => {
    const task = findOpen(call);
    const { visitType, imDesc } = call.values as { visitType: number; imDesc?: string };
    // An online visit needs a message to the patient; a phone visit doesn't.
    if (visitType !== byPhone && !(visitType === online && imDesc)) throw new Refusal(1, '随访方式有误');
    followUps.start(task, visitType, imDesc);
    return shown(task);
  });

  api.post('visitTask/reminder', { keys: ['id', 'type', 'phone', 'smsDesc'] }, (call) => {
    const task = findOpen(call);
    if (call.values.phone !== data.patients.find(task.patientId)?.phone) throw new Refusal(1, '手机号码有误');
    task.msmDesc = String(call.values.smsDesc);
  });

  api.post('visitTask/submitForm', { keys: ['id'] }, (call) => {
    const task = findOpen(call);
    // The form goes to the patient through a room, so a task without one is refused.
    if (!task.roomId) throw new Refusal(1, '请先发起线上随访');
    followUps.sendForm(task);
  });

  const typesOf = ({ doctor }: Call) => followUps.types.filter(({ doctorAccountId }) => doctorAccountId === doctor.id);
  const findType = (call: Call, id: unknown) => {
    const type = typesOf(call).find((one) => one.id === id);
    if (!type) throw new Refusal(1, '服务类型不存在');
    return type;
  };

  api.get('visitTask/visitTypeList', {}, (call) => {
    const all = typesOf(call).map(({ id, name, createTime }) => ({ id, name, createTime }));
    return { total: all.length, data: all };
  });

  api.post('visitTask/addVisitType', { keys: ['name'] }, (call) => {
    const name = String(call.values.name);
    // Names need to be unique per doctor; two doctors may use the same one.
    if (typesOf(call).some((type) => type.name === name)) throw new Refusal(1, '服务类型已存在');
    followUps.types.push({ id: newId(), doctorAccountId: call.doctor.id, name, createTime: Date.now() });
  });

  api.post('visitTask/deleteVisitType', { keys: ['id'] }, (call) => {
    // findType refuses an unknown id before splice runs; an index of -1 would remove the last type
    // instead.
    followUps.types.splice(followUps.types.indexOf(findType(call, call.values.id)), 1);
  });

  api.get('visitTask/listForm', {}, ({ doctor }) =>
    followUps.forms.map(({ id, formName, formSaasId }) => ({ id, formName, formSaasId, formType: 1, tenantId: doctor.tenantId })),
  );

  api.post('visitTask/create', { keys: ['planId', 'name', 'doctorInfo', 'patients'] }, (call) => {
    const type = findType(call, call.values.planId);
    const schedule = call.values.doctorInfo as Schedule;
    if (schedule.expectAccountId !== call.doctor.doctorId) throw new Refusal(1, '任务执行人员有误');
    if (!schedule.formIds.every((id) => followUps.forms.some((form) => form.id === id))) throw new Refusal(1, '随访表单不存在');
    const asked = call.values.patients as { patientId: number }[];
    // All patients are looked up before any task is added, so one refusal leaves no half-created
    // plan.
    const patients = asked.map(({ patientId }) => findPatient(hospital, call, patientId));
    const days = daysOf(schedule, call.values.expectTime as number | undefined);
    // An empty plan, more than 100 visits, or any day before today is refused. Today itself is
    // allowed.
    if (!days.length || days.length > mostVisits || days.some((day) => daysUntil(day.valueOf()) < 0)) throw new Refusal(1, '随访时间有误');
    // Two patients with three days give six tasks. Of the schedule's forms, the first is used.
    for (const patient of patients) for (const day of days) followUps.add(patient, type, day.valueOf(), schedule.formIds[0]);
  });
}

/**
 * Turns a schedule into its visit days; an empty result makes the caller refuse the plan.
 */
function daysOf({ frequencyType, customize, fixedInterval }: Schedule, expectTime?: number): Dayjs[] {
  if (frequencyType === 'ONCE') return expectTime ? [dayjs(expectTime)] : [];
  if (frequencyType === 'CUSTOMIZE') return customize.map(({ date }) => dayjs(date).startOf('day'));
  const { intervalDays, visitNum, startDate, endDate, type } = fixedInterval[0]!;
  // Must come before the division below, which an interval of 0 would break.
  if (intervalDays < 1) throw new Refusal(1, '间隔时长有误');
  const first = type === 'TIME' ? dayjs(startDate) : dayjs().startOf('day').add(intervalDays, 'day');
  // The first day counts as well: from the 1st to the 15th every 7 days is 14 / 7 + 1 = 3 visits,
  // on the 1st, 8th and 15th.
  const count = type === 'TIME' ? Math.floor(dayjs(endDate).diff(startDate, 'day') / intervalDays) + 1 : visitNum;
  // One more than the limit is enough for the caller to notice an excess, without building a huge
  // list for a huge count.
  return Array.from({ length: Math.min(count, mostVisits + 1) }, (_, index) => first.add(index * intervalDays, 'day'));
}
