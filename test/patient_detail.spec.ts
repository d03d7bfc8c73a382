/*
 * Opens a patient's page and checks its labels, its tabs and the end of the bond with the doctor
 * against the simulated hospital. Each test starts the app afresh, prepares failing, late or lost
 * answers where it needs them, and then acts as the doctor would. Most enter the page directly
 * with a patient from the hospital's data; those about letting a patient go come through the list,
 * since they must see it change.
 */
import type { Page } from '@playwright/test';
import { ageOf, type Patient } from '../hospital/data/patients';
import { goBack, pages, shown } from './fixture';
import { expect, push, start, test } from './sources';

const full = 0;
const readOnly = 1;

const networkText = '网络连接不可用，请稍后重试';

const tab = (page: Page, name: string) => shown(page).getByRole('tab', { name });
/**
 * The panels of other tabs may stay in the document but are inert; leaving them out keeps a tap
 * from hitting a hidden entry.
 */
const panel = (page: Page) => shown(page).locator('[role=tabpanel]:not([inert])');
/** Taps something in the tab in sight. */
async function tap(page: Page, name: string): Promise<void> {
  const entry = panel(page).getByRole('button', { name }).first();
  await expect(entry).toBeVisible();
  await entry.click();
}

/**
 * The page takes the age as a plain value, so it is worked out here and added to a copy of the
 * patient.
 */
function open(page: Page, patient: Patient, type = full) {
  return push(page, '/patientDetailPage', { patientEntity: { ...patient, age: ageOf(patient) }, type });
}

test.beforeEach(({ page, hospital }) => start(page, hospital));

test('a label that could not be given the first time is given the second', async ({ page, hospital }) => {
  // Only the first request for the labels fails; 添加 must therefore be able to fetch them again.
  hospital.api.answerNext('label', { status: 500 });
  await open(page, hospital.data.patients.named('王建国'));
  const labels = shown(page).getByRole('listitem');
  await expect(labels).toHaveText(['高血压']);
  const give = async (name: string) => {
    await shown(page).getByRole('button', { name: '添加' }).click();
    await page.getByRole('option', { name }).click();
  };

  hospital.api.answerNext('patient/addLabel', { status: 500 });
  await give('术后随访');
  await expect(page.getByText(networkText)).toBeVisible();
  await expect(page.getByRole('status')).toHaveCount(0);
  // The label doesn't show before the hospital has accepted it.
  await expect(labels).toHaveText(['高血压']);

  await give('术后随访');
  await expect(labels).toHaveText(['高血压', '术后随访']);
});

test('a patient whom the doctor lets go leaves his list', async ({ page, hospital }) => {
  await page.getByRole('button', { name: '我的患者' }).click();
  // Looked up anew at each use: after the patient has gone, this means whoever has moved up to the
  // first row.
  const first = page.locator('.patient-sections-row').first();
  const name = (await first.locator('strong').textContent())!;
  await first.click();
  const title = page.getByRole('heading', { name: `${name}的健康档案` });
  const letGo = async () => {
    await shown(page).getByRole('button', { name: '解除关联' }).click();
    await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  };
  // A search for the name finds so many that he isn't among the first.
  const { patients } = hospital.data;
  for (const patient of patients.of(1001)) patient.diseaseHistory += name;
  patients.named(name).cameAt = 0;
  hospital.api.answerNext('unBindPatient', { status: 500 });
  await letGo();
  await expect(page.getByText(networkText)).toBeVisible();
  // After a failure the page stays open, so the doctor can try again from there.
  await expect(title).toBeVisible();

  await letGo();
  await expect(title).toHaveCount(0);
  await expect(first.locator('strong')).not.toHaveText(name);
});

test('a patient is let go also when only the answer got lost', async ({ page, hospital }) => {
  await page.getByRole('button', { name: '我的患者' }).click();
  const first = page.locator('.patient-sections-row').first();
  const name = (await first.locator('strong').textContent())!;
  await first.click();
  // The hospital does let the patient go; only the word of it is lost.
  hospital.api.answerNext('unBindPatient', { isAnswerLost: true });
  await shown(page).getByRole('button', { name: '解除关联' }).click();
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  // Back to the list alone: the patient's page must have closed despite the missing answer.
  await expect(pages(page)).toHaveCount(1);
  await expect(first).not.toContainText(name);
});

