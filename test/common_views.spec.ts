/*
 * Opens shared views of the app in a real browser and checks them from the outside: an update
 * dialog, folding text, a bank card field, foreign HTML and document pages. Most tests start the
 * app and call `show`, which loads a test module inside the page and opens one view with the given
 * arguments. The `store` fixture plays the download server: it holds each response unanswered
 * until a test takes it, so a test can halt a download half way and look at the dialog. The tests
 * on documents use `push` and the `hospital` instead.
 */
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import type * as commonViews from './pages/commonViews';
import { expect, push, start, test as base } from './sources';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

type Views = typeof commonViews;

/**
 * The arguments are typed by the view's own signature. They travel into the page through
 * `evaluate`, so they must be plain data; a callback can't be passed.
 */
const show = <K extends 'offerUpdate' | 'openText' | 'openBankField' | 'openHtml'>(page: Page, view: K, ...args: Parameters<Views[K]>) =>
  page.evaluate(
    async ([name, values]) => {
      const views = await window.source('/test/pages/commonViews.tsx');
      (views[name] as (...values: unknown[]) => void)(...values);
    },
    [view, args] as const,
  );

/** A download server that sends only what the test tells it to. */
const test = base.extend<{ store: { url: string; download: () => Promise<ServerResponse> } }>({
  store: async ({}, use) => {
    const downloads: ServerResponse[] = [];
    // The request is only kept, not answered, so the browser waits until the test writes a head.
    const server = createServer((_request, response) => downloads.push(response));
    // Port 0 lets the system pick a free one, so tests that run side by side don't collide. The
    // port is known only once the server listens.
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
    await use({
      url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/app.apk`,
      download: async () => {
        // A click returns before its request arrives, hence the polling. A second request that is
        // already there makes this fail.
        await expect.poll(() => downloads.length).toBe(1);
        return downloads[0]!;
      },
    });
    // `close` alone waits for open connections, and a download that a test left unfinished would
    // hold the server.
    server.closeAllConnections();
    server.close();
  },
});

/**
 * 374 isn't a multiple of the word's seven letters, so the two pieces joined in the wrong order
 * wouldn't equal the whole.
 */
const packageBytes = Buffer.alloc(1000, 'nuvarel');

test.describe('a new version', () => {
  test.beforeEach(({ page, hospital }) => start(page, hospital));

  test('is downloaded with its progress, handed over whole, and closes the dialog', async ({ page, store }) => {
    await show(page, 'offerUpdate', store.url, 0);
    await expect(page.getByText('修复问题')).toBeVisible();
    // The button can be clicked next only if this tap near the left edge hasn't closed the dialog.
    await page.mouse.click(5, 400);
    await button(page, '更新').click();

    const download = await store.download();
    // The page comes from another port and so from another origin; without the second header the
    // browser would keep the answer from it.
    download.writeHead(200, { 'content-length': packageBytes.length, 'access-control-allow-origin': '*' });
    download.write(packageBytes.subarray(0, 374));
    // 374 of 1000 bytes are 37.4 percent, shown in whole percents.
    await expect(page.getByText('(37%)')).toBeVisible();
    await expect(button(page, '更新')).toHaveCount(0);

    // The wait begins before the last bytes leave, because the event could otherwise pass unheard.
    const installed = page.waitForEvent('download');
    download.end(packageBytes.subarray(374));
    expect(await readFile(await (await installed).path())).toEqual(packageBytes);
    await expect(page.getByText('版本更新')).toHaveCount(0);
  });

  test('that is forced has no way out, and needs no size to finish', async ({ page, store }) => {
    await show(page, 'offerUpdate', store.url, 1);
    await expect(button(page, '取消')).toHaveCount(0);
    await button(page, '更新').click();
    const download = await store.download();
    // Not even a head has been sent yet, so the progress stands at its start.
    await expect(page.getByText('(0%)')).toBeVisible();
    await expect(page.getByRole('dialog').getByRole('button')).toHaveCount(0);

    const installed = page.waitForEvent('download');
    // The head goes out before the body without a length, so Node sends the body in chunks and the
    // page never learns a total.
    download.writeHead(200, { 'access-control-allow-origin': '*' }).end(packageBytes);
    await installed;
    await expect(button(page, '更新')).toBeVisible();
  });

  test('can be declined while it is on its way', async ({ page, store }) => {
    await show(page, 'offerUpdate', store.url, 0);
    await button(page, '更新').click();
    const download = await store.download();
    download.writeHead(200, { 'content-length': packageBytes.length, 'access-control-allow-origin': '*' });
    download.write(packageBytes.subarray(0, 500));
    await expect(page.getByText('(50%)')).toBeVisible();

    // The server hasn't ended this response, so its `close` means that the page dropped the
    // connection.
    const isAbandoned = new Promise((resolve) => download.once('close', resolve));
    await button(page, '取消').click();
    await isAbandoned;
    await expect(page.getByText('版本更新')).toHaveCount(0);
    await expect(page.getByText('下载失败，重稍后重试')).toHaveCount(0);
    expect(await page.evaluate(async () => (await window.source('/test/pages/commonViews.tsx')).declined.times)).toBe(1);
  });

  // The two failures differ: a 404 arrives whole, with no error on the network, while the other
  // answer starts well and loses its connection at 500 of 1000 bytes.
  for (const [name, fail] of [
    ['is refused', (download) => download.writeHead(404, { 'access-control-allow-origin': '*' }).end('not here')],
    [
      'breaks off',
      (download) => {
        download.writeHead(200, { 'content-length': 1000, 'access-control-allow-origin': '*' });
        // The connection is cut in the callback of `write`, after the first half has been passed
        // on.
        download.write(packageBytes.subarray(0, 500), () => download.destroy());
      },
    ],
  ] as [string, (download: ServerResponse) => void][]) {
    test(`whose download ${name} can be tried again`, async ({ page, store }) => {
      await show(page, 'offerUpdate', store.url, 0);
      await button(page, '更新').click();
      fail(await store.download());
      await expect(page.getByText('下载失败，重稍后重试')).toBeVisible();
      await expect(button(page, '更新')).toBeVisible();
    });
  }
});

test('a long text unfolds and folds, a short one has no link', async ({ page, hospital }) => {
  await start(page, hospital);
  const text = '血压最高达到一百六十，建议规律服药。👨‍⚕️ '.repeat(12).trim();
  await show(page, 'openText', text, 2);
  const box = page.locator('.expandable-text');
  await expect(box).toHaveText(/^血压.+… \[更多\]$/);
  const folded = (await box.boundingBox())!.height;
  // Two lines of 14 pixels at a line height of 1.5 are 42 pixels.
  expect(folded).toBe(2 * 14 * 1.5);
  await button(page, '[更多]').click();
  await expect(box).toHaveText(`${text} [收起]`);
  await button(page, '[收起]').click();
  expect((await box.boundingBox())!.height).toBe(folded);

  await show(page, 'openText', '按时复诊', 2);
  await expect(box.last()).toHaveText('按时复诊');
});

test('a bank card number is grouped while it is typed, and lets its spaces be deleted', async ({ page, hospital }) => {
  await start(page, hospital);
  await show(page, 'openBankField');
  const field = page.getByPlaceholder('请填写储蓄卡卡号');
  // Twenty digits are typed and nineteen stay: four groups of four and one of three.
  await field.pressSequentially('62220212345678901239');
  await expect(field).toHaveValue('6222 0212 3456 7890 123');
  await field.fill('');
  await field.pressSequentially('62220');
  await expect(field).toHaveValue('6222 0');
  // The first press takes the 0 and the second the 2 before it. A space that was put back after
  // each press would leave the field stuck at four digits.
  await field.press('Backspace');
  await field.press('Backspace');
  await expect(field).toHaveValue('622');
});

test('HTML from outside runs nothing, covers nothing and leaves the app in its place', async ({ page, hospital }) => {
  await start(page, hospital);
  // Whatever gets through leaves a trace: `window.ran`, a hidden page, or an element that the
  // count below finds.
  await show(
    page,
    'openHtml',
    `<p onclick="window.ran=1">正文</p><img src="x" onerror="window.ran=1"><script>window.ran=1</script>
     <style>body{display:none}</style><a href="javascript:window.ran=1">脚本</a><a href="/elsewhere">链接</a>
     <form action="/steal"><input name="password"></form>`,
  );
  await expect(page.getByText('正文')).toBeVisible();
  await page.getByText('正文').click();
  await page.getByText('脚本').click();
  expect(await page.evaluate(() => 'ran' in window)).toBe(false);
  await expect(page.locator('.safe-html').locator('form, input, style, script')).toHaveCount(0);
  await expect(page.getByText('链接')).toHaveAttribute('target', '_blank');
});

test.describe('documents', () => {
  test('show their pages in order', async ({ page, hospital }) => {
    await start(page, hospital);
    await push(page, '/pagePdfToPicsView', { title: '原始病历', url: 'https://files.example/record.pdf' });
    await expect(page.getByRole('heading', { name: '原始病历' })).toBeVisible();
    await expect(page.locator('.document-picture')).toHaveCount(2);
    expect(hospital.api.callsOf('reportInterpretation/attachmentPreview')).toEqual([{ attachmentUrl: 'https://files.example/record.pdf' }]);
  });

  test('come as the picture beside a PDF, fetched anew, with a notice of a rejected order', async ({ page, hospital }) => {
    hospital.api.get('prescriptionOrder/getPrescriptionOrder', { keys: ['orderId'] }, () => ({ id: 7, status: 4 }));
    const asked: string[] = [];
    // Only the path is kept, so a query that differs from visit to visit doesn't disturb the
    // comparison.
    page.on('request', (request) => request.url().includes('/sheet') && asked.push(new URL(request.url()).pathname));
    await start(page, hospital);
    for (let visit = 0; visit < 2; visit++) {
      await push(page, '/page_pic_view', { title: '处方详情', url: `${hospital.url}/sheet.pdf`, prescriptionOrderId: 7 });
      await expect(page.getByText('处方已被驳回')).toBeVisible();
      await expect(page.getByText('暂无内容')).toBeVisible();
      await button(page, '返回').click();
      // The notice must be gone before the next round, or the page that is leaving would satisfy
      // the next expectation.
      await expect(page.getByText('处方已被驳回')).toHaveCount(0);
    }
    // The ending `.pdf` was replaced by `.png`, and the second visit sent a request of its own.
    expect(asked).toEqual(['/sheet.png', '/sheet.png']);
  });
});
