/*
 * Checks how the messages of a consultation room read and where their buttons lead, in a real page
 * that talks to a hospital whose data and answers each test arranges for itself. Messages go into
 * the room of an order through hospital.data.rooms, either before openRoom, so that the page finds
 * them in the history, or after it, so that they arrive live. The tests then read the rows that
 * openRoom returns, or click in them and look at the page's own navigation. Tables of contents and
 * of buttons drive the two long loops, so a new kind of card usually needs just another entry
 * there.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { goBack } from './fixture';
import { expect, push, start, test } from './sources';

/** Opens the consultation room of an order, and tells where its messages stand. */
async function openRoom(page: Page, hospital: Hospital, orderId: number) {
  const order = hospital.data.orders.find(({ id }) => id === orderId)!;
  await start(page, hospital);
  await push(page, '/page_chat', { orderItemEntity: order });
  const rows = page.locator('.message-row');
  // The room needs at least one message that shows a row, or this wait runs out. Without the wait
  // a test could read or count the rows before the history is drawn.
  await expect(rows.first()).toBeAttached();
  return { rows, roomId: order.roomId };
}

/** What a row says; pictures within a text by their names. */
const readRow = (row: Element) => {
  // The pictures are replaced in a copy, so that reading a row leaves the page itself untouched.
  const copy = row.cloneNode(true) as Element;
  // A picture with an empty alt is replaced by the empty string and leaves no trace, while one
  // named 微笑 reads as {微笑}.
  for (const picture of copy.querySelectorAll('img')) picture.replaceWith(picture.alt && `{${picture.alt}}`);
  return copy.textContent;
};

const drug = { drugName: '甲', genericName: '乙', drugAmount: 2, specification: '5mg', frequency: '每日1次', manufacturer: '丙' };
/**
 * The labels follow each other without a space because textContent joins the elements of a card
 * with nothing in between.
 */
const drugText = '甲(乙)X2规格: 5mg用法: 每日1次药房: 丙';
const herb = { drugName: '黄芪', drugAmount: 30, useUnit: 'g', perDosage: '7', boilUsage: 1, drugUsage: '口服', frequency: '每日2次', boilName: '饮片' };
const herbText = '煎制法：遵医嘱用法：口服频次：每日2次加工方式：饮片';
const diagnosisList = ['A', 'B'];
/**
 * Without a drugs list this content belongs to the unshowable ones; the table of texts spreads it
 * and adds the list.
 */
const request = { patientName: '王', patientSex: 1, patientAge: 30, disease: 'D', diseaseDesc: 'E' };

/**
 * The texts are compared in full, so a stray space fails. Neighbouring entries differ in the one
 * thing they test: with one drug listed, a drugCount of 3 adds no dots and 4 does. Durations keep
 * counting hours beyond a day: 90061 s is 25 × 3600 + 61, hence 25:01:01. The largest one, 2 ** 53
 * s, leaves 2192 s after its whole hours, which is 36:32.
 */
