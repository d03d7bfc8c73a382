/*
 * Tests the writing of medical records: opening one from an order, saving it on leaving, signing
 * it and reading it. What the doctor types is kept on the phone until the hospital has it or the
 * doctor cancels, and most checks compare these two places. Pages are pushed directly with their
 * arguments, faults are queued before the step that meets them, and `recordOf` shows what the
 * hospital holds in the end.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { glimpse, goBack, shown } from './fixture';
import { expect, push, start, test } from './sources';

const orderId = 3001;

/** Opens the record of an order, as its chat does. */
async function openRecord(page: Page, hospital: Hospital, id = orderId): Promise<void> {
  await start(page, hospital);
  await push(page, '/page_illness_history', { argsOrderItemEntity: hospital.data.orders.find((order) => order.id === id) });
}

/**
 * Searches only the page in front and wants the whole name, since several buttons here share
 * words.
 */
const button = (page: Page, name: string) => shown(page).getByRole('button', { name, exact: true });
const complaint = (page: Page) => page.getByRole('textbox', { name: '主诉/现病史' });
const recordOf = (hospital: Hospital, id = orderId) => hospital.data.medicalRecords.of(id);

/**
 * Confirming the dialog is what sends the record to the hospital; declining it stays on the page.
 */
async function leave(page: Page): Promise<void> {
  await goBack(page);
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
}

/**
 * Fills what signing asks for. The quick phrases end up in the past history, joined by a comma as
 * "高血压,青霉素过敏".
 */
async function fillIn(page: Page): Promise<void> {
  await complaint(page).fill('头晕一周，晨起明显');
  await button(page, '快速填写').click();
  await button(page, '高血压').click();
  await button(page, '青霉素过敏').click();
  await button(page, '保存').click();
  // Not the exact `button` helper: the name of this one may hold more than the word itself.
  await shown(page).getByRole('button', { name: '诊断' }).click();
  await page.getByRole('searchbox').fill('原发性高血压');
  await button(page, '原发性高血压').click();
  for (const [name, text] of [['心率', '78'], ['收缩压', '150'], ['舒张压', '95'], ['医嘱', '按时服药']] as const) {
    await page.getByRole('textbox', { name }).fill(text);
  }
}

test('a record that was saved on leaving is reopened, signed and read', async ({ page, hospital }) => {
  await start(page, hospital);
  await push(page, '/page_chat', { orderItemEntity: hospital.data.orders.find(({ id }) => id === orderId) });
  await button(page, '更多').click();
  await button(page, '写病历').click();
  await complaint(page).fill('头晕');
  // Holds the answer back for half a second, so that the next steps meet a save still under way.
  hospital.api.answerNext('caseHistory/create', { delayMs: 500 });
  await leave(page);
  await glimpse(complaint(page));
  await button(page, '去提交').click();
  // State 0 is a record saved without a signature; signing takes it to 2.
  expect(recordOf(hospital)).toMatchObject({ state: 0, chiefComplained: '头晕', suggest: '' });
  // Put in on the hospital's side, not typed by the doctor. Signing has to send both back
  // unchanged, or the record would lose them.
  Object.assign(recordOf(hospital)!, { allergyHistory: '磺胺过敏', presentHistory: '一周前受凉' });

  await goBack(page);
  await page.getByRole('dialog').getByRole('button', { name: '取消' }).click();
  // The page closes without a question this time, as nothing was changed since it was opened.
  await button(page, '取消').click();
  await button(page, '去提交').click();
  // The past history is still empty, so this stops at the prompt and no signature page appears.
  await button(page, '病历签名').click();
  await expect(page.getByText('请输入既往病史')).toBeVisible();
  await fillIn(page);
  await button(page, '病历签名').click();
  await page.frameLocator('iframe').getByRole('button', { name: '确认签名' }).click();
  await button(page, '查看病历').click();

  await expect(shown(page)).toContainText('高血压,青霉素过敏');
  await expect(shown(page).getByText('原发性高血压')).toHaveCount(2);
  expect(recordOf(hospital)).toMatchObject({ state: 2, allergyHistory: '磺胺过敏', presentHistory: '一周前受凉' });
  await button(page, '原始病历').click();
  await expect(page.locator('.document-picture')).toHaveCount(1);
});

for (const { fate, fault } of [
  { fate: 'lost on its way', fault: { status: 500 } },
  { fate: 'refused', fault: { code: 1, msg: '系统繁忙' } },
]) {
  test(`a record whose loading is ${fate} can be loaded again, and is not touched meanwhile`, async ({ page, hospital }) => {
    hospital.api.answerNext('caseHistory/getCaseHistoryDetail', fault);
    // Two faults, one for opening the page and one for the first retry, so the retry button has to
    // come back.
    hospital.api.answerNext('caseHistory/getCaseHistoryDetail', fault);
    await openRecord(page, hospital, 3007);
    await button(page, '请重试').click();
    await expect(button(page, '请重试')).toBeVisible();
    await expect(complaint(page)).toHaveCount(0);
    // Leaves without a dialog, there being nothing written that could be saved.
    await goBack(page);
    await expect(page.getByRole('heading', { name: '写病历' })).toHaveCount(0);

    hospital.api.answerNext('caseHistory/getCaseHistoryDetail', fault);
    await push(page, '/page_illness_history', { argsOrderItemEntity: hospital.data.orders.find(({ id }) => id === 3007) });
    await button(page, '请重试').click();
    await expect(complaint(page)).toHaveValue(/双下肢水肿/);
    // A form that never loaded must not be saved: its empty fields would replace what the hospital
    // has.
    expect(hospital.api.callsOf('caseHistory/create')).toHaveLength(0);
  });
}

