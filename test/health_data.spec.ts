/*
 * Checks the lists of a patient's measured values, their chart and the page of a single record.
 * The tests open a list directly by its route and compare it with hospital.data.measurements, or
 * first overwrite records there to get the values they need. Such changes have to be made before
 * the list is opened, as it loads its rows then.
 */
import type { Page } from '@playwright/test';
import type { Measure } from '../hospital/data/measurements';
import type { Hospital } from '../hospital/Hospital';
import { expect, push, start, test } from './sources';

const rows = (page: Page) => page.locator('.health-rows button');
const chart = (page: Page) => page.getByRole('img', { name: /空腹|收缩压|心率/ });

test.beforeEach(({ page, hospital }) => start(page, hospital));

/**
 * Waits for a first row, so it can't be used for a patient without values.
 */
async function open(page: Page, hospital: Hospital, list: string, name = '王建国'): Promise<void> {
  await push(page, list, { patientId: hospital.data.patients.named(name).patientId });
  await expect(rows(page).first()).toBeVisible();
}

test('after a page that fails the list goes on where it was', async ({ page, hospital }) => {
  const { bloodPressure } = hospital.data.measurements.of(hospital.data.patients.named('王建国'));
  await open(page, hospital, 'PagePatientBloodPressureList');
  await expect(rows(page)).toHaveCount(10);
  // Meant for the second page, which is requested when the last of the first ten rows scrolls into
  // view.
  hospital.api.answerNext('patient/getBloodPressureList', { status: 500 });
  await rows(page).last().scrollIntoViewIfNeeded();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // Scrolling to a row that is already in view does nothing, so each round goes up and down again
  // to ask for more. One round may bring just one page; the short timeout lets the next round
  // begin soon.
  await expect(async () => {
    await rows(page).first().scrollIntoViewIfNeeded();
    await rows(page).last().scrollIntoViewIfNeeded();
    await expect(rows(page)).toHaveCount(bloodPressure.length, { timeout: 500 });
  }).toPass();
  const shown = await rows(page).locator('.health-measured > span:first-child').allTextContents();
  // Compares values and order, so a page that was skipped or loaded twice after the failure shows
  // up here.
  expect(shown).toEqual(bloodPressure.map(({ high }) => `收缩压：${high}`));
});

test('a chart has its axes before the week comes; a value above the scale keeps its number in it', async ({ page, hospital }) => {
  const patient = hospital.data.patients.of(1001).find(({ diseaseHistory }) => diseaseHistory.includes('糖尿病'))!;
  // Every value lies above the 25 expected on the axis. The intervals alternate from the first
  // record on as 1, 0, 1, 0, so both lines of the chart get points.
  hospital.data.measurements.of(patient).bloodGlucose.forEach((record, index) => {
    Object.assign(record, { num: 31.2, timeInterval: (index + 1) % 2 });
  });
  // Holds the week's values back, so that the axes are looked for while they are still on their
  // way.
  hospital.api.answerNext('patient/getBGByWeekData', { delayMs: 1500 });
  await open(page, hospital, 'PagePatientBloodGlucoseList', patient.patientName);
  await expect(chart(page).locator('svg')).toContainText('25');
  await expect(chart(page).locator('svg')).toContainText('日');
  await chart(page).click();
  // The line with the earliest value comes first.
  await expect(chart(page)).toContainText(/空腹 .*：31.2饭后2小时 .*：31.2/);
});

/**
 * The gauge is the position expected on the meter and not the measured value: 18.0 stands at 15,
 * and a bmi of 41.7 at 40. A result of 3 stands for a verdict that the app has no words for.
 */
const cases: { list: string; measure: Measure; record: object; shown: string[]; gauge: number }[] = [
  {
    list: 'PagePatientBloodGlucoseList',
    measure: 'bloodGlucose',
    record: { num: 18, timeInterval: 1, result: 2 },
    shown: ['18.0', '餐后两小时血糖（mmol/L）', '偏高', '少食主食'],
    gauge: 15,
  },
  {
    list: 'PagePatientBloodPressureList',
    measure: 'bloodPressure',
    record: { high: 150, low: 95, result: 3 },
    shown: ['150', '95', '未知结果'],
    gauge: 80,
  },
  { list: 'PagePatientHeartRateList', measure: 'heartRate', record: { rate: 151, result: 2 }, shown: ['151', '偏高'], gauge: 50 },
  { list: 'PagePatientWeightList', measure: 'weight', record: { bmi: 41.7, result: 2 }, shown: ['41.7', '(1.75*1.75)=22.2', '属于超重'], gauge: 40 },
];
for (const { list, measure, record, shown, gauge } of cases) {
  test(`a record of ${list} opens with its verdict`, async ({ page, hospital }) => {
    // Picks a patient who has at least one such record, since the first is overwritten and then
    // opened as the top row.
    const patient = hospital.data.patients.of(1001).find((one) => hospital.data.measurements.of(one)[measure].length > 0)!;
    Object.assign(hospital.data.measurements.of(patient)[measure][0]!, record);
    await open(page, hospital, list, patient.patientName);
    await rows(page).first().click();
    // The list stays in the document beneath the record, so only the last page is searched.
    const detail = page.locator('.route-page').last();
    for (const text of shown) await expect(detail).toContainText(text);
    await expect(detail.getByRole('meter')).toHaveAttribute('aria-valuenow', String(gauge));
  });
}

test('who measures nothing has an empty list and no verdict', async ({ page, hospital }) => {
  // Pushes the route itself, because open would wait for a row that doesn't come.
  const patient = hospital.data.patients.of(1001).find((one) => hospital.data.measurements.of(one).weight.length === 0)!;
  await push(page, 'PagePatientWeightList', { patientId: patient.patientId });
  await expect(page.getByText('暂无内容')).toBeVisible();
  // Comes after the message for an empty list; while the page is still loading there would be no
  // meter either.
  await expect(page.getByRole('meter')).toHaveCount(0);
});