const texts: [type: number, content: object, text: string][] = [
  [1, { text: 'a[Happy]b' }, 'a{微笑}b'],
  [1, { text: '[happy] [Nice][Puzzled]' }, '[happy] {点赞}{疑问}'],
  [1, { text: '共 $20，见 images/a.png $' }, '共 $20，见 images/a.png $'],
  [1, { text: '<p>a&nbsp;b</p><br><b>x</b>' }, 'a b<b>x</b>'],
  [10, { patientName: '王', patientSex: 2, patientAge: 30, patientDiseaseDesc: '咳', urls: [] }, '王(女 30岁)咳图片'],
  [35, { diagnose: 'X', suggest: '' }, '诊疗病历临床诊断: X \n去签名'],
  [40, { diagnose: 'X', suggest: 'Y' }, '诊疗病历临床诊断:X \n建议：Y查看病历'],
  [210, { diagnose: 'X' }, '诊疗病历临床诊断: X \n去提交'],
  [70, { type: 1, diagnosisList, drugList: [drug], drugCount: 3 }, `临床诊断： A B${drugText}去签名`],
  [70, { diagnosisList, drugList: [drug], drugCount: 4 }, `临床诊断： A B${drugText}......去签名`],
  [230, { type: 4, diagnosisList, drugList: [{}] }, '临床诊断：A B()X0规格: 用法: 药房: 继续编辑'],
  [230, { type: 2, drugList: [herb], drugCount: 4 }, `临床诊断：Rp（中草药）7副黄芪 30g （）....${herbText}继续编辑`],
  [75, { orderNo: 'R1' }, '处方【R1】等待药师审核'],
  [75, {}, '处方等待药师审核'],
  [80, {}, '您的处方申请被驳回'],
  [90, {}, '处方【】已开具，已发送给患者'],
  [601, { productName: 'P', price: 128 }, '检测产品P¥128.0'],
  [601, { price: 99.5 }, '检测产品¥99.5'],
  [601, {}, '检测产品¥0.0'],
  [701, { type: 5, durationSeconds: 59 }, '通话时长00:59'],
  [701, { type: 4, durationSeconds: 90061 }, '通话时长25:01:01'],
  [701, { type: 4, durationSeconds: 2 ** 53 }, '通话时长2501999792983:36:32'],
  [701, { type: 10 }, '异常挂断'],
  [701, { type: 6 }, ''],
  [3001, { ...request, drugs: [{ drugName: '甲', drugAmount: 2 }] }, '王(男 | 30岁)诊断结论或病情主诉：D病情描述：E药品信息：甲x2'],
  [3002, {}, '您好，我是林若溪医生，已收到你的用药申请，将尽快处理，请稍后。'],
];

/**
 * Each of these lacks something its card needs: the drugs are an empty list, the age and the
 * pictures are absent, or there is no drugs list at all.
 */
const unshowable: [type: number, content: object][] = [
  [230, { type: 2, drugList: [] }],
  [10, { patientName: '王', patientSex: 2, patientDiseaseDesc: '咳' }],
  [3001, request],
];

test('each message reads as it should, and one without its content shows nothing', async ({ page, hospital }) => {
  const { rows, roomId } = await openRoom(page, hospital, 3001);
  let rpId = 100;
  // Each message gets an rpId of its own, counted up from 101. The content is spread last, so a
  // field in it would win over these defaults.
  const post = (messageType: number, content: object) => hospital.data.rooms.post(roomId, { messageType, from: 100, rpId: ++rpId, ...content });
  // The message is posted anew on every attempt, since one that was posted before the page listens
  // may never arrive live. Once it shows, the table below can rely on live delivery and post each
  // entry just once.
  await expect(async () => {
    post(1, { text: '听得到吗' });
    await expect(rows.last()).toHaveText('听得到吗', { timeout: 500 });
  }).toPass();
  for (const [type, content, text] of texts) {
    // The unshowable messages come before every entry, so that they are tried after each kind of
    // card and not just after one.
    for (const [badType, badContent] of unshowable) post(badType, badContent);
    // The row that stood last is kept for the failure message alone, because a wrong text may
    // depend on what came before it.
    const former = await rows.last().evaluate(readRow);
    post(type, content);
    // The soft expectation lets the loop go on after a wrong text, so one run reports all the
    // entries that fail.
    await expect.soft(async () => expect(await rows.last().evaluate(readRow)).toBe(text), `${type} after ${former}`).toPass({ timeout: 3000 });
  }
  // The request without drugs was posted before every entry, yet only the one with drugs may have
  // left a row.
  await expect(rows.filter({ hasText: '病情主诉' })).toHaveCount(1);
  // The table posts three medical records, of the types 35, 40 and 210, and a later one takes the
  // place of the earlier, so one row remains.
  await expect(rows.filter({ hasText: '诊疗病历' })).toHaveCount(1);
});

