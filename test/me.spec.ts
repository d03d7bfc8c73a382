/*
 * Follows a doctor through the personal centre, the business card with its QR code, and the
 * settings of a paid service. Tests change the hospital's data or queue a fault first, then act on
 * the page, and finally compare what is shown with what was saved or sent. The card is checked
 * down to its pixels by decoding the saved picture, once as a browser download and once through a
 * played phone whose plugin calls are recorded.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import { expect, goBack, openAs, settled, shown, tapTwice, test } from './fixture';
import { playPhone } from './phone';

const openMe = (page: Page) => page.getByRole('button', { name: '个人中心' }).click();

// One test per state of registration. The warning stands on the page itself, while the toast
// answers a tap on the business card, and the two texts may differ.
for (const { state, mobile, warning, toast } of [
  { state: 'new', mobile: '13800000002', warning: '请完善医生信息', toast: '请完善医生信息' },
  { state: 'rejected', mobile: '13800000003', warning: '您的注册信息审核不通过', toast: '医生信息审核中，请耐心等待' },
  { state: 'waiting', mobile: '13800000004', warning: '您的注册医生信息已提交，请耐心等待审核。', toast: '医生信息审核中，请耐心等待' },
]) {
  test(`a ${state} doctor is told why his personal centre is closed`, async ({ page, hospital }) => {
    await openAs(page, hospital, mobile);
    await openMe(page);
    const me = page.locator('.me-page');
    await expect(me.getByText(warning, { exact: true })).toBeVisible();
    await expect(me.getByText('钱包余额')).toHaveCount(0);
    // A new doctor has no profile to look at, and only a rejected one is offered to submit again.
    await expect(me.getByRole('button', { name: '个人资料' })).toHaveCount(state === 'new' ? 0 : 1);
    await expect(me.getByRole('button', { name: '重新提交' })).toHaveCount(state === 'rejected' ? 1 : 0);
    await me.getByRole('button', { name: '二维码名片' }).click();
    await expect(page.getByRole('alert')).toHaveText(toast);
    // A single page in the stack shows that the tap gave the toast and didn't open the card.
    await expect(page.locator('.route-page')).toHaveCount(1);
  });
}

test('the personal centre follows the profile and what the hospital offers', async ({ page, hospital }) => {
  await openAs(page, hospital);
  await openMe(page);
  const me = page.locator('.me-page');
  // Wants a balance of at least one with decimals, such as 12.5; an empty or zero placeholder
  // would not match.
  await expect(me.locator('.me-wallet p')).toHaveText(/^[1-9]\d*\.\d+$/);
  await me.getByRole('button', { name: '个人资料' }).click();
  // Changed while the profile page is open, so the new title can only appear if the centre asks
  // again on return.
  hospital.data.doctors[0]!.technicalName = '副主任医师';
  await page.goBack();
  await expect(me.getByText('副主任医师')).toBeVisible();

  const personal = hospital.data.menus.find(({ code }) => code === 'GRZX')!;
  // Leaves the personal centre with one group of its menu. Switching to another tab and back makes
  // the page take up the shorter menu.
  personal.list = personal.list!.filter(({ code }) => code === 'WDFW');
  await page.getByRole('button', { name: '工作室' }).click();
  await openMe(page);
  await expect(me.getByText('更多功能')).toHaveCount(0);
  await expect(me.getByText('钱包余额')).toHaveCount(0);
  await me.getByRole('button', { name: '服务记录' }).click();
  await expect(page.getByRole('tab', { name: '图文问诊' })).toBeVisible();
});

/** Rests a finger on the code, until well after something has come of it. */
async function pressCode(page: Page, follows = page.getByRole('button', { name: '保存图片' })): Promise<void> {
  // The position is measured once and then used as bare coordinates, so the page must have stopped
  // moving first.
  await settled(page);
  const { x, y } = (await page.getByRole('img', { name: '我的二维码' }).boundingBox())!;
  const finger = await page.context().newCDPSession(page);
  // Touches are sent through the browser's debugging protocol, because a long press is a start
  // whose end is held back.
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: x + 20, y: y + 20 }] });
  await expect(follows).toBeVisible();
  await settled(page);
  // Lifting the finger must not count as a tap that closes what has just appeared. The short pause
  // gives such a tap time to do its harm before the second check.
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.waitForTimeout(100);
  await expect(follows).toBeVisible();
}