test('who only consults about a patient can read everything and change nothing', async ({ page, hospital }) => {
  await open(page, hospital.data.patients.named('吴桂芳'), readOnly);
  // Waits for real content first, as the two counts of zero below would also hold on a page still
  // loading.
  await expect(panel(page).getByText('慢性心力衰竭').first()).toBeVisible();
  await expect(shown(page).getByText('解除关联')).toHaveCount(0);
  await expect(shown(page).getByText('查看随访任务')).toHaveCount(0);
});

test("each tab shows the patient's own records, and opens them", async ({ page, hospital }) => {
  await open(page, hospital.data.patients.named('吴桂芳'));
  await expect(shown(page).getByRole('button', { name: '查看随访任务' })).toBeVisible();
  await tab(page, '服务记录').click();
  // Given a list, the check wants exactly three entries, in this order.
  await expect(panel(page).getByRole('button')).toContainText(['在线问诊', '预约问诊', '在线咨询']);
  await tap(page, '下肢水肿');
  await expect(shown(page).getByText('腿肿已经消了，谢谢您。')).toBeVisible();
  // The conversation is opened as a record, so there is no field to write in.
  await expect(shown(page).getByRole('textbox')).toHaveCount(0);
  await goBack(page);

  await tab(page, '心理测评').click();
  await tap(page, '焦虑自评');
  await expect(shown(page).getByText('提示：分值越高，焦虑程度越严重')).toBeVisible();
  await expect(shown(page).locator('li[data-selected=true]')).toHaveCount(8);
});

test('a tab that found no network asks again', async ({ page, hospital }) => {
  await open(page, hospital.data.patients.named('吴桂芳'));
  // Set after the page has opened and before the tab is chosen, since choosing it sends the
  // request.
  hospital.api.answerNext('patient/getServerOrderList', { status: 500 });
  await tab(page, '服务记录').click();
  await tap(page, '请重试');
  await expect(panel(page).getByRole('button')).toHaveCount(3);
});

test("what comes late for one patient never shows with the next one's", async ({ page, hospital }) => {
  // Hands out the hospital's own record, so the values assigned below are what it will answer.
  const latestOf = (patient: Patient) => hospital.data.measurements.of(patient).bloodPressure[0]!;
  const [first, second] = [hospital.data.patients.named('王建国'), hospital.data.patients.named('周雨桐')];
  // With 181 for one and 122 for the other, a mix-up is visible at once.
  Object.assign(latestOf(first), { high: 181 });
  Object.assign(latestOf(second), { high: 122 });
  const late = { delayMs: 2000 };
  // Each delay serves a single request, so it falls on the first patient while the second is
  // answered at once.
  for (const path of ['patient/getHealthMonitor', 'patient/getBloodPressureList', 'patient/getBPByWeekData']) hospital.api.answerNext(path, late);

  const openPressures = async (patient: Patient) => {
    await open(page, patient);
    await tab(page, '健康检测').click();
    await tap(page, '血压信息');
  };
  // Starts listening before the page opens and is awaited only at the end, when the second patient
  // is in sight.
  const answered = page.waitForResponse((response) => response.url().includes(`getHealthMonitor?patientId=${first.patientId}`));
  await openPressures(first);
  // One step leaves the pressures, the next the patient, both while the answers are still under
  // way.
  await goBack(page);
  await goBack(page);
  await openPressures(second);
  const newest = shown(page).locator('.health-rows button').first();
  await expect(newest).toContainText('收缩压：122');
  await answered;
  // A late answer that is rightly ignored changes nothing to wait for, so the page gets half a
  // second to go wrong.
  await page.waitForTimeout(500);
  await expect(newest).toContainText('收缩压：122');
  await goBack(page);
  // The overview behind the list could have taken the late value as well.
  await expect(panel(page).getByRole('button', { name: '血压信息' })).toContainText('122');
});
