/*
 * Drives the app's embedded web pages in a browser, with a `Hospital` server behind them, and
 * checks what such a page may do to the screen around it. A test brings up a screen through
 * `sign`, `open` or `push`, acts inside its iframe, and then reads the outcome from the route
 * stack, the heading, the value the screen was closed with, or the calls the server recorded.
 * Where a foreign page is needed, a second `Hospital` runs under its own address, and the test
 * closes it itself.
 */
import type { Page } from '@playwright/test';
import type { SigningOptions } from '../src/base_business/web/signing/signing';
import { inReview } from '../hospital/data/prescriptions';
import { Hospital } from '../hospital/Hospital';
import { goBack } from './fixture';
import { expect, openAs, push, start, test } from './sources';

/** Hands a signing page over, and tells how its face check ended. */
async function sign(page: Page, hospital: Hospital, path: string, options: SigningOptions = {}) {
  await start(page, hospital);
  // A handle keeps pointing at the live array in the browser, so results pushed later are seen by
  // `jsonValue()`. Plain `evaluate` would copy the array at once, while it is still empty.
  return page.evaluateHandle(
    async ({ url, options }) => {
      const results: number[] = [];
      const { toNativeSignWebView } = await window.source('/src/base_business/web/signing/signing.ts');
      // The callback comes after the spread, so it wins over one passed in `options`.
      toNativeSignWebView('签名', url, { ...options, nvrCallbackInt: (result) => results.push(result) });
      return results;
    },
    { url: hospital.url + path, options },
  );
}

const routes = (page: Page) =>
  page.evaluate(async () => (await window.source('/src/core/navigation/index.ts')).nav.routes.map((route) => route.name));

for (const [button, result] of [['开始识别', 1], ['无法识别', 0]] as const) {
  test(`a face check closes its page and reports ${result}`, async ({ page, hospital }) => {
    const results = await sign(page, hospital, '/face/1001');
    await page.frameLocator('iframe').getByRole('button', { name: button }).click();
    await expect(page.locator('iframe')).toHaveCount(0);
    // Comparing the whole array also catches a result reported twice: `[1, 1]` would fail.
    expect(await results.jsonValue()).toEqual([result]);
    // For result 1 this asserts that the message is absent, for 0 that it is shown.
    await expect(page.getByText('活体识别失败，请重试')).toBeVisible({ visible: result !== 1 });
  });
}

test('a signed prescription opens in place of the signing page', async ({ page, hospital }) => {
  const prescription = { id: 91, serviceOrderId: 7, patientName: '陈静', diagnosisIcdList: [{ diseaseDesc: '高血压' }] };
  // Both ids get the same answer, prescription 91 of order 7. The page is opened for 88, so a
  // detail address with `serviceOrderId=7&prescriptionId=91` can only come from the answer.
  await page.route(/getPrescriptionOrder\?orderId=(88|91)/, (route) =>
    route.fulfill({ json: { code: 0, msg: '', data: prescription } }),
  );
  await sign(page, hospital, '/sign/prescription/88', { pId: 88 });
  await page.frameLocator('iframe').getByRole('button', { name: '确认签名' }).click();
  const detail = page.frameLocator('iframe[src*="serviceOrderId=7&prescriptionId=91"]');
  await expect(detail.getByText('陈静')).toBeVisible({ timeout: 8000 });
  // Just two routes means that the detail took the signing page's place instead of being stacked
  // on it.
  await expect.poll(() => routes(page)).toEqual(['/', '/page_web_view']);
});

/** A list of articles, of which `openArticle` opens one. */
const articleList = ({ data }: Hospital) => `/patient/cms/article/list?token=token-1001&parentId=${data.academicCentre.entries[0]!.opens.id}`;
/**
 * Serves both as the link text in the list and as the heading expected once the article is open.
 */
const article = '家庭血压监测：七天怎么测、怎么算';

async function openArticle(page: Page): Promise<void> {
  const frame = page.frameLocator('iframe');
  await frame.getByText(article).click();
  // Waiting for a button of the article ensures that the frame has moved on before a caller goes
  // back.
  await expect(frame.getByRole('button', { name: '发表' })).toBeVisible();
}

test('going back follows the web page before it closes the signing', async ({ page, hospital }) => {
  await sign(page, hospital, articleList(hospital));
  await openArticle(page);
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: '指南速读' })).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
});

/** Opens a page of the app's by its route, and tells what it was closed with. */
async function open(page: Page, hospital: Hospital, route: string, path: string, options: object = {}) {
  await start(page, hospital);
  // `options` are spread last, so a given title replaces the empty one.
  return push(page, route, { title: '', url: hospital.url + path, ...options });
}