test('a message that breaks costs only its own row, in the history and live', async ({ page, hospital }) => {
  const { roomId } = hospital.data.orders.find(({ id }) => id === 3001)!;
  const say = (text: string) => hospital.data.rooms.post(roomId, { messageType: 1, from: 100, text });
  say('坏');
  say('先');
  const messages = hospital.data.rooms.messagesOf(roomId);
  // The history is given newest first, with two entries in front that are no message objects at
  // all: null and a bare string. The total counts them too.
  hospital.api.get('chat/history', {}, () => ({ total: messages.length + 2, data: [null, '坏', ...messages.toReversed()] }));
  // The script has to be registered before openRoom loads the page, as it runs ahead of the page's
  // own code. It makes replaceAll throw for the text 坏 alone, which stands in for a card that
  // fails while it is drawn.
  await page.addInitScript(() => {
    const whole = Object.getOwnPropertyDescriptor(String.prototype, 'replaceAll')!.value as () => string;
    String.prototype.replaceAll = function (this: string, ...args: []) {
      if (String(this) === '坏') throw new Error('a card with a fault');
      return whole.apply(this, args);
    };
  });
  const { rows } = await openRoom(page, hospital, 3001);
  // 先 was posted after the message that breaks, so seeing it last shows that the rest of the
  // history survived.
  await expect(rows.last()).toHaveText('先');
  await expect(async () => {
    // The same pair again, now live: the broken message goes first, and the one after it must
    // still get its row.
    say('坏');
    say('后');
    await expect(rows.last()).toHaveText('后', { timeout: 500 });
  }).toPass();
  await expect(rows.filter({ hasText: '坏' })).toHaveCount(0);
});

