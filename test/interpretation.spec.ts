/*
 * Drives the interpretation of reports from the order list to what the hospital has stored. The
 * helpers build on each other: the list is opened, a patient's card leads to the editor, text and
 * files go in, and submitting uploads the pictures before the interpretation itself is sent.
 * Faults are queued by path with `answerNext` ahead of the tap that meets them, and are used up in
 * order. Results are read both on the page and in the hospital's data and recorded calls.
 */
import type { Locator, Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, openAs, tapTwice, test } from './fixture';
import { signInAgain } from './prescribing';

/**
 * The characters are chosen to hurt: a comma separates the addresses in `attachedFiles`, `#`
 * starts a fragment and `%` an escape in an address. The stored name is expected to be
 * `a_b_1_50_.pdf`, each of them and the space replaced by an underscore.
 */
const fileName = 'a,b#1 50%.pdf';

async function openOrders(page: Page, hospital: Hospital): Promise<void> {
  await openAs(page, hospital);
  await showOrders(page);
}

/**
 * Kept apart from `openOrders` because a page that was reloaded or signed in again has to find its
 * way to the list without being opened anew.
 */
async function showOrders(page: Page): Promise<void> {
  await page.getByRole('button', { name: '查看更多' }).click();
  await page.getByRole('button', { name: '报告解读' }).click();
  await expect(cards(page).first()).toBeVisible();
}

const cards = (page: Page) => page.locator('article');
/**
 * Takes the first match, since a locator that finds several cards of one patient would fail on a
 * click.
 */
const card = (page: Page, patient: string) => cards(page).filter({ hasText: patient }).first();
const editor = (page: Page) => page.getByRole('textbox', { name: '结果分析' });
const attachments = (page: Page) => page.locator('.attachment');
const sent = (hospital: Hospital) => hospital.api.callsOf('reportInterpretation/add');
const submit = (page: Page) => page.getByRole('button', { name: '提交' }).click();

async function openEntry(page: Page, patient = '罗成'): Promise<void> {
  await card(page, patient).getByRole('button', { name: '录入报告解读' }).click();
  await expect(editor(page)).toBeVisible();
}

async function choose(page: Page, button: string, file: Parameters<Locator['setInputFiles']>[0]): Promise<void> {
  // Waiting starts before the click; a chooser that opens at once would otherwise be missed. The
  // promise is awaited only after the click that fulfils it.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: button }).click();
  await (await chooser).setFiles(file);
}

/**
 * Calls share the file name and differ only in colour, so pictures can be told apart by their
 * bytes alone. The width of 60 is measured again after a draft is restored.
 */
