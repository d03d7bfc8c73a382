/*
 * Plays the doctor who writes, signs, corrects and leaves prescriptions in a browser, with a
 * simulated hospital behind the app. Most tests start in a chat, fill in drug lines and a
 * diagnosis, and end by comparing the newest prescription in the hospital with what was typed. In
 * between they lose answers, delay them, expire the sign-in or change the hospital's data
 * directly. Such an answer is queued before the action that needs it, and several for the same
 * call are used in the order in which they were queued.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { goBack, pages, shown } from './fixture';
import { choose, count, diagnose, find, inSight, openChat, openPrescribing, signInAgain, startPrescription, tap } from './prescribing';
import { expect, push, start, test } from './sources';

/** On the web page in sight. */
const tapInWeb = async (page: Page, name: string) => {
  await shown(page).frameLocator('iframe').getByRole('button', { name }).click();
};
const drugCard = (page: Page, name: string) => shown(page).locator('.drug-card').filter({ hasText: name });

/**
 * Fills in one drug line from top to bottom and hands it in. It doesn't check the outcome, because
 * callers also use it for duplicates and for requests that fail.
 */
async function fillIn(page: Page, drug: string, { amount = 1, dose = 1 } = {}): Promise<void> {
  await tap(page, '药品名');
  await find(page, drug);
  // The field starts at 1, so an amount of 3 takes two taps and an amount of 1 takes none. The
  // same holds for the dose.
  await count(page, '数量', amount - 1);
  await count(page, '每次剂量', dose - 1);
  await choose(page, '频次', '每日两次');
  await choose(page, '服药方法', '饭后服药');
  // Typed with a leading zero on purpose. The hospital must receive the number 14.
  await shown(page).getByRole('textbox', { name: '服药周期' }).and(inSight(page)).fill('014');
  await tap(page, '下一步');
}

/** What the hospital has of the newest prescription, as the doctor means it. */
const written = (hospital: Hospital) => {
  // Takes the last entry at the moment of the call, so it must run after the step that creates or
  // changes the prescription.
  const { status, diagnosisIcdList, list } = hospital.data.prescriptions.all.at(-1)!;
  return {
    status,
    diagnoses: diagnosisIcdList.map(({ diseaseDesc }) => diseaseDesc),
    lines: list.map(({ drugName, drugAmount, perDosage, frequency, drugUsage, medicationCycle }) =>
      [drugName, drugAmount, perDosage, frequency, drugUsage, medicationCycle].join(' '),
    ),
  };
};

test('a prescription goes from the chat to the pharmacist exactly as the doctor wrote it', async ({ page, hospital }) => {
  await startPrescription(page, hospital);
  await fillIn(page, '缬沙坦胶囊', { amount: 3, dose: 2 });
  await tap(page, '添加用药信息');
  await fillIn(page, '呋塞米片');
  await tap(page, '添加用药信息');
  // The drug is already on the prescription. It is refused with a notice, and the comparison at
  // the end shows that it added no third line.
  await fillIn(page, '缬沙坦胶囊');
  await expect(page.getByText('添加药品已存在')).toBeVisible();
  // Signing without a diagnosis is refused on the page, so the lines are kept and the same button
  // works once there is one.
  await tap(page, '处方签名');
  await expect(page.getByText('请选择诊断结果')).toBeVisible();
  await diagnose(page, '原发性高血压');
  await tap(page, '处方签名');
  await tapInWeb(page, '确认签名');

  await expect(shown(page).getByRole('heading', { name: '处方详情' })).toBeVisible();
  await expect(page.frameLocator('iframe').getByText('王建国')).toBeVisible();
  // A prescription that was just signed offers no way to change it, unlike the rejected ones in
  // the next test.
  await expect(page.frameLocator('iframe').getByRole('button', { name: '修改处方' })).toBeHidden();
  await goBack(page);
  await expect(shown(page).getByText('药师审核')).toBeVisible();
  // Compares the whole result, including the order of the lines, so a missing, doubled or swapped
  // drug would show.
  expect(written(hospital)).toEqual({
    status: 3,
    diagnoses: ['原发性高血压'],
    lines: ['缬沙坦胶囊 3 2 每日两次 饭后服药 14', '呋塞米片 1 1 每日两次 饭后服药 14'],
  });
});