test('a message can not lead the doctor to sign on a page of somebody else', async ({ page, hospital }) => {
  const { roomId } = hospital.data.orders.find(({ id }) => id === 3007)!;
  const signUrl = 'http://127.0.0.1:9/sign';
  hospital.data.rooms.post(roomId, { messageType: 35, from: 100, diagnose: 'X', signUrl });
  // The prescription cards that are already in the room get the foreign address as well, by
  // changing the stored messages before the page loads them.
  for (const message of hospital.data.rooms.messagesOf(roomId)) if (message.messageType === 70) message.signUrl = signUrl;
  const { rows } = await openRoom(page, hospital, 3007);
  const signOf = (text: string) => rows.filter({ hasText: text }).getByRole('button', { name: '去签名' });
  // The record has no address but the one in its message, so the click ends in a notice and no
  // frame is opened.
  await signOf('诊疗病历').click();
  await expect(page.getByText('暂时无法签名，请稍后重试')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  // The prescription can be signed all the same, because its address comes from the hospital and
  // not from the message.
  await signOf('临床诊断：').click();
  await expect(page.locator('iframe')).toHaveAttribute('src', `${hospital.url}/sign/prescription/8001`);
});

/**
 * The token may be any non-empty value, but the ids have to follow it in this order and end the
 * address.
 */
const prescription = (ids: string) => ({ title: '处方详情', url: expect.stringMatching(new RegExp(`/d/rp\\?token=[^&]+&${ids}$`)) });

/**
 * The arguments are matched in part, so a page may receive more than is listed here. The last
 * entry is a plain number and has to be equal.
 */
const steps: [button: string, route: string, args: unknown][] = [
  ['去签名', '/page_web_view_sign_page', { title: '处方签名', pId: 8001, url: expect.stringContaining('/sign/prescription/8001') }],
  ['继续编辑', '/page_medicine_detail_edit', { id: 8002 }],
  ['药师审核', '/page_web_view', prescription('serviceOrderId=3007&prescriptionId=8003')],
  ['查看', '/page_web_view', prescription('orderId=8005&prescriptionId=8005')],
  ['去提交', '/page_illness_history', { argsOrderItemEntity: { id: 3007, caseHistoryId: 901 } }],
  ['点击查看', '/page_visit_form_webView', { title: '随访表单', url: expect.stringMatching(/\/wx\/follow\/detail\?accountId=1001&taskId=7$/) }],
  ['检测产品', '/pageExamineDetail', { id: 301, price: 128 }],
  ['患教资料', '/pagePagePatientArticleDetail', 12],
];

test('cards lead to what they tell of', async ({ page, hospital }) => {
  const { rows } = await openRoom(page, hospital, 3007);
  const topPage = () =>
    page.evaluate(async () => {
      const { topPage } = (await window.source('/src/core/navigation/index.ts')).nav;
      return { name: topPage?.name, args: topPage?.arguments };
    });
  for (const [button, route, args] of steps) {
    await test.step(button, async () => {
      // The names of these two buttons go on after the label, so they are matched by a part. The
      // others need the exact name, since 查看 is also a part of 点击查看 and 查看评价.
      const exact = !button.startsWith('检测') && !button.startsWith('患教');
      await rows.getByRole('button', { name: button, exact }).click();
      await expect.poll(async () => (await topPage()).name).toBe(route);
      expect(await topPage()).toMatchObject({ args });
      await page.evaluate(async () => (await window.source('/src/core/navigation/index.ts')).nav.topPage?.close());
      // The next button can be clicked only when the chat is on top again.
      await expect.poll(async () => (await topPage()).name).toBe('/page_chat');
    });
  }
  // The medical record may have changed the order.
  await expect.poll(() => hospital.api.callsOf('server/checkOrder').length).toBe(2);
});

test('a link opens one page, and none when the server refuses or the doctor has left', async ({ page, hospital }) => {
  const { rows } = await openRoom(page, hospital, 3007);
  const link = rows.getByRole('button', { name: '药师审核' });
  const path = 'prescriptionOrder/getPrescriptionOrder';
  const openPages = () =>
    page.evaluate(async () => {
      const { nav } = await window.source('/src/core/navigation/index.ts');
      return nav.routes.filter(({ isOpen }) => isOpen).map(({ name }) => name);
    });
  // The list is taken with the chat on top, so its last entry is the chat; the final check relies
  // on that.
  const before = await openPages();
  hospital.api.answerNext(path, { code: 5001, msg: '处方已删除' });
  await link.click();
  await expect(page.getByText('处方已删除')).toBeVisible();
  expect(await openPages()).toEqual(before);

  let answers = 0;
  // The listener is added after the refused request, so it counts the answers to the two clicks
  // that follow.
  page.on('requestfinished', (request) => void (request.url().includes(path) && answers++));
  // The second click comes while the first answer is still on its way. Both answers arrive, and
  // still one page may open.
  for (const delayMs of [400, 600]) {
    hospital.api.answerNext(path, { delayMs });
    await link.click();
  }
  await expect.poll(() => answers).toBeGreaterThan(1);
  // A second page would need a moment to open after the last answer, so the check waits a little.
  await page.waitForTimeout(100);
  expect(await openPages()).toEqual([...before, '/page_web_view']);
  await page.evaluate(async () => (await window.source('/src/core/navigation/index.ts')).nav.topPage?.close());

  hospital.api.answerNext(path, { delayMs: 300 });
  await link.click();
  await goBack(page);
  // The wait outlasts the delayed answer of 300 ms. By then the chat is gone from the list, and
  // the late answer must not have added a page.
  await page.waitForTimeout(600);
  expect(await openPages()).toEqual(before.slice(0, -1));
});

test('a signed record takes the place of the one that waited for it', async ({ page, hospital }) => {
  const { rows } = await openRoom(page, hospital, 3101);
  await rows.getByRole('button', { name: '去签名' }).click();
  await page.frameLocator('iframe').getByRole('button', { name: '确认签名' }).click();
  // The new card arrives live after the signature; the room is not opened again.
  await expect(rows.getByRole('button', { name: '查看病历' })).toBeVisible();
  await expect(rows.getByRole('button', { name: '去签名' })).toHaveCount(0);
});

test("the patient's rating opens in a sheet, and its failures are told", async ({ page, hospital }) => {
  const { rows } = await openRoom(page, hospital, 3007);
  const link = rows.getByRole('button', { name: '查看评价' });
  hospital.api.answerNext('evaluate/queryEvaluate', { code: 5001, msg: '评价已删除' });
  await link.click();
  await expect(page.getByText('评价已删除')).toBeVisible();
  // A refusal with a code shows the server's own words, while a bare status of 500 shows the
  // general notice about the network. Each prepared answer serves one request, so the third click
  // gets the real rating.
  hospital.api.answerNext('evaluate/queryEvaluate', { status: 500 });
  await link.click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();

  await link.click();
  const sheet = page.getByRole('dialog', { name: '综合评价' });
  await expect(sheet).toContainText('9分');
  await expect(sheet.getByRole('listitem')).toHaveText(['耐心细致', '专业', '回复及时', '解答清楚']);
  await sheet.getByRole('button', { name: '关闭' }).click();
  await expect(sheet).toHaveCount(0);
});
