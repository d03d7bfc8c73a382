/*
 * Tests the plan's rules for days and what reaches the hospital. The first two tests work on the
 * controller alone; the others send plans to a test hospital and read back its tasks. Days are
 * counted from today, so the cases hold on whatever date they run. The overlay and the current
 * user are shared by all tests.
 */
import dayjs from 'dayjs';
import { expect, onTestFinished, test } from 'vitest';
import { PatientEntity, UserBaseModel, VisitFormModel, VisitTypeModel } from '@/api_repository/models';
import { ConfigGlobal } from '@/core/config';
import { overlay } from '@/core/overlay';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { VisitAddDetailController } from './VisitAddDetailController';

const newPlan = (id = 601) => new VisitAddDetailController(new VisitTypeModel({ id, name: '高血压患者随访服务', createTime: 0 }));
/**
 * Midnight at the start of a day, counted in calendar days: 0 is today, -1 yesterday.
 */
const inDays = (days: number) => dayjs().startOf('day').add(days, 'day').valueOf();
const onlyLater = '只能选择今天之后的日期';

// With visits every 7 days and the end on day 20, a start on day 14 leaves 6 days and is refused,
// while day 13 leaves exactly 7 and passes. Today is refused too.
test.each([
  { start: 0, end: 20, complaint: onlyLater },
  { start: 20, end: 20, complaint: '开始日期不能晚于结束日期' },
  { start: 14, end: 20, complaint: '结束时间与开始时间间隔不能小于间隔天数' },
  { start: 13, end: 20, complaint: undefined },
])('a span of weekly visits from day $start to day $end: $complaint', ({ start, end, complaint }) => {
  const plan = newPlan();
  plan.intervalDaysController.setText('7');
  plan.set({ startDate: inDays(start), endDate: inDays(end) });
  // A toast left by an earlier case would otherwise be taken for this one's complaint.
  overlay.setToast(undefined);
  plan.checkStartDate();
  expect([overlay.toast?.text, plan.startDate]).toEqual([complaint, complaint ? 0 : inDays(start)]);
});

test('own dates start today and follow one another', () => {
  const plan = newPlan();
  // The last full second of a day: the next midnight less 1000 milliseconds.
  const endOf = (days: number) => inDays(days + 1) - 1000;
  const choose = (date: number) => {
    plan.addCustomDate();
    const { key } = plan.customDates.entries.at(-1)!;
    plan.customDates.replace(key, date);
    plan.checkCustomDate(key);
    return plan.customDates.values.at(-1);
  };
  // The same day twice is refused, and the second entry falls back to 0.
  expect([choose(endOf(0)), choose(endOf(0))]).toEqual([endOf(0), 0]);
  expect(overlay.toast?.text).toBe('随访时间不能早于上一次');
  // While the last entry has no day, no further one is added, so the length stays 2.
  plan.addCustomDate();
  expect([overlay.toast?.text, plan.customDates.length]).toEqual(['请先选择日期', 2]);
});

/**
 * Gives a plan for two patients and a hospital whose task list is emptied first, so that days()
 * shows nothing but what the test has planned.
 */
async function planAtHospital() {
  const hospital = await hospitalOfDoctor();
  onTestFinished(() => hospital.close());
  const { doctorId } = hospital.data.doctors[0]!;
  ConfigGlobal.currentUser = new UserBaseModel({ doctorId });
  hospital.data.followUps.tasks.length = 0;
  const plan = newPlan();
  const patients = hospital.data.patients.of(1001).slice(0, 2);
  plan.patients.reset(patients.map((patient) => new PatientEntity({ ...patient, phone: '' })));
  plan.set({ selectedForm: new VisitFormModel({ id: 501 }) });
  const days = () => hospital.data.followUps.tasks.map(({ expectTime }) => expectTime);
  return { hospital, plan, days };
}

test('the hospital plans the visits of a span; an interval of "00" days is none', async () => {
  const { plan, days } = await planAtHospital();
  // One patient is left, so each day appears once in the result.
  plan.patients.remove(plan.patients.entries[1]!.key);
  // From day 2 to day 16 in steps of 7 gives 2, 9 and 16: both ends of the span count.
  plan.set({ frequencyType: 2, intervalMode: 2, startDate: inDays(2), endDate: inDays(16) });
  plan.intervalDaysController.setText('00');
  expect([await plan.addVisit(), overlay.toast?.text]).toEqual([false, '间隔时长不能为0']);
  plan.intervalDaysController.setText('7');
  await plan.addVisit();
  expect(days()).toEqual([2, 9, 16].map(inDays));
});

// In each case, left lists expectTime, startDate and endDate after the attempt. Only days that
// fail are cleared: the span loses yesterday's start but keeps its end on day 9.
test.each([
  { schedule: 'one day', choices: { expectTime: inDays(0) }, left: [0, 0, 0] },
  { schedule: 'a span', choices: { frequencyType: 2, intervalMode: 2, startDate: inDays(-1), endDate: inDays(9) }, left: [0, 0, inDays(9)] },
  { schedule: 'own dates', choices: { frequencyType: 3 }, own: [-1, 0, 5], left: [0, 0, 0] },
])('a draft of $schedule loses the days that have passed, and is not sent with them', async ({ choices, own = [], left }) => {
  const { hospital, plan } = await planAtHospital();
  plan.intervalDaysController.setText('7');
  plan.set(choices);
  const endOf = (day: number) => inDays(day + 1) - 1000;
  plan.customDates.reset(own.map(endOf));
  expect([await plan.addVisit(), overlay.toast?.text]).toEqual([false, onlyLater]);
  expect([plan.expectTime, plan.startDate, plan.endDate]).toEqual(left);
  // Of the own dates only yesterday's becomes 0; today's stays, because its last second is still
  // to come.
  expect(plan.customDates.values).toEqual(own.map((day) => (day < 0 ? 0 : endOf(day))));
  expect(hospital.api.callsOf('visitTask/create')).toEqual([]);
});

const lost = { isAnswerLost: true };
/**
 * No intervalMode is set here, so the plan's default applies: two visits counted from today, on
 * days 7 and 14, whatever the span says.
 */
const weekly = { frequencyType: 2, startDate: inDays(5), endDate: inDays(12) };

// Each day is expected once for each of the two patients; a plan that arrived twice would show it
// four times.
test.each([
  { schedule: 'one day', fault: lost, choices: { expectTime: inDays(5) }, planned: [5, 5] },
  { schedule: 'one day', fault: { status: 500 }, choices: { expectTime: inDays(5) }, planned: [5, 5] },
  { schedule: 'every week', fault: lost, choices: { ...weekly, intervalMode: 2 }, planned: [5, 12, 5, 12] },
  { schedule: 'two weeks', fault: lost, choices: weekly, planned: [7, 14, 7, 14] },
])('visits on $schedule are planned once, also after $fault', async ({ fault, choices, planned }) => {
  const { hospital, plan, days } = await planAtHospital();
  plan.set(choices);
  plan.intervalDaysController.setText('7');
  plan.visitNumController.setText('2');
  // The fault hits only the next call, so a second attempt gets a normal answer.
  hospital.api.answerNext('visitTask/create', fault);
  // Of a lost answer the visits tell at once.
  expect((await plan.addVisit()) || (await plan.addVisit())).toBe(true);
  expect(days()).toEqual(planned.map(inDays));
});