test('a rejected prescription is corrected, and only where the doctor changed it', async ({ page, hospital }) => {
  const rejected = hospital.data.prescriptions.all.findLast(({ refusedReason }) => refusedReason)!;
  // A dose below one, to see that opening and saving the line doesn't round it.
  rejected.list[0]!.perDosage = '0.5';
  // Copies of the lines as they were. The originals belong to the hospital and may change with the
  // correction.
  const [statin, other] = rejected.list.map((line) => ({ ...line }));
  await start(page, hospital);
  await push(page, '/page_prescription_service_list_for_doctor', undefined);
  const cards = shown(page).getByRole('article');
  // The list holds three prescriptions at first. Each one that is corrected must disappear from
  // it, hence 2 and then 1 below.
  await expect(cards).toHaveCount(3);
  await cards.filter({ hasText: rejected.refusedReason }).getByRole('button', { name: '立即修改' }).click();
  await tapInWeb(page, '修改处方');

  await drugCard(page, statin!.drugName).click();
  await expect(shown(page).getByRole('group', { name: '每次剂量' })).toContainText('0.5');
  // One more than the 2 packs the line had.
  await count(page, '数量', 1);
  await tap(page, '下一步');
  await expect(drugCard(page, statin!.drugName)).toContainText('x3');
  // An amount that the doctor takes for changed isn't dropped without a question; then the line is as it was.
  await drugCard(page, other!.drugName).click();
  await count(page, '数量', 5);
  // Leaving the line brings up a question. Confirming it throws the five extra packs away, so the
  // card shows x1 again.
  await goBack(page);
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await expect(drugCard(page, other!.drugName)).toContainText('x1');

  await tap(page, '提交处方');
  await tapInWeb(page, '确认签名');
  await expect(shown(page).getByRole('heading', { name: '处方详情' })).toBeVisible();
  // The first line may differ in its amount alone, and the second must be exactly as it was.
  expect(rejected.list).toMatchObject([{ ...statin, drugAmount: 3 }, other]);
  await goBack(page);
  await expect(cards).toHaveCount(2);

  // The hospital now signs for this doctor by itself, so no signature page follows the second
  // correction.
  hospital.data.signing.automatic.add(1001);
  await cards.first().getByRole('button', { name: '立即修改' }).click();
  await tapInWeb(page, '修改处方');
  // Signed by the hospital, though its answer gets lost.
  hospital.api.answerNext('prescriptionOrder/submitPrescriptionOrder', { isAnswerLost: true });
  await tap(page, '提交处方');
  // The answer never came, yet the details open: the app has to find out by itself that the
  // hospital has the prescription.
  await expect(shown(page).getByRole('heading', { name: '处方详情' })).toBeVisible();
  await goBack(page);
  await expect(cards).toHaveCount(1);
});

