/*
 * Follows examinations from the recommendation in a chat to the uploaded report, and visits the
 * neighbouring pages for medication requests, apply orders and the drug guide. Each test starts
 * the app on a hospital of its own, opens a page with `push` and works on the page in sight
 * through `button`, `field` and `card`. What arrived is read from the recorded calls or from the
 * hospital's data. `answerNext` makes a coming answer fail, lag or get lost, so it is called
 * before the tap that sends the request.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { shown, tapTwice } from './fixture';
import { expect, push, start, test } from './sources';

const photo = { name: 'photo.png', mimeType: 'image/png', buffer: Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==', 'base64') };
/**
 * Comma, hash, space and percent sign can break a list of addresses or an address itself. Each
 * becomes an underscore on the way, which makes the name `a_b_1_50_.pdf`.
 */
const oddlyNamed = { name: 'a,b#1 50%.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4 blood count') };

/**
 * Pages beneath the one in sight stay in the document, so the search is limited to the top one.
 * Dialogs are looked up through `page` instead.
 */
const button = (page: Page, name: string | RegExp) => shown(page).getByRole('button', { name });
const field = (page: Page, name: string) => shown(page).getByRole('textbox', { name });
const card = (page: Page, text: string) => shown(page).getByRole('article').filter({ hasText: text });
const uploaded = (hospital: Hospital) => hospital.api.callsOf('detectionReport/add');

async function choose(page: Page, file: typeof photo, open: () => Promise<void>): Promise<void> {
  // Waiting for the chooser starts together with the tap; started after it, the wait could miss
  // the event.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), open()]);
  await chooser.setFiles(file);
}

async function attach(page: Page): Promise<void> {
  await choose(page, oddlyNamed, () => button(page, '点击上传').click());
  // The name must stand in the form before a test goes on to save.
  await expect(shown(page).getByText(oddlyNamed.name)).toBeVisible();
}

/** Opens the form for the report of an order, and writes what belongs to every report. */
async function writeReport(page: Page): Promise<void> {
  await field(page, '报告名称').fill('动态血压报告');
  await button(page, '检测时间').click();
  // The picker is confirmed without a choice, so the report gets today as its day.
  await page.getByRole('button', { name: '确定' }).click();
  await field(page, '检测机构').fill('杭州仁和医院');
}

test('an examination goes from the chat to its patient, and its report comes back with a file that opens', async ({ page, hospital, request }) => {
  // The patient buys without delay, because the list of orders is opened soon after the
  // recommendation.
  hospital.data.examinations.buyAfterMs = 0;
  await start(page, hospital);
  await push(page, '/page_chat', { orderItemEntity: hospital.data.orders.find(({ id }) => id === 3001) });
  await button(page, '更多').click();
  await button(page, '发送检测产品').click();
  await shown(page).getByRole('searchbox').fill('血脂');
  await button(page, '推荐血脂七项').click();
  await page.getByRole('button', { name: '改价' }).click();
  // The tap beside the dialog sends nothing and closes it, so the product is chosen anew.
  await page.mouse.click(180, 780);
  await button(page, '推荐血脂七项').click();
  const dialog = page.getByRole('textbox', { name: '改价' });
  await page.getByRole('button', { name: '改价' }).click();
  // The prices lie one cent outside the range at either end: 79.99 is refused, while the 80
  // entered afterwards is accepted.
  for (const [price, complaint] of [['', '请输入价格'], ['79.99', '超出了可修改范围，请重新输入'], ['100.01', '超出了可修改范围，请重新输入']] as const) {
    await dialog.fill(price);
    await page.getByRole('button', { name: '确定' }).click();
    await expect(page.getByRole('alert')).toHaveText(complaint);
  }
  await dialog.fill('80');
  // The hospital carries out the recommendation but its answer is lost. The chat must then show it
  // once, neither missing nor doubled, and without an error.
  hospital.api.answerNext('detectionReport/sendDetection', { isAnswerLost: true });
  await page.getByRole('button', { name: '确定' }).click();
  await expect(button(page, /血脂七项 ¥80\.0/)).toHaveCount(1);
  await expect(page.getByText('网络连接不可用，请稍后重试')).toHaveCount(0);

  await push(page, '/pageExamineServiceList', null);
  // `exact` matters: the label of an order that already has a report, 已上传检测报告, contains this one.
  await card(page, '血脂七项').first().getByRole('button', { name: '上传检测报告', exact: true }).click();
  await writeReport(page);
  await shown(page).getByRole('radio', { name: '附件' }).check();
  await attach(page);
  await button(page, '保存').click();
  await card(page, '血脂七项').first().getByRole('button', { name: '已上传检测报告' }).click();
  await expect(shown(page).getByText('动态血压报告')).toBeVisible();

  const [{ reportImgs, attachedFiles }] = uploaded(hospital) as [{ reportImgs?: string; attachedFiles: string }];
  expect(reportImgs).toBeUndefined();
  // The file is fetched outside the page and compared byte by byte, so a mangled name can't hide a
  // lost or changed content.
  const file = await request.get(attachedFiles);
  expect((await file.body()).equals(oddlyNamed.buffer)).toBe(true);
  await button(page, 'a_b_1_50_.pdf').click();
  await expect(page.frameLocator('iframe').locator('img').first()).toBeVisible();
});

