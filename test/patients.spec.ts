/*
 * Drives the doctor's patient pages in a browser: search, groups, the message to several patients
 * and the waiting list. Every test starts with openPatients, acts by the names a doctor sees, and
 * then checks the page or what the hospital recorded. An answer prepared with
 * hospital.api.answerNext has to stand before the click that asks for it. The message tests share
 * writeToTwo, which leaves a filled but unsent message on the page and hands back the chosen
 * names. A plain expect on hospital.data or callsOf does not wait, so it is best placed after
 * something visible has been awaited.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, goBack, openAs, pages, settled, shown, test } from './fixture';
import { signInAgain } from './prescribing';

async function openPatients(page: Page, hospital: Hospital): Promise<void> {
  await openAs(page, hospital);
  await page.getByRole('button', { name: '我的患者' }).click();
}

/**
 * hasText matches any part of a row's text. A name that also occurs in another row finds both, and
 * a click then fails in Playwright's strict mode.
 */
const patient = (page: Page, name: string) => shown(page).locator('.patient-row').filter({ hasText: name });
const openMenu = async (page: Page, item: string) => {
  await page.getByRole('button', { name: '更多操作' }).click();
  await page.getByRole('menuitem', { name: item }).click();
};

test('a search finds a patient and opens him; emptied, it finds the others', async ({ page, hospital }) => {
  // Index 30 needs at least 31 patients under 1001; the exclamation mark only quiets the type
  // checker, and with fewer the destructuring throws.
  const { patientName, phone } = hospital.data.patients.of(1001)[30]!;
  await openPatients(page, hospital);
  const search = page.getByRole('searchbox');
  await search.fill(phone);
  await page.getByRole('button', { name: '搜索', exact: true }).click();
  await expect(shown(page).getByRole('heading', { name: '搜索患者' })).toBeVisible();
  await expect(shown(page).locator('.patient-row')).toHaveCount(1);
  await patient(page, patientName).getByRole('button').click();
  await expect(shown(page).getByText(phone)).toBeVisible();
  // Two steps back undo the two pages opened above: first the patient, then the results.
  await goBack(page);
  await goBack(page);
  await page.getByRole('button', { name: '清除' }).click();
  await expect(shown(page).locator('.patient-row')).toHaveCount(20);
  // toMatchObject allows further fields in a call but not further calls, so the list must have
  // been queried exactly twice: once for the phone number, once for the emptied box.
  expect(hospital.api.callsOf('patient/queryPatientList')).toMatchObject([
    { keyWord: phone, queryType: '1' },
    { keyWord: '', queryType: '1' },
  ]);
});

test('an open consultation is one tap away, and a failed reload keeps the patients', async ({ page, hospital }) => {
  await openPatients(page, hospital);
  await patient(page, '陈思远').getByRole('button', { name: '回到诊室' }).click();
  await expect(shown(page).getByText('体检发现心电图 ST 段改变').first()).toBeVisible();
  await goBack(page);
  // The tab's badge asks the same way, before the list does.
  for (const _ of ['badge', 'list']) hospital.api.answerNext('patient/getPatientList', { status: 500 });
  await page.getByRole('button', { name: '我的患者' }).click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // The row comes from the first load. Finding it after the error message shows that the failure
  // did not empty the list.
  await expect(patient(page, '陈思远')).toBeVisible();
});