test('a submission that fails leaves everything on the page', async ({ page, hospital }) => {
  await startPrescription(page, hospital);
  // The first drug line is what creates the prescription, so the failure strikes while the line's
  // form is still open.
  hospital.api.answerNext('prescriptionOrder/createPrescriptionOrder', { status: 500 });
  await fillIn(page, '缬沙坦胶囊', { amount: 2 });
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // Nothing is typed again. That this one tap is enough shows that the form kept its content.
  await tap(page, '下一步');
  await diagnose(page, '水肿');

  const submission = 'prescriptionOrder/submitPrescriptionOrder';
  hospital.api.answerNext(submission, { status: 500 });
  await tap(page, '处方签名');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // This time the hospital itself refuses and its own message is shown, where the failure before
  // gave the general notice about the network.
  hospital.api.answerNext(submission, { code: 1, msg: '系统繁忙' });
  await tap(page, '处方签名');
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await expect(drugCard(page, '缬沙坦胶囊')).toContainText('x2');

  // Neither the arrow nor the back key drops it without a question.
  await page.goBack();
  // Cancelling stays on the page, and the steps below go on from there.
  await page.getByRole('dialog').getByRole('button', { name: '取消' }).click();
  // What can't be saved is dropped only when the doctor says so.
  hospital.api.answerNext(submission, { code: 1, msg: '服务已结束' });
  // Leaving first asks and then tries to save. As the hospital refuses, a second dialog gives its
  // reason, and cancelling that one keeps the page. The next attempt has no queued refusal and
  // goes through.
  await goBack(page);
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await page.getByRole('dialog').filter({ hasText: '服务已结束' }).getByRole('button', { name: '取消' }).click();
  await goBack(page);
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await expect(shown(page).getByText('继续编辑')).toBeVisible();
  // Status 0 is the saved but unsigned state, and everything that was typed before the failures is
  // in it.
  expect(written(hospital)).toEqual({ status: 0, diagnoses: ['水肿'], lines: ['缬沙坦胶囊 2 1 每日两次 饭后服药 14'] });
});

test('a doctor who leaves while his prescription is handed in finds it in the chat, to be signed', async ({ page, hospital }) => {
  await startPrescription(page, hospital);
  await fillIn(page, '缬沙坦胶囊');
  await diagnose(page, '水肿');
  const submission = 'prescriptionOrder/submitPrescriptionOrder';
  hospital.api.answerNext(submission, { delayMs: 800 });
  await tap(page, '处方签名');
  // The doctor must leave after the request has gone out but before its answer, so the test waits
  // for the call to be counted.
  await expect.poll(() => hospital.api.callsOf(submission).length).toBe(1);
  await page.evaluate(async () => (await window.source('/src/core/navigation/index.ts')).nav.reset('/'));
  // Well past the 800 ms of the answer, so a page that the late answer opened would be among those
  // counted next.
  await page.waitForTimeout(1500);
  await expect(pages(page)).toHaveCount(1);
  await openChat(page, hospital);
  // The chat now offers the signature, and signing from there moves the prescription on to status
  // 3.
  await shown(page).getByText('去签名').click();
  await tapInWeb(page, '确认签名');
  await expect.poll(() => written(hospital).status).toBe(3);
});

test('a prescription from a template does not open over a page that he has gone to meanwhile', async ({ page, hospital }) => {
  await start(page, hospital);
  await openPrescribing(page, hospital);
  await tap(page, '常用处方');
  const creation = 'prescriptionOrder/createTemplatePrescriptionOrder';
  // Creation from a template normally leads straight to the new prescription, and the delay leaves
  // time to go elsewhere first.
  hospital.api.answerNext(creation, { delayMs: 800 });
  await shown(page).getByRole('button', { name: '加入处方笺' }).first().click();
  await expect.poll(() => hospital.api.callsOf(creation).length).toBe(1);
  // The void drops what push returns. Otherwise the evaluation would wait for it if it were a
  // promise that settles later.
  await page.evaluate(async () => void (await window.source('/src/core/navigation/index.ts')).nav.push('/setting'));
  await page.waitForTimeout(1500);
  await expect(shown(page).getByText('设置', { exact: true })).toBeVisible();
  await goBack(page);
  // The prescription was created all the same, so the page for prescribing now offers to go on
  // with it.
  await expect(shown(page).getByRole('button', { name: '继续编辑' })).toBeVisible();
});

