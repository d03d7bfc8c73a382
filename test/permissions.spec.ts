/*
 * Checks what the app says and does when the phone grants or refuses the camera. The phone is
 * played by playPhone, which has to be set up before start opens the page. onAndroid scripts the
 * two permission calls, takePhoto asks for the camera inside the page, and the outcome travels
 * back through the document's title.
 */
import type { Page } from '@playwright/test';
import { playPhone } from './phone';
import { openChat, tap } from './prescribing';
import { expect, start, test } from './sources';

/** What the phone's prompt leaves behind, in the phone's own words. */
type Answer = 'granted' | 'denied' | 'prompt-with-rationale';

/** An Android phone whose doctor gives that answer to the request for the camera. Returns how he changes his mind. */
async function onAndroid(page: Page, answer: Answer) {
  const phone = await playPhone(page, 'android');
  // Replaces the answer to later permission checks. Photos stay granted, so the camera alone
  // decides.
  const set = (camera: Answer | 'prompt') => phone.answer('Camera.checkPermissions', () => ({ camera, photos: 'granted' }));
  set('prompt');
  // The request also changes what later checks report, as a real answer would: "prompt" before it,
  // the given answer after it.
  phone.answer('Camera.requestPermissions', () => {
    set(answer);
    return { camera: answer, photos: 'granted' };
  });
  return { phone, set };
}

async function takePhoto(page: Page): Promise<void> {
  await page.evaluate(async () => {
    const { obtainPermission } = await window.source('/src/base_business/phone/permissions/obtainPermission.tsx');
    const texts = { title: 'Nuvarel申请获取相机权限', content: '用于拍摄证件', deniedContent: '未允许Nuvarel获取相机权限' };
    // The promise is not awaited, because it stays open as long as the dialog does, and the test
    // must be free to press its buttons.
    void obtainPermission('camera', texts).then((may) => (document.title = may ? '可以' : '不可以'));
  });
}

for (const answer of ['prompt-with-rationale', 'denied'] as const) {
  test(`a refusal (${answer}) leads to the phone's settings, and what was granted there counts`, async ({ page, hospital }) => {
    const { phone, set } = await onAndroid(page, answer);
    await start(page, hospital);
    await takePhoto(page);
    await expect(page.getByText('未允许Nuvarel获取相机权限')).toBeVisible();
    await page.getByRole('button', { name: '关闭' }).click();
    await expect(page).toHaveTitle('不可以');

    await takePhoto(page);
    await page.getByRole('button', { name: '去授权' }).click();
    await expect.poll(() => phone.calls.map(({ options }) => options.method)).toContain('openAppSettings');
    // A new request would still be refused, so the title 可以 can only come from a check made after
    // this change. The title is compared whole: the earlier 不可以 does not pass for it.
    set('granted');
    await page.getByRole('button', { name: '关闭' }).click();
    await expect(page).toHaveTitle('可以');
  });
}

test('the explanation goes away by itself when the doctor agrees', async ({ page, hospital }) => {
  await onAndroid(page, 'granted');
  await start(page, hospital);
  await takePhoto(page);
  await expect(page).toHaveTitle('可以');
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('an iPhone that refuses the camera says so by its name, and nothing covers the words', async ({ page, hospital }) => {
  const phone = await playPhone(page, 'ios');
  phone.answer('Camera.checkPermissions', () => ({ camera: 'denied', photos: 'granted' }));
  phone.answer('Camera.getPhoto', () => Promise.reject(new Error('User denied access to camera')));
  await start(page, hospital);
  await openChat(page, hospital);
  await tap(page, '更多');
  await tap(page, '拍摄');
  await expect(page.getByText('在设置-应用-Nuvarel-权限中开启相机')).toBeVisible();
  // The hint is visible by now, so an alert lying over it would be found.
  await expect(page.getByRole('alert')).toHaveCount(0);
});
