import type { Page } from '@playwright/test';
import { expect, openAs, test } from './sources';

/** What the phone's prompt leaves behind, in the phone's own words. */
type Answer = 'granted' | 'denied' | 'prompt-with-rationale';

declare global {
  interface Window {
    phone: { camera: Answer | 'prompt'; answer: Answer; calls: string[] };
  }
}

/** An Android phone whose doctor gives that answer to the request for the camera; the rest of it is a browser. */
async function onAndroid(page: Page, answer: Answer): Promise<void> {
  await page.addInitScript((given) => {
    const phone: Window['phone'] = { camera: 'prompt', answer: given, calls: [] };
    const promised = (...names: string[]) => names.map((name) => ({ name, rtype: 'promise' }));
    const nativePromise = (plugin: string, method: string, options: { method?: string }) => {
      if (plugin === 'NativeChannels') phone.calls.push(options.method ?? '');
      if (method === 'requestPermissions') phone.camera = phone.answer;
      return Promise.resolve({ camera: phone.camera, result: null, version: '1.0.0' });
    };
    Object.assign(window, {
      phone,
      CapacitorCustomPlatform: { name: 'android' },
      Capacitor: {
        PluginHeaders: [
          { name: 'App', methods: promised('getInfo') },
          { name: 'Camera', methods: promised('checkPermissions', 'requestPermissions') },
          { name: 'NativeChannels', methods: promised('invoke', 'addListener') },
        ],
        nativePromise,
      },
    });
  }, answer);
}

async function takePhoto(page: Page): Promise<void> {
  await page.evaluate(async () => {
    const { obtainPermission } = await window.source('/src/base_business/permissions/obtainPermission.tsx');
    const texts = { title: 'Nuvarel申请获取相机权限', content: '用于拍摄证件', deniedContent: '未允许Nuvarel获取相机权限' };
    void obtainPermission('camera', texts).then((may) => (document.title = may ? '可以' : '不可以'));
  });
}

for (const answer of ['prompt-with-rationale', 'denied'] as const) {
  test(`a refusal (${answer}) leads to the phone's settings, and what was granted there counts`, async ({ page, hospital }) => {
    await onAndroid(page, answer);
    await openAs(page, hospital);
    await takePhoto(page);
    await expect(page.getByText('未允许Nuvarel获取相机权限')).toBeVisible();
    await page.getByRole('button', { name: '关闭' }).click();
    await expect(page).toHaveTitle('不可以');

    await takePhoto(page);
    await page.getByRole('button', { name: '去授权' }).click();
    await expect.poll(() => page.evaluate(() => window.phone.calls)).toContain('openAppSettings');
    await page.evaluate(() => (window.phone.camera = 'granted'));
    await page.getByRole('button', { name: '关闭' }).click();
    await expect(page).toHaveTitle('可以');
  });
}

test('the explanation goes away by itself when the doctor agrees', async ({ page, hospital }) => {
  await onAndroid(page, 'granted');
  await openAs(page, hospital);
  await takePhoto(page);
  await expect(page).toHaveTitle('可以');
  await expect(page.getByRole('dialog')).toBeHidden();
});