test('a prescription whose answer got lost is written once', async ({ page, hospital }) => {
  const { all } = hospital.data.prescriptions;
  const before = all.length;
  await startPrescription(page, hospital);
  hospital.api.answerNext('prescriptionOrder/createPrescriptionOrder', { isAnswerLost: true });
  // Its consultation is asked before it leaves, and afterwards what became of it.
  hospital.api.answerNext('server/getOne', {});
  // The second of two queued answers. With it the app can't learn whether the prescription exists,
  // so the doctor sees a network error and the question stays open.
  hospital.api.answerNext('server/getOne', { code: 1, msg: '系统繁忙' });
  await fillIn(page, '缬沙坦胶囊', { amount: 2 });
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();

  // After this restart the app must still know that the outcome of a creation is unsettled.
  await start(page, hospital);
  await openPrescribing(page, hospital);
  // While the hospital doesn't tell, the tap may not create anything. The next tap gets a proper
  // answer and finds the prescription from the first attempt.
  hospital.api.answerNext('server/getOne', { code: 1, msg: '系统繁忙' });
  await tap(page, '下一步');
  await expect(page.getByText('暂时无法确认提交结果，请稍后重试')).toBeVisible();
  await tap(page, '下一步');
  await expect(drugCard(page, '缬沙坦胶囊')).toContainText('x2');
  // Three taps on the button, one of them after a restart, have led to one prescription.
  expect(all).toHaveLength(before + 1);

  await page.goBack();
  await tap(page, '开处方');
  await tap(page, '常用处方');
  hospital.api.answerNext('prescriptionOrder/createTemplatePrescriptionOrder', { isAnswerLost: true });
  const use = shown(page).getByRole('button', { name: '加入处方笺' }).first();
  // Here nothing stands in the way of asking the hospital, so the lost answer is made up for
  // within the same tap.
  await use.click();
  await expect(shown(page).getByRole('button', { name: '处方签名' })).toBeVisible();
  expect(all).toHaveLength(before + 2);
});

test('what was begun on another tab waits until the prescription is written', async ({ page, hospital }) => {
  // Each tab has a field of this name, so the locator is narrowed to the tab in sight. It is
  // looked up anew at each use and follows the change of tabs.
  const dose = shown(page).getByRole('group', { name: '每次剂量' }).and(inSight(page));
  await startPrescription(page, hospital);
  // An injection starts with the dose of its pack, also as a further drug.
  await push(page, '/page_medicine_add', { prescriptionType: 3, draftOf: 'line' });
  await tap(page, '药品名');
  await find(page, '门冬胰岛素注射液');
  await expect(dose).toContainText('4');
  await goBack(page);
  // Drops this line, so that the injection chosen next is a fresh start on its own tab.
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();

  await page.getByRole('tab', { name: '注射液' }).click();
  await tap(page, '药品名');
  await find(page, '门冬胰岛素注射液');
  await expect(dose).toContainText('4');
  // The injection is left unfinished while a prescription is written on the other tab.
  await page.getByRole('tab', { name: '西药' }).click();
  await fillIn(page, '缬沙坦胶囊');
  await diagnose(page, '心悸');
  await goBack(page);
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();

  const drug = shown(page).getByRole('button', { name: '药品名' }).and(inSight(page));
  // The tab whose prescription was written starts empty, while the other one still has its drug.
  await expect(drug).toHaveText(/请选择/);
  await page.getByRole('tab', { name: '注射液' }).click();
  await expect(drug).toHaveText(/门冬胰岛素注射液/);
  expect(written(hospital)).toMatchObject({ status: 0, diagnoses: ['心悸'] });

  // Nor does a careless swipe from the edge drop it.
  await page.goBack();
  await expect(page.getByText('修改尚未保存，确定放弃？')).toBeVisible();
});