const picture = (color: string) => ({
  name: '心电图.svg',
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="60" height="30"><rect width="60" height="30" fill="${color}"/></svg>`),
});

/** Text, two pictures of one name and a document with a difficult one. */
async function write(page: Page): Promise<void> {
  // The `<` must survive as text: it is shown as typed, and arrives at the hospital as `&lt;`.
  await editor(page).fill('射血分数 <50%');
  const pictures = editor(page).locator('img');
  await choose(page, '点击添加图片', picture('red'));
  // Read while there is just one picture, to show below that a second file of the same name is
  // added behind the first and doesn't replace it.
  const first = (await pictures.getAttribute('src'))!;
  await choose(page, '点击添加图片', picture('blue'));
  await expect(pictures).toHaveCount(2);
  await expect(pictures.first()).toHaveAttribute('src', first);
  await choose(page, '点击上传', { name: fileName, mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });
  await expect(attachments(page)).toContainText([fileName]);
}

test('an interpretation arrives with both pictures, the template and a document that opens', async ({ page, hospital, request }) => {
  await openOrders(page, hospital);
  await openEntry(page);
  // Nothing is written yet, so this has to end in the prompt for input and leave the editor open.
  await submit(page);
  await expect(page.getByText('请输入', { exact: true })).toBeVisible();
  await write(page);
  await page.getByRole('button', { name: '查看解读模板' }).click();
  await page.getByRole('button', { name: '心脏彩超解读模板.docx' }).click();
  await page.getByRole('button', { name: '转为附件发送患者' }).click();
  await expect(attachments(page)).toContainText([fileName, '心脏彩超解读模板.docx']);
  await submit(page);

  await card(page, '罗成').getByRole('button', { name: '已完成报告解读' }).click();
  await expect(page.getByText('射血分数 <50%')).toBeVisible();
  const pictures = page.locator('.interpretation-text img');
  await expect(pictures).toHaveCount(2);
  const addresses = await pictures.evaluateAll((all) => all.map((one) => (one as HTMLImageElement).src));
  const bodies = await Promise.all(addresses.map(async (address) => (await request.get(address)).body()));
  // Two addresses alone prove little. Had the equal file names led to one stored object, both
  // downloads would give the same bytes.
  expect(bodies[0]!.equals(bodies[1]!)).toBe(false);

  await attachments(page).first().click();
  await expect(page.frameLocator('iframe').locator('img').first()).toBeVisible();
  const [{ attachedFiles }] = sent(hospital) as [{ attachedFiles: string }];
  // The list ends in a comma: "document,template," splits into the two addresses and an empty
  // rest. A comma left in the file's own name would shift the parts and fail the checks below.
  const [document = '', template, rest] = attachedFiles.split(',');
  expect(template).toContain('/documents/');
  expect(rest).toBe('');
  expect(await (await request.get(document)).text()).toBe('%PDF');
});

test('an upload that fails half-way costs nothing and sends nothing', async ({ page, hospital }) => {
  await openOrders(page, hospital);
  await openEntry(page);
  // Hits the document as soon as it is chosen, before any submit, and must leave no attachment
  // behind.
  hospital.api.answerNext('common/upload/token', { status: 500 });
  await choose(page, '点击上传', { name: fileName, mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });
  await expect(page.getByText('上传失败，请重试')).toBeVisible();
  await expect(attachments(page)).toHaveCount(0);

  await write(page);
  // In the first round the empty fault lets one picture through and the second one fails; in the
  // second round the upload is refused with a code. The complaint differs accordingly.
  const failures = [
    { faults: [{}, { status: 500 }], complaint: '网络连接不可用，请稍后重试' },
    { faults: [{ code: 1 }], complaint: '图片上传失败' },
  ];
  for (const { faults, complaint } of failures) {
    for (const fault of faults) hospital.api.answerNext('common/upload', fault);
    await submit(page);
    await expect(page.getByText(complaint)).toBeVisible();
    await expect(editor(page).locator('img')).toHaveCount(2);
    await expect(attachments(page)).toHaveCount(1);
  }
  // The interpretation may only go out once its pictures are stored, so two failed rounds have
  // sent none.
  expect(sent(hospital)).toHaveLength(0);
  await submit(page);
  await expect(card(page, '罗成')).toContainText('已完成报告解读');
  // One document and two pictures make three. The picture that got through in the first failed
  // round has left no second copy, although submit was tapped three times.
  expect(hospital.data.storage.objects.size).toBe(3);
});

test('a correction that comes too late is not taken for what the patient has, and stays with the doctor', async ({ page, hospital }) => {
  await openOrders(page, hospital);
  await openEntry(page);
  await editor(page).fill('每日5片');
  // A plain refusal shows the hospital's own message, and the text stays in the editor for the
  // next attempt.
  hospital.api.answerNext('reportInterpretation/add', { code: 1, msg: '请先完成实名认证' });
  await submit(page);
  await expect(page.getByText('请先完成实名认证')).toBeVisible();

  // Looked up before the submit, while the order still counts as not interpreted; afterwards this
  // search would no longer find it.
  const order = hospital.data.orders.find(({ patientName, isUploadReportInt }) => patientName === '罗成' && isUploadReportInt === 0)!;
  const result = `reportInterpretation/detail/${order.id}`;
  // The hospital stores the text, but the app doesn't hear of it.
  hospital.api.answerNext('reportInterpretation/add', { isAnswerLost: true });
  // It is read before the interpretation is sent, and after it.
  hospital.api.answerNext(result, {});
  // With the second read failing as well, the app can't find out whether the text arrived, and has
  // to report the network instead of success.
  hospital.api.answerNext(result, { status: 500 });
  await submit(page);
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await editor(page).fill('每日半片');
  await submit(page);
  await expect(page.getByText('上次提交的解读已经送达，不能再修改')).toBeVisible();
  await expect(editor(page)).toContainText('每日半片');
  // The hospital holds the first text, five tablets, while the editor still shows the half tablet.
  // Reporting success here would hide that difference from the doctor.
  expect(hospital.data.interpretations.written.get(order.id)?.analyzeReport).toContain('每日5片');
});

test('what was written outlives an expired sign-in with its pictures, and a restart with those that were uploaded', async ({ page, hospital }) => {
  await openOrders(page, hospital);
  await openEntry(page);
  await write(page);
  // The pictures are uploaded by the time this call is refused, which is why they can outlive the
  // restart further down.
  hospital.api.answerNext('reportInterpretation/add', { code: 2010 });
  await submit(page);
  await signInAgain(page, hospital);
  await showOrders(page);
  await openEntry(page);
  await expect(editor(page)).toContainText('射血分数 <50%');
  await expect(attachments(page)).toContainText([fileName]);
  const pictures = editor(page).locator('img');
  await expect(pictures).toHaveCount(2);
  // An `img` element exists even when its source is dead. Only a loaded picture reports its width,
  // and loading takes a moment, hence the poll.
  await expect.poll(() => pictures.last().evaluate((one) => (one as HTMLImageElement).naturalWidth)).toBe(60);

  // No submit follows, so this third picture is never uploaded and is the one that the reload
  // loses.
  await choose(page, '点击添加图片', picture('green'));
  await expect(pictures).toHaveCount(3);
  await page.reload();
  await showOrders(page);
  await openEntry(page);
  await expect(page.getByText('图片未能保留，请重新添加')).toBeVisible();
  await expect(pictures).toHaveCount(2);
  await submit(page);
  await expect(card(page, '罗成')).toContainText('已完成报告解读');
  const answer = sent(hospital).at(-1);
  // Escaped text first, then exactly two pictures, with line breaks allowed around them; a
  // leftover of the lost third picture would not match.
  expect(answer?.analyzeReport).toMatch(/^射血分数 &lt;50%(<br\/>)*(<img[^>]*>(<br\/>)*){2}$/);
  expect(answer?.attachedFiles).toMatch(/\/a_b_1_50_\.pdf,$/);
});

test('an order is accepted once, and found by its patient', async ({ page, hospital }) => {
  await openOrders(page, hospital);
  hospital.api.answerNext('server/doctorServerAdi', { code: 1, msg: '系统繁忙' });
  const accept = card(page, '欧阳婉清').getByRole('button', { name: '接诊' });
  await accept.click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await tapTwice(accept);
  await expect(card(page, '欧阳婉清')).toContainText('服务中');
  // One call is the refused one, the other belongs to the double tap, which may count only once.
  expect(hospital.api.callsOf('server/doctorServerAdi')).toHaveLength(2);

  await page.getByRole('button', { name: '受检人' }).click();
  await page.getByRole('button', { name: '陈思远' }).click();
  await expect(cards(page)).toHaveCount(1);
  await expect(cards(page)).toContainText('陈思远');
  // Going back without choosing a patient lifts the filter, and the list shows ten cards again.
  await page.getByRole('button', { name: '受检人' }).click();
  await page.getByRole('button', { name: '返回' }).last().click();
  await expect(cards(page)).toHaveCount(10);
});

test('a refused detail can be asked for again, and an order without a report asks for none', async ({ page, hospital }) => {
  const order = hospital.data.orders.find(({ id }) => id === 3301)!;
  hospital.api.answerNext('reportInterpretation/detail/info', { code: 1, msg: '系统繁忙' });
  await openAs(page, hospital);
  await page.goto(`/?type=5&id=${order.id}`);
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await page.getByRole('button', { name: '请重试' }).click();
  await expect(page.getByText('罗成 (男｜66岁)')).toBeVisible();
  // Changes the hospital's own order, so the reloaded page gets it without a report.
  delete order.reportId;
  await page.reload();
  await page.getByRole('button', { name: '查看报告' }).click();
  await expect(page.getByText('暂无内容')).toBeVisible();
  // Compares the start of the path, so a request with whatever id behind it would be caught too.
  expect(hospital.api.calls.filter(({ path }) => path.startsWith('detectionReport/detail'))).toHaveLength(0);
});