test('a record that could not be saved stays on the phone, and the order gets only one', async ({ page, hospital }) => {
  await openRecord(page, hospital);
  await fillIn(page);
  // Three failed saves follow: a refusal with a message, which the dialog repeats, one with an
  // empty message, and a phone that is offline. The last two fall back to the text that the
  // content stays on the phone.
  hospital.api.answerNext('caseHistory/create', { code: 1, msg: '系统繁忙' });
  await leave(page);
  await page.getByRole('dialog').filter({ hasText: '系统繁忙' }).getByRole('button', { name: '取消' }).click();
  await expect(complaint(page)).toHaveValue('头晕一周，晨起明显');
  hospital.api.answerNext('caseHistory/create', { code: 1, msg: '' });
  await leave(page);
  await page.getByRole('dialog').filter({ hasText: '已写的内容会留在本机' }).getByRole('button', { name: '取消' }).click();
  await page.context().setOffline(true);
  await complaint(page).fill('头晕两周，晨起明显');
  await leave(page);
  // This time the doctor leaves all the same, and the draft has to be there when the record is
  // opened again.
  await page.getByRole('dialog').filter({ hasText: '已写的内容会留在本机' }).getByRole('button', { name: '确定' }).click();
  await expect(complaint(page)).toHaveCount(0);
  await page.context().setOffline(false);
  await openRecord(page, hospital);
  // Nor does its failure stand in the way of a doctor whom a link has led elsewhere meanwhile.
  hospital.api.answerNext('caseHistory/create', { code: 1, msg: '系统繁忙', delayMs: 500 });
  await leave(page);
  // Jumps home while the refusal is still on its way. It may then appear only as a passing notice,
  // since a dialog would ask about a page that is gone.
  await page.evaluate(async () => (await window.source('/src/core/navigation/index.ts')).nav.reset('/'));
  await expect(page.getByRole('alert')).toHaveText('病历未能保存到医院，已写的内容会留在本机');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await openRecord(page, hospital);
  await expect(complaint(page)).toHaveValue('头晕两周，晨起明显');

  // The server has written it down, but its answer is lost.
  const { orders, medicalRecords } = hospital.data;
  const [sent] = hospital.api.callsOf('caseHistory/create');
  // Writes an earlier request straight into the hospital's data, so the order has a record of
  // which the app was never told. The signing below must take up that one.
  medicalRecords.write(orders.find(({ id }) => id === orderId)!, sent as never);
  hospital.api.answerNext('caseHistory/submitEmr', { status: 500 });
  await button(page, '病历签名').click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await expect(complaint(page)).toBeVisible();

  // With automatic signing for this doctor no signature page opens, and the submit ends directly
  // in success.
  hospital.data.signing.automatic.add(1001);
  await button(page, '病历签名').click();
  await expect(page.getByText('提交成功')).toBeVisible();
  await expect(complaint(page)).toHaveCount(0);
  expect(recordOf(hospital)!.state).toBe(2);
});

test('a half-written record survives the back key and a restart, until the doctor cancels', async ({ page, hospital }) => {
  await openRecord(page, hospital);
  await complaint(page).fill('头晕');
  // The browser's own way back, after which no dialog is answered: the text has to be kept without
  // being asked for.
  await page.goBack();
  await expect(complaint(page)).toHaveCount(0);
  await openRecord(page, hospital);
  await expect(complaint(page)).toHaveValue('头晕');
  // Phrases go behind what is written already.
  const history = shown(page).getByRole('textbox', { name: '既往病史' });
  await history.fill('痛风');
  await button(page, '快速填写').click();
  await button(page, '吸烟').click();
  await button(page, '保存').click();
  await expect(history).toHaveValue('痛风,吸烟');
  // Cancelling and confirming throws the draft away, which the empty field after the next opening
  // proves.
  await button(page, '取消').click();
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await openRecord(page, hospital);
  await expect(complaint(page)).toHaveValue('');
  // Nor does the hospital get a record that was opened by mistake.
  await leave(page);
  await expect(complaint(page)).toHaveCount(0);
  // Covers the whole test: neither the back key, nor cancelling, nor leaving an empty record may
  // create one.
  expect(hospital.api.callsOf('caseHistory/create')).toHaveLength(0);
});

test('a card without its record or its document opens a page that says so', async ({ page, hospital }) => {
  await start(page, hospital);
  await push(page, '/pageIllnessHistoryDetailHistory', {});
  await expect(page.getByText('暂无内容')).toBeVisible();
  await goBack(page);
  await push(page, '/pageIllnessHistoryDetailHistory', { caseHistoryId: 902 });
  await button(page, '原始病历').click();
  // A fixed wait, because the check is that the page is still there; looking at once could pass
  // before it had time to close or change.
  await page.waitForTimeout(500);
  await expect(page.getByRole('heading', { name: '电子病历', exact: true })).toBeVisible();
});
