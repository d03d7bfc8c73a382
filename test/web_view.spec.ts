import type { Page } from '@playwright/test';
import type { SigningOptions } from '../src/base_business/signing/signing';
import type { Hospital } from '../hospital/Hospital';
import { expect, openAs, test } from './sources';

// One worker for all: each would build the sources anew.
test.describe.configure({ mode: 'default' });

/** Hands a signing page over, and tells how its face check ended. */
async function sign(page: Page, hospital: Hospital, path: string, options: SigningOptions = {}) {
  await openAs(page, hospital);
  await expect(page.getByText('工作室').last()).toBeVisible();
  return page.evaluateHandle(
    async ({ url, options }) => {
      const results: number[] = [];
      (await window.source('/test/pages/webPages.tsx')).openBarePages();
      const { toNativeSignWebView } = await window.source('/src/base_business/signing/signing.ts');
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
    expect(await results.jsonValue()).toEqual([result]);
    await expect(page.getByText('活体识别失败，请重试')).toBeVisible({ visible: result !== 1 });
  });
}

test('a signed prescription opens in place of the signing page', async ({ page, hospital }) => {
  const prescription = { id: 91, serviceOrderId: 7, patientName: '陈静', diagnosisIcdList: [{ diseaseDesc: '高血压' }] };
  await page.route(/getPrescriptionOrder\?orderId=(88|91)/, (route) =>
    route.fulfill({ json: { code: 0, msg: '', data: prescription } }),
  );
  await sign(page, hospital, '/sign/prescription/88', { pId: 88 });
  await page.frameLocator('iframe').getByRole('button', { name: '确认签名' }).click();
  const detail = page.frameLocator('iframe[src*="serviceOrderId=7&prescriptionId=91"]');
  await expect(detail.getByText('陈静')).toBeVisible({ timeout: 8000 });
  await expect.poll(() => routes(page)).toEqual(['/', '/page_web_view']);
});

test('the app decides where a web page goes, and the back key follows it', async ({ page, hospital }) => {
  await sign(page, hospital, '/patient/cms/article/list?token=a&name=文章');
  const frame = page.frameLocator('iframe');
  await frame.getByText('高血压患者的日常管理').click();
  await expect(frame.getByRole('heading', { name: '文章' })).toBeVisible();
  await frame.getByText('如何正确测量血压').click();
  await expect(frame.getByText('仁和互联网医院')).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(frame.getByRole('heading', { name: '文章' })).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('only the web page itself is heard', async ({ page, hospital }) => {
  await sign(page, hospital, '/d/plan');
  await page.frameLocator('iframe').getByRole('button', { name: '发送给患者' }).waitFor();
  const message = { method: 'javascriptChannelMessage', channel: 'setTitle' };
  await page.evaluate((sent) => window.postMessage({ ...sent, message: 'forged' }, '*'), message);
  const frame = page.frames().find((one) => one.url().includes('/d/plan'))!;
  await frame.evaluate((sent) => parent.postMessage({ ...sent, message: 'real' }, '*'), message);
  const received = () => page.evaluate(async () => (await window.source('/test/pages/webPages.tsx')).received);
  await expect.poll(received).toEqual(['real']);
});