test('a group is made, filled, renamed and removed', async ({ page, hospital }) => {
  await openPatients(page, hospital);
  await page.getByRole('tab', { name: '患者分组' }).click();
  await openMenu(page, '新建分组');
  const dialog = page.getByRole('dialog');
  const confirm = dialog.getByRole('button', { name: '确认' });
  await dialog.getByRole('textbox').fill('术后康复');
  await settled(page);
  // Enter must leave the dialog open, because the click on its confirm button below still needs
  // it.
  await page.keyboard.press('Enter');
  // The first attempt fails and the dialog must keep the typed name: the second click sends it
  // without filling the box again.
  hospital.api.answerNext('patientGroups/add', { status: 500 });
  await confirm.click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await confirm.click();
  await expect(dialog).toHaveCount(0);
  expect(hospital.api.callsOf('patientGroups/add').at(-1)).toEqual({ groupName: '术后康复' });

  // The number is part of the button's name, so finding a group also checks its size. Two patients
  // are added and one is taken out, hence the later search for "心脏康复 1人".
  const group = (name: string, count: number) => page.getByRole('button', { name: `${name} ${count}人` });
  const openSettings = () => page.getByRole('button', { name: '分组设置' }).click();
  await group('术后康复', 0).click();
  await expect(shown(page).getByText('暂无患者')).toBeVisible();
  await openSettings();
  await page.getByRole('button', { name: '点击添加' }).click();
  // Confirming with nobody ticked must ask for a choice and stay on the page, where the ticking
  // then goes on.
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByText('请选择患者')).toBeVisible();
  const names = await shown(page).locator('.patient-row strong').allTextContents();
  for (const name of names.slice(0, 2)) await patient(page, name).getByRole('checkbox').click();
  // Leaving with unsaved ticks brings up a question. Cancelling it must keep both ticks, since the
  // next click saves them without ticking again.
  await goBack(page);
  await dialog.getByRole('button', { name: '取消' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(patient(page, names[1]!)).toBeVisible();

  await openSettings();
  await page.getByRole('button', { name: '点击添加' }).click();
  // Asking for a checked box proves that the member comes already ticked; the click therefore
  // takes him out.
  await patient(page, names[0]!).getByRole('checkbox', { checked: true }).click();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(patient(page, names[0]!)).toHaveCount(0);

  await openSettings();
  await page.getByRole('button', { name: '分组名称' }).click();
  await dialog.getByRole('textbox').fill('心脏康复');
  await confirm.click();
  await group('心脏康复', 1).click();
  await openSettings();
  await page.getByRole('button', { name: '删除分组' }).click();
  await confirm.click();
  await expect(pages(page)).toHaveCount(1);
  // The other group is awaited first. A count of 0 would also hold while the list is still empty,
  // and would then prove nothing about the removal.
  await expect(group('高血压随访', 58)).toBeVisible();
  await expect(group('心脏康复', 1)).toHaveCount(0);
});

/**
 * Chooses two patients, types a text and adds two pictures, without sending. Must be called where
 * the menu with 消息群发 can be reached.
 */
async function writeToTwo(page: Page): Promise<string[]> {
  await openMenu(page, '消息群发');
  // allTextContents does not wait for rows, so a first checkbox has to be there before the names
  // are read.
  await expect(shown(page).getByRole('checkbox').first()).toBeVisible();
  const names = await shown(page).locator('.patient-row strong').allTextContents();
  // The fourth row is ticked before the second, so the returned order differs from the order on
  // the page. At least four rows are needed.
  const chosen = [names[3]!, names[1]!];
  for (const name of chosen) await patient(page, name).getByRole('checkbox').click();
  await page.getByRole('button', { name: '确定' }).click();
  await page.getByRole('textbox', { name: '内容' }).click();
  // The signs < and & would damage the message if they went into its HTML unescaped.
  await page.keyboard.type('血压 <140 & 心率 >60');
  for (const count of [1, 2]) {
    // The wait begins before the click; begun afterwards, it could miss the event.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: '添加图片' }).click();
    await (await chooser).setFiles('test/pictures/qr-code.png');
    // The first picture must be in the editor before the second is added, so the count goes from 1
    // to 2.
    await expect(shown(page).locator('.ql-editor img')).toHaveCount(count);
  }
  return chosen;
}

test('a message with two pictures reaches the chosen patients as it was typed', async ({ page, hospital }) => {
  await openPatients(page, hospital);
  const chosen = await writeToTwo(page);
  await page.getByRole('button', { name: '确认' }).click();
  await expect(page.getByText('发送成功')).toBeVisible();
  await expect(pages(page)).toHaveCount(1);
  const picture = `<img src="${hospital.url}/storage/[^"]+">`;
  // The ids are compared in the order of ticking, and the list must hold this one message and no
  // other.
  expect(hospital.data.groupMessages).toMatchObject([{ patientIds: chosen.map((name) => hospital.data.patients.named(name).patientId) }]);
  // The pattern is anchored at both ends, so nothing may be added or lost. The typed "<140 &" has
  // to arrive as "&lt;140 &amp;", and each picture has to point to an address in the hospital's
  // storage.
  expect(hospital.data.groupMessages[0]!.html).toMatch(
    new RegExp(`^<p>血压 &lt;140 &amp; 心率 &gt;60</p>${picture}<p>\\n</p>${picture}<p>\\s+</p>$`),
  );
});

test('a message whose picture fails stays on the page, whole', async ({ page, hospital }) => {
  await openPatients(page, hospital);
  await writeToTwo(page);
  // One answer for each of the two pictures. Only the second carries the code 1, so a single
  // failing picture is enough to hold the whole message back.
  hospital.api.answerNext('common/upload', {});
  hospital.api.answerNext('common/upload', { code: 1 });
  const send = page.getByRole('button', { name: '确认' });
  await send.click();
  await expect(page.getByText('图片上传失败')).toBeVisible();
  expect(hospital.data.groupMessages).toHaveLength(0);
  await expect(shown(page).locator('.ql-editor img')).toHaveCount(2);
  // No answer is prepared this time. The same message goes out from the same page, and the
  // hospital ends up with one copy, not two.
  await send.click();
  await expect(page.getByText('发送成功')).toBeVisible();
  expect(hospital.data.groupMessages).toHaveLength(1);
});

test('a message is given up only when the doctor says so', async ({ page, hospital }) => {
  await openPatients(page, hospital);
  await writeToTwo(page);
  const answer = (text: string) => page.getByRole('dialog').getByRole('button', { name: text }).click();
  // Leaving is tried twice: cancelling the question keeps both pictures, agreeing to it leads back
  // to the single first page.
  await goBack(page);
  await answer('取消');
  await expect(shown(page).locator('.ql-editor img')).toHaveCount(2);
  await goBack(page);
  await answer('确定');
  await expect(pages(page)).toHaveCount(1);

  await writeToTwo(page);
  // The unsent message outlives the reload, which is why opening the menu item brings up a dialog
  // that can be answered with 放弃.
  await page.reload();
  await page.getByRole('button', { name: '我的患者' }).click();
  await openMenu(page, '消息群发');
  await answer('放弃');
  await goBack(page);
  await openMenu(page, '消息群发');
  // Once the list of patients stands there, a missing dialog means that the given-up message is
  // really gone, not that it is still to come.
  await expect(shown(page).getByRole('checkbox').first()).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a message that was interrupted waits for its own patients, and is not sent twice unasked', async ({ page, hospital }) => {
  await openPatients(page, hospital);
  const chosen = await writeToTwo(page);
  const answer = (text: string) => page.getByRole('dialog').getByRole('button', { name: text }).click();
  // The draft has to outlive this refused sending, a new sign-in and a reload.
  hospital.api.answerNext('patient/sendMultiWxMsg', { code: 1008 });
  await page.getByRole('button', { name: '确认' }).click();
  await signInAgain(page, hospital);
  await page.reload();
  await page.getByRole('button', { name: '我的患者' }).click();
  await openMenu(page, '消息群发');
  // A click near the corner of the barrier passes the dialog by without giving either answer, so
  // the draft is neither taken up nor dropped.
  await page.locator('.route-barrier').click({ position: { x: 20, y: 20 } });
  await patient(page, chosen[0]!).getByRole('checkbox').click();
  await page.getByRole('button', { name: '确定' }).click();
  // Only one of the two patients was chosen here, so the text written for both must not turn up.
  await expect(page.getByRole('textbox', { name: '内容' })).toHaveText('');
  await goBack(page);

  await openMenu(page, '消息群发');
  await expect(page.getByRole('dialog')).toContainText('上次写给2位患者的消息尚未发送');
  await answer('继续编辑');
  await expect(shown(page).getByText('血压 <140 & 心率 >60')).toBeVisible();
  await expect(shown(page).locator('.ql-editor img')).toHaveCount(2);
  const send = page.getByRole('button', { name: '确认' });
  // The message reaches the hospital although the page reports a network error; the count of 1
  // below shows it. Sending again would therefore make a second copy, and the app has to ask
  // first.
  hospital.api.answerNext('patient/sendMultiWxMsg', { isAnswerLost: true });
  await send.click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await send.click();
  await answer('取消');
  expect(hospital.data.groupMessages).toHaveLength(1);
  await send.click();
  await answer('确定');
  await expect(page.getByText('发送成功')).toBeVisible();
  // Both sides are sorted, so the order of the patients does not matter here. Two equal entries
  // are expected: the one whose answer was lost and the one the doctor confirmed.
  const patientIds = chosen.map((name) => hospital.data.patients.named(name).patientId).sort();
  expect(hospital.data.groupMessages.map((message) => message.patientIds.sort())).toEqual([patientIds, patientIds]);
  await openMenu(page, '消息群发');
  await expect(shown(page).getByRole('checkbox').first()).toBeVisible();
});

test('a waiting patient is accepted after a passed face check, from when his time has come', async ({ page, hospital }) => {
  hospital.data.signing.faceChecks.add(1001);
  await openPatients(page, hospital);
  await page.getByRole('button', { name: '待随诊患者' }).click();
  const card = (name: string) => shown(page).locator('article').filter({ hasText: name });
  await expect(card('赵文静')).toContainText('预约成功');
  // The text above has already shown that the card is loaded, so the missing button means that
  // this patient cannot be accepted yet.
  await expect(card('赵文静').getByRole('button')).toHaveCount(0);

  // The first try is broken off at the face check. It must leave the patient waiting and send no
  // doctorServerAdi call.
  await card('欧阳婉清').getByRole('button', { name: '接诊' }).click();
  await expect(shown(page).getByRole('heading', { name: '人脸识别' })).toBeVisible();
  await goBack(page);
  await expect(card('欧阳婉清')).toBeVisible();
  expect(hospital.api.callsOf('server/doctorServerAdi')).toHaveLength(0);

  await card('欧阳婉清').getByRole('button', { name: '接诊' }).click();
  // The button lies in a frame of its own, which locators of the outer page do not reach into.
  const start = page.frameLocator('iframe').getByRole('button', { name: '开始识别' });
  await expect(start).toBeVisible();
  await start.click();
  await expect(shown(page).getByRole('textbox', { name: '输入你想回复患者的话' })).toBeVisible();
  await goBack(page);
  // The remaining card is awaited first, so that the other one is not counted as gone merely
  // because the list is loading.
  await expect(card('赵文静')).toBeVisible();
  await expect(card('欧阳婉清')).toHaveCount(0);
});