test('a report asks for what is missing, and sends pictures or files, never both', async ({ page, hospital }) => {
  await start(page, hospital);
  await push(page, 'PageExamineServiceUpload', 6001);
  // The form names one gap at a time, so the calls below follow the order of its checks and fill
  // each gap before the next.
  const complain = async (text: string) => {
    await button(page, '保存').click();
    await expect(page.getByRole('alert')).toHaveText(text);
  };
  await complain('请填写报告名称');
  await writeReport(page);
  await complain('请上传纸质报告');
  await button(page, '上传报告').click();
  await choose(page, photo, () => page.getByRole('button', { name: '相册' }).click());
  await expect(button(page, '查看报告1')).toBeVisible();
  // The picture chosen before doesn't count for this kind of report, so saving asks for a file.
  await shown(page).getByRole('radio', { name: '附件' }).check();
  await complain('请上传附件');
  await attach(page);
  await choose(page, { ...oddlyNamed, name: '第二份.pdf' }, () => button(page, '点击上传').click());
  // After the first tap the second file moves into the place of the deleted one, and the second
  // tap must not take it too.
  await tapTwice(button(page, `删除${oddlyNamed.name}`));
  await expect(shown(page).locator('.attachment')).toContainText(['第二份.pdf']);
  // The remaining file stays out of what is sent, although it was attached: the call below holds
  // pictures only.
  await shown(page).getByRole('radio', { name: '纸质报告' }).check();
  await button(page, '保存').click();
  await expect.poll(() => uploaded(hospital).length).toBe(1);
  // `setHours` returns milliseconds, here those of today's midnight in local time.
  const midnight = new Date().setHours(0, 0, 0, 0);
  // The pattern allows no comma, so exactly one picture's address is sent.
  expect(uploaded(hospital)).toEqual([
    { detectionTime: midnight, reportImgs: expect.stringMatching(/^http[^,]+$/), reportOrg: '杭州仁和医院', reportTitle: '动态血压报告', serviceOrderId: 6001 },
  ]);
});

test('a report whose answer got lost is not stored twice, and one that was left in the middle is still there', async ({ page, hospital }) => {
  await start(page, hospital);
  await push(page, 'PageExamineServiceUpload', 6001);
  await writeReport(page);
  await shown(page).getByRole('radio', { name: '附件' }).check();
  await attach(page);
  // The reload ends the running app, so what the form shows later was kept on the phone.
  await page.reload();
  await expect(page.getByRole('button', { name: '工作室', exact: true })).toBeVisible();
  // Drafts belong to their order: 6002 starts empty while 6001 keeps its text.
  await push(page, 'PageExamineServiceUpload', 6002);
  await expect(field(page, '报告名称')).toHaveValue('');
  await button(page, '返回').click();
  await push(page, 'PageExamineServiceUpload', 6001);
  await expect(field(page, '报告名称')).toHaveValue('动态血压报告');
  await expect(shown(page).getByText(oddlyNamed.name)).toBeVisible();

  // The hospital stores the report, but neither its answer nor the order arrives.
  hospital.api.answerNext('detectionReport/add', { isAnswerLost: true });
  // Answers are used up in order. The empty one lets a request for the order pass as usual, so
  // that the failure hits the one after it.
  hospital.api.answerNext('detectionReport/order/detail', {});
  hospital.api.answerNext('detectionReport/order/detail', { status: 500 });
  await button(page, '保存').click();
  await expect(page.getByRole('alert')).toHaveText('网络连接不可用，请稍后重试');
  // The report is stored under the first title, so a changed one is refused. With the first title
  // restored, saving counts as done and the form closes without another upload.
  await field(page, '报告名称').fill('动态心电图报告');
  await button(page, '保存').click();
  await expect(page.getByRole('alert')).toHaveText('该订单的报告已经上传，不能再修改');
  await field(page, '报告名称').fill('动态血压报告');
  await button(page, '保存').click();
  await expect(button(page, '保存')).toHaveCount(0);
  expect(uploaded(hospital)).toHaveLength(1);
});

test('a form that the doctor leaves on purpose starts anew', async ({ page, hospital }) => {
  await start(page, hospital);
  await push(page, 'PageExamineServiceUpload', 6001);
  await field(page, '报告名称').fill('动态血压报告');
  await button(page, '返回').click();
  // Confirming the question throws the draft away, unlike the reload in the test before.
  await page.getByRole('button', { name: '确定' }).click();
  await push(page, 'PageExamineServiceUpload', 6001);
  await expect(field(page, '报告名称')).toHaveValue('');
});