test('the saved business card holds the code that patients scan', async ({ page, hospital }) => {
  await openAs(page, hospital);
  // The first visit has no code, so pressing it brings a notice instead of the save button.
  // Opening the page again asks for the code anew.
  hospital.api.answerNext('wxQrCode', { status: 500 });
  await page.getByRole('button', { name: '绑定患者' }).click();
  await pressCode(page, page.getByText('二维码尚未加载'));
  await goBack(page);
  await page.getByRole('button', { name: '绑定患者' }).click();
  await expect(page.locator('.qr-card-code > img')).toHaveAttribute('src', /^blob:/);
  await pressCode(page);
  // The download is awaited together with the click, as it may begin before the click has
  // returned.
  const [saved] = await Promise.all([page.waitForEvent('download'), page.getByRole('button', { name: '保存图片' }).click()]);
  await expect(page.getByText('已保存到相册')).toBeVisible();
  const picture = `data:image/png;base64,${readFileSync(await saved.path(), 'base64')}`;
  // Decoded inside the page, which has a canvas. The pixels travel back as a plain array, four
  // numbers each, and become a clamped array again for the reader.
  const { data, width, height } = await page.evaluate(async (source) => {
    const image = new Image();
    image.src = source;
    await image.decode();
    const canvas = Object.assign(document.createElement('canvas'), { width: image.width, height: image.height });
    const context = canvas.getContext('2d')!;
    context.drawImage(image, 0, 0);
    return { data: [...context.getImageData(0, 0, image.width, image.height).data], width: image.width, height: image.height };
  }, picture);
  // No readable code gives `undefined` here, so a blank or cropped card fails as surely as a wrong
  // address.
  expect(jsQR(new Uint8ClampedArray(data), width, height)?.data).toBe('https://doctor.example/card/1001');
});

test('a card that the phone refuses to save is not called saved', async ({ page, hospital }) => {
  const phone = await playPhone(page, 'android');
  // Replaced further down by an answer that succeeds, so the same button is tried twice on one
  // open sheet.
  phone.answer('Media.savePhoto', () => Promise.reject(new Error('User denied')));
  await openAs(page, hospital);
  await page.getByRole('button', { name: '绑定患者' }).click();
  await expect(page.locator('.qr-card-code > img')).toHaveAttribute('src', /^blob:/);
  await pressCode(page);
  const save = page.getByRole('button', { name: '保存图片' });
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('保存失败，请检查相册权限后重试');
  phone.answer('Media.savePhoto', () => ({ filePath: '/media/Nuvarel/qrcode.png' }));
  await save.click();
  await expect(page.getByText('已保存到相册')).toBeVisible();
  // The button goes away only after success; the refused attempt had to leave it in place for
  // another try.
  await expect(save).toHaveCount(0);
  expect(phone.calls).toContainEqual({ name: 'Media.createAlbum', options: { name: 'Nuvarel' } });
  // Looks at the last call, since the refused one is recorded as well. The picture is handed over
  // as a data address, and the file name has no ending.
  expect(phone.calls.findLast(({ name }) => name === 'Media.savePhoto')?.options).toMatchObject({
    albumIdentifier: '/media/Nuvarel',
    fileName: 'qrcode',
    path: expect.stringMatching(/^data:image\/png/),
  });
});

test('a service is switched on with its price, and the home page offers it', async ({ page, hospital }) => {
  const { services } = hospital.data.desks.of(1001);
  // Switched off for now; the saved request below carries state 1 for switched on.
  services[1]!.state = 2;
  await openAs(page, hospital);
  const offered = page.locator('.home-services').getByRole('button', { name: '在线咨询' });
  await page.getByText('查看更多').click();
  await expect(offered).toHaveCount(0);
  const openService = async () => {
    await page.locator('.home').getByRole('button', { name: '服务设置' }).click();
    await shown(page).getByRole('button', { name: '在线咨询' }).click();
  };
  await openService();
  await page.getByRole('switch').check();
  const price = page.getByLabel('服务费用');
  const save = page.getByRole('button', { name: '保存' });
  await price.fill('');
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('请输入服务费用');
  // More than two decimals are cut off, not rounded: 45.678 is sent as 45.67, where rounding would
  // give 45.68.
  await price.fill('45.678');
  await page.getByRole('button', { name: '小时' }).click();
  await page.getByRole('option', { name: '分钟' }).click();
  hospital.api.answerNext('server/serviceSet', { code: 500, msg: '系统繁忙' });
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('保存失败');
  await page.getByRole('button', { name: '返回' }).last().click();
  await expect(page.getByText('修改尚未保存，确定放弃？')).toBeVisible();
  // Declining to discard keeps the page with its changes, which the next save then sends.
  await page.getByRole('button', { name: '取消' }).click();
  await settled(page);
  await tapTwice(save, { delay: 60 });

  await expect(shown(page).getByRole('button', { name: '在线咨询' })).toContainText('已开启');
  // The first call is the refused one and is skipped. A list of exactly one more shows that the
  // double tap saved once.
  expect(hospital.api.callsOf('server/serviceSet').slice(1)).toEqual([
    { adviceOpen: 0, prescriptionOpen: 1, id: 10017, realPrice: 45.67, state: 1, brief: '', serviceTimeUnit: 2, serviceTime: '24' },
  ]);
  await goBack(page);
  await expect(offered).toBeVisible();
  await openService();
  await expect(price).toHaveValue('45.67');

  // The hospital writes it as "50.0", which isn't somebody else's change.
  await price.fill('50');
  // The hospital has taken the new price, but the app only sees a failure and keeps the doctor's
  // entry over the reload.
  hospital.api.answerNext('server/serviceSet', { isAnswerLost: true });
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('网络连接不可用，请稍后重试');
  await page.reload();
  await page.getByText('查看更多').click();
  await openService();
  await expect(price).toHaveValue('50');
  // A dialog here would mean that the kept "50" was taken to be in conflict with the hospital's
  // value.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