/** What a script of the web page posts to a channel. */
async function say(page: Page, channel: string, message: unknown) {
  const frame = await (await page.waitForSelector('iframe')).contentFrame();
  // `post` belongs to the web page's own scripts, so the page has to be loaded before it is
  // called.
  await frame!.waitForLoadState();
  // Sent as source text because `post` is a global of the web page; `JSON.stringify` turns both
  // values into literals, as in `post("setTitle", {"title":"目录"})`.
  await frame!.evaluate(`post(${JSON.stringify(channel)}, ${JSON.stringify(message)})`);
}

/** Whether the web page in sight may use camera and microphone. */
async function mayRecord(page: Page): Promise<unknown> {
  const frame = await (await page.waitForSelector('iframe')).contentFrame();
  // One allowed feature is enough for true, so false means that neither is allowed.
  return frame!.evaluate(`['camera', 'microphone'].some((feature) => document.featurePolicy.allowsFeature(feature))`);
}

/**
 * Without `exact`, the title 计划 would also be found in 管理计划.
 */
const titled = (page: Page, title: string) => expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible();

test('a web page names itself, and going back brings its former title', async ({ page, hospital }) => {
  await open(page, hospital, '/page_web_view', articleList(hospital));
  await say(page, 'setTitle', { title: '目录' });
  await titled(page, '目录');
  await openArticle(page);
  await titled(page, article);
  // A navigation inside an iframe adds to the browser's own history, so the first step back
  // returns the frame to the list and the second leaves the screen.
  await page.goBack();
  await titled(page, '目录');
  await page.goBack();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('only the server is heard, not the app around its page nor a page that it leads to', async ({ page, hospital }) => {
  const stranger = await Hospital.start();
  await open(page, hospital, '/page_web_view', '/d/rp', { title: '计划' });
  await say(page, 'setTitle', { title: '管理计划' });
  await titled(page, '管理计划');
  await page.evaluate(() => {
    // Posted by the app's window to itself: the shape is that of a channel message, but the sender
    // is not the frame.
    window.postMessage({ method: 'javascriptChannelMessage', channel: 'setTitle', message: '{"title":"forged"}' }, '*');
  });
  const frame = page.frames().find((one) => one.url().includes('/d/rp'))!;
  // The frame leads itself away, as a link in the page would; `void` keeps the assignment's value
  // from being returned.
  await frame.evaluate((url) => void (location.href = url), `${stranger.url}/d/rp`);
  // A frame's own navigation leaves the `src` attribute as it was, so a match means that the app
  // itself put the new address there.
  await expect(page.locator(`iframe[src^="${stranger.url}"]`)).toBeVisible();
  await say(page, 'setTitle', { title: 'stranger' });
  await say(page, 'illnessPlanSendToPatient', { dpId: 1, patientAccountId: 2, patientId: 3 });
  // That nothing happens cannot be polled for, so the messages get a fixed time to take effect
  // before the checks.
  await page.waitForTimeout(300);
  await titled(page, '管理计划');
  expect(hospital.api.callsOf('cdm/sendRpMsg')).toEqual([]);
  await stranger.close();
});

test('a page of somebody else is shown, but has no say in the app', async ({ page, hospital }) => {
  const stranger = await Hospital.start();
  await start(page, hospital);
  // `open` would put the hospital's address in front, so the stranger's page is pushed directly.
  await push(page, '/page_web_view', { title: '活动', url: `${stranger.url}/d/rp` });
  await say(page, 'setTitle', { title: 'stranger' });
  await say(page, 'illnessPlanSendToPatient', { dpId: 1, patientAccountId: 2, patientId: 3 });
  await page.waitForTimeout(300);
  await titled(page, '活动');
  expect(await mayRecord(page)).toBe(false);
  expect(hospital.api.callsOf('cdm/sendRpMsg')).toEqual([]);
  await stranger.close();
});

test('a plan is sent to the patient, and the doctor is back on the main page', async ({ page, hospital }) => {
  const { prescriptions, patients } = hospital.data;
  const { patientId, patientAccountId } = patients.named('李秀英');
  const plan = { planId: 0, serveStatus: 'DISABLE', isSent: false } as const;
  const { id } = prescriptions.create({ doctorAccountId: 1001, serviceOrderId: 0, patientId, list: [], status: inReview, plan });
  // Only the first send is refused; the page must stay open so that the same button can be clicked
  // again.
  hospital.api.answerNext('cdm/sendRpMsg', { code: 500, msg: '患者已停用' });
  const { token } = await openAs(page, hospital);
  await open(page, hospital, '/page_web_view', `/d/rp?token=${token}&prescriptionId=${id}&type=1`, { title: '计划' });
  const send = page.frameLocator('iframe').getByRole('button', { name: '发送给患者' });
  await send.click();
  await expect(page.getByText('患者已停用')).toBeVisible();
  await send.click();
  await expect(page.getByText('发送成功')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  // The last call is the one that counts, as the refused attempt came before it.
  expect(hospital.api.callsOf('cdm/sendRpMsg').at(-1)).toEqual({ dpId: id, patientAccountId, patientId });
});

test('a rejected prescription goes to the editor, unless the server refuses', async ({ page, hospital }) => {
  let answer: object = { code: 0, msg: '', data: { id: 88, serviceOrderId: 7, status: 4, patientName: '陈静' } };
  // The handler reads `answer` at each request, so reassigning the variable changes what the next
  // request gets.
  await page.route(/getPrescriptionOrder/, (route) => route.fulfill({ json: answer }));
  await open(page, hospital, '/page_web_view', '/d/rp?token=a&prescriptionId=88', { title: '处方详情' });
  const edit = page.frameLocator('iframe').getByRole('button', { name: '修改处方' });
  // The page must have its prescription before the answer is switched, or its own loading could
  // meet the refusal meant for the click.
  await edit.waitFor();
  const rejected = answer;
  answer = { code: 500, msg: '处方已失效' };
  await edit.click();
  await expect(page.getByText('处方已失效')).toBeVisible();
  answer = rejected;
  await edit.click();
  await expect.poll(() => routes(page)).toEqual(['/', '/page_medicine_detail_edit']);
});

for (const route of ['/page_web_view', '/page_inapp_web_view']) {
  test(`a submitted questionnaire closes ${route}`, async ({ page, hospital }) => {
    const closed = await open(page, hospital, route, '/wx/questionnaire/fill?id=survey1&token=token-1001&name=%E9%97%AE%E5%8D%B7', { title: '问卷' });
    await titled(page, '问卷');
    const loaded: string[] = [];
    // Navigation requests of iframes are reported on the page too, so this records wherever the
    // questionnaire tries to go.
    page.on('request', (request) => request.isNavigationRequest() && loaded.push(request.url()));
    const frame = page.frameLocator('iframe');
    await frame.getByLabel('每周').check();
    await frame.getByLabel('满意', { exact: true }).check();
    await frame.getByRole('button', { name: '提交' }).click();
    await expect(page.getByText('提交成功')).toBeVisible();
    await expect.poll(() => closed.jsonValue()).toEqual([1]);
    // The screen closes on submission without a `/done` address ever being requested.
    expect(loaded.filter((address) => address.includes('/done'))).toEqual([]);
  });
}

test('an attachment is shown as the server renders it, and can be sent on', async ({ page, hospital }) => {
  const closed = await open(page, hospital, '/pageWebViewToReport', '/report.pdf', { isShowBottomButton: true });
  await expect(page.frameLocator('iframe').locator('img')).toHaveCount(2);
  await page.getByRole('button', { name: '转为附件发送患者' }).click();
  await expect.poll(() => closed.jsonValue()).toEqual([1]);
});

test('an attachment that could not be shown can be asked for again', async ({ page, hospital }) => {
  await start(page, hospital);
  for (const [route, content] of [['/pageWebViewToReport', 'iframe'], ['/pagePdfToPicsView', '.document-picture']] as const) {
    // Set anew in each round, since one failure is used up by the first attempt and the retry has
    // to succeed.
    hospital.api.answerNext('reportInterpretation/attachmentPreview', { status: 500 });
    await push(page, route, { title: '报告', url: `${hospital.url}/report.pdf` });
    await page.getByRole('button', { name: '请重试' }).click();
    await expect(page.locator(content).first()).toBeVisible();
    // Returns to the starting screen, so that the second viewer is not opened on top of the first.
    await goBack(page);
  }
});

test('a signing page may see the doctor, wherever the server has it', async ({ page, hospital }) => {
  // The face page comes from a different address than the app's hospital, yet the signing screen
  // grants recording, which `/page_web_view` denies a stranger.
  const service = await Hospital.start();
  await start(page, hospital);
  await push(page, '/page_web_view_sign_page', { title: '人脸识别', url: `${service.url}/face/1001` });
  expect(await mayRecord(page)).toBe(true);
  await service.close();
});

for (const [canJustGoBack, isOpen] of [[1, false], [2, true]] as const) {
  test(`a signing page with back rule ${canJustGoBack} ${isOpen ? 'stays' : 'closes'}`, async ({ page, hospital }) => {
    await sign(page, hospital, articleList(hospital), { canJustGoBack });
    await openArticle(page);
    await page.getByRole('button', { name: '返回' }).click();
    // With rule 1 a single step back closes the screen although an article is open. Rule 2 gets
    // two steps, which would close a screen opened without the option, and has to survive both.
    if (isOpen) await page.goBack();
    await expect.poll(() => routes(page)).toEqual(isOpen ? ['/', '/page_web_view_sign_page'] : ['/']);
  });
}