test('an order that could be loaded takes its application form', async ({ page, hospital }) => {
  hospital.api.answerNext('detectionReport/order/detail', { status: 500 });
  await start(page, hospital);
  await push(page, '/pageExamineOrderDetail', 6001);
  await expect(button(page, '请重试')).toBeVisible();
  // While the order is missing, the page must not claim a state for it.
  await expect(shown(page).getByText('服务中')).toHaveCount(0);
  await button(page, '请重试').click();
  await button(page, '上传检测申请单').click();
  await choose(page, photo, () => page.getByRole('button', { name: '相册' }).click());
  await expect(button(page, '检测申请单1')).toBeVisible();
  expect(hospital.data.examinations.find(6001)?.applyFormUrl).toMatch(/^http/);
});

test('products and orders belong to the newest choice', async ({ page, hospital }) => {
  await start(page, hospital);
  await push(page, '/pageExamineList', 3001);
  await expect(shown(page).getByRole('article')).toHaveCount(10);
  // The answer to the first tab takes 600 ms, so that of the second overtakes it.
  hospital.api.answerNext('product/list', { delayMs: 600 });
  await shown(page).getByRole('tab', { name: '心脑血管' }).click();
  await shown(page).getByRole('tab', { name: '凝血' }).click();
  await expect(shown(page).getByRole('article')).toHaveText([/凝血四项/]);
  // After 700 ms the late answer has had time to arrive, and must not have replaced the newer
  // list.
  await page.waitForTimeout(700);
  await expect(shown(page).getByRole('article')).toHaveText([/凝血四项/]);
  await shown(page).getByRole('tab', { name: '全部' }).first().click();
  await expect(shown(page).getByRole('article')).toHaveCount(10);
  // There is one request for the opening and one for each tap; category 1 was asked for, though
  // its answer was no longer wanted.
  expect(hospital.api.callsOf('product/list').map(({ cateCode }) => cateCode)).toEqual(['', '1', '103', '0']);

  await push(page, '/pageExamineServiceList', null);
  await button(page, /^受检人/).click();
  const first = shown(page).locator('.patient-row').first();
  // The name is read from the screen and its id from the data, so the test doesn't depend on who
  // stands first.
  const name = await first.locator('strong').innerText();
  const { patientId } = hospital.data.patients.named(name);
  await first.getByRole('button').click();
  await expect(button(page, /^受检人/)).toContainText(name);
  await expect.poll(() => hospital.api.callsOf('order/jcfw/list').at(-1)).toMatchObject({ patientId });
  await button(page, /^受检人/).click();
  await button(page, '返回').click();
  await expect(shown(page).getByRole('article')).toHaveCount(10);
  // Without a patient the field is left out, not sent empty.
  expect(hospital.api.callsOf('order/jcfw/list').at(-1)).not.toHaveProperty('patientId');
});

test('a medication request opens its chat once it is accepted, and is accepted again without harm', async ({ page, hospital }) => {
  await start(page, hospital);
  await push(page, '/pageMedicationList', null);
  const request = shown(page).getByRole('button', { name: /^王建国/ });
  // The refusal comes as a code in the answer, and its message is shown as it is.
  hospital.api.answerNext('server/doctorServerAdi', { code: 1, msg: '患者已取消' });
  await request.click();
  await expect(page.getByRole('alert')).toHaveText('患者已取消');
  // The request stays in the list after it was accepted. The second round accepts it again, and
  // the chat must still hold a single greeting.
  for (let time = 0; time < 2; time++) {
    await request.click();
    await expect(shown(page).getByText('已收到你的用药申请')).toHaveCount(1);
    await button(page, '返回').click();
    await expect(request).toBeVisible();
  }
});

test('an apply order shows its pharmacy and its prescription, and nothing before it is loaded', async ({ page, hospital }) => {
  await start(page, hospital);
  await push(page, '/pageApplyOrderList', null);
  hospital.api.answerNext('applyOrder/detail', { status: 500 });
  await card(page, '呋塞米片').first().getByRole('button', { name: '查看详情' }).click();
  await expect(button(page, '请重试')).toBeVisible();
  await expect(shown(page).getByText('已完成')).toHaveCount(0);
  await button(page, '请重试').click();
  await expect(shown(page).getByText('药店已接单 请患者三日内到店取药')).toBeVisible();
  await button(page, '查看处方').click();
  await expect(shown(page).locator('main img')).toBeVisible();
});

test('the guide finds a drug by its pinyin', async ({ page, hospital }) => {
  await start(page, hospital);
  await push(page, '/page_medicine_search_for_guide', null);
  // These are the first letters of the syllables xie, sha and tan.
  await shown(page).getByRole('searchbox').fill('xst');
  await button(page, /^缬沙坦胶囊\(缬沙坦\)/).first().click();
  // A list of patterns demands exactly eight paragraphs, in this order.
  await expect(shown(page).getByRole('paragraph')).toHaveText([/^产品名称：缬沙坦胶囊/, /^通用名：/, /^包装规格/, /^厂商/, /^适应症/, /^用法用量/, /^注意事项/, /^贮藏/]);
});