test('changes outlive an expired sign-in, but never hide what was written elsewhere meanwhile', async ({ page, hospital }) => {
  await startPrescription(page, hospital);
  await fillIn(page, '缬沙坦胶囊', { amount: 2 });
  await diagnose(page, '水肿');
  await tap(page, '添加用药信息');
  await tap(page, '药品名');
  await find(page, '呋塞米片');
  await tap(page, '药品名');
  // The sign-in expires at an awkward moment, with a saved prescription, an open line and a search
  // for another drug stacked on each other.
  hospital.api.answerNext('masterData/queryDrugFreqInfo', { code: 1008 });
  await shown(page).getByRole('searchbox').fill('缬沙坦');
  await signInAgain(page, hospital);
  await openChat(page, hospital);
  await tap(page, '继续编辑');
  await expect(shown(page).getByText('水肿')).toBeVisible();
  await tap(page, '添加用药信息');
  // The half-written line comes back with the drug chosen before the interrupted search.
  await expect(shown(page).getByRole('button', { name: '药品名' })).toHaveText(/呋塞米片/);
  await goBack(page);
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await expect(drugCard(page, '缬沙坦胶囊')).toContainText('x2');

  // Signed in on another phone, the doctor has changed it there.
  hospital.data.prescriptions.all.at(-1)!.list[0]!.drugAmount = 4;
  // The doctor's stored version is from before the change on the other phone. After signing in he
  // must see the hospital's 4 packs and not his own 2.
  hospital.api.answerNext('prescriptionOrder/submitPrescriptionOrder', { code: 1008 });
  await tap(page, '处方签名');
  await signInAgain(page, hospital);
  await openChat(page, hospital);
  await tap(page, '继续编辑');
  await expect(drugCard(page, '缬沙坦胶囊')).toContainText('x4');
});

test('after a failed save the doctor sees what was changed elsewhere beside his own words, and chooses', async ({ page, hospital }) => {
  await startPrescription(page, hospital);
  await fillIn(page, '缬沙坦胶囊');
  await diagnose(page, '水肿');
  await drugCard(page, '缬沙坦胶囊').click();
  // Four taps take the dose from 1 to 5, the number that stands for his own version below.
  await count(page, '每次剂量', 4);
  await tap(page, '下一步');
  hospital.api.answerNext('prescriptionOrder/submitPrescriptionOrder', { status: 500 });
  await goBack(page);
  // Dialogs can lie on top of each other, so this means the last one at the time of each use.
  const dialog = page.getByRole('dialog').last();
  await dialog.getByRole('button', { name: '确定' }).click();
  // The hospital couldn't be reached, and the doctor leaves nonetheless. His change now exists on
  // this phone alone.
  await dialog.filter({ hasText: '处方未能保存到医院' }).getByRole('button', { name: '确定' }).click();

  hospital.data.prescriptions.all.at(-1)!.list[0]!.perDosage = '2';
  await tap(page, '继续编辑');
  // Both versions are shown with the differing dose marked, first the 2 from elsewhere and then
  // his own 5.
  await expect(dialog.locator('mark')).toHaveText([/每次2/, /每次5/]);
  await dialog.getByRole('button', { name: '别处修改的' }).click();
  await expect(drugCard(page, '缬沙坦胶囊')).toContainText('每次剂量：2');
});

test('a prescription that is opened again takes along what stood open over it, and the half-written line is in the new one', async ({ page, hospital }) => {
  const rejected = hospital.data.prescriptions.all.findLast(({ refusedReason }) => refusedReason)!;
  await start(page, hospital);
  // Used twice. The second time it runs while the first editor, its line and a search are still
  // open.
  const openEditor = async () => {
    await push(page, '/page_prescription_service_list_for_doctor', undefined);
    await shown(page).getByRole('article').filter({ hasText: rejected.refusedReason }).getByRole('button', { name: '立即修改' }).click();
    await tapInWeb(page, '修改处方');
    await expect(shown(page).getByRole('button', { name: '提交处方' })).toBeVisible();
  };
  await openEditor();
  await tap(page, '添加用药信息');
  await tap(page, '药品名');
  await find(page, '呋塞米片');
  await tap(page, '药品名');
  // As from a notification, over the search for another drug.
  await openEditor();
  // Adding a drug in the new editor brings up the line that was begun in the old one.
  await tap(page, '添加用药信息');
  await expect(shown(page).getByRole('button', { name: '药品名' })).toHaveText(/呋塞米片/);
  // The studio, the list, the prescription and its line.
  await expect(pages(page)).toHaveCount(4);
});
