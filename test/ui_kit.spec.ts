import type { Locator, Page } from '@playwright/test';
import { expect, test } from './gallery';

const reports = (page: Page) => page.getByRole('log', { name: 'reports' }).getByRole('listitem');
const exhibit = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
const picture = (box: Locator) => box.locator('img');
const isDrawn = (image: HTMLImageElement) => image.complete && image.naturalWidth > 0;

test('a search field reports what the input method has committed, and nothing before', async ({ page, openSection }) => {
  await openSection('fields');
  const field = page.getByPlaceholder('输入药品名称');
  await field.click();
  const keyboard = await page.context().newCDPSession(page);
  await keyboard.send('Input.imeSetComposition', { text: 'gan', selectionStart: 3, selectionEnd: 3 });
  await keyboard.send('Input.imeSetComposition', { text: 'gan mao', selectionStart: 7, selectionEnd: 7 });
  await expect(field).toHaveValue('gan mao');
  await expect(reports(page)).toHaveCount(0);

  await keyboard.send('Input.insertText', { text: '感冒' });
  await expect(reports(page)).toHaveText(['"live" ""', '"live" "感冒"']);
  await field.press('End');
  await field.pressSequentially('a');
  await exhibit(page, 'SearchFieldWidget').getByRole('button', { name: '清除' }).click();
  await expect(field).toHaveValue('');
  await expect(field).toBeFocused();
  await expect(reports(page)).toHaveText(['"live" ""', '"live" "感冒"', '"live" "感冒a"', '"live" ""', '"live" ""']);
});

test('a search field on demand reports only what was asked for', async ({ page, openSection }) => {
  await openSection('fields');
  const box = exhibit(page, 'SearchFieldWidget on demand');
  const search = box.getByRole('button', { name: '搜索' });
  await search.click();
  await box.getByRole('searchbox').pressSequentially('王');
  await search.click();
  await search.click();
  await box.getByRole('button', { name: '清除' }).click();
  await expect(reports(page)).toHaveText(['"demand" "王"', '"demand" "王"', '"demand" ""']);
});

test('a captcha is fetched anew by a tap, and stays while its code is typed', async ({ page, openSection }) => {
  const fetched: string[] = [];
  await page.route('**/imageCode/getImageCode?*', (route) => {
    fetched.push(route.request().url());
    return route.fulfill({ contentType: 'image/svg+xml', body: '<svg xmlns="http://www.w3.org/2000/svg" width="100" height="40"/>' });
  });
  await openSection('fields');
  const box = exhibit(page, 'Captcha');
  await expect.poll(() => picture(box).last().evaluate(isDrawn)).toBe(true);
  const atStart = fetched.length;
  await box.getByRole('textbox').pressSequentially('1234');
  expect(fetched).toHaveLength(atStart);
  await box.getByRole('button', { name: '换一张图形验证码' }).click();
  await expect.poll(() => fetched.length).toBe(atStart + 1);
  expect(new Set(fetched).size).toBe(fetched.length);
  await expect(box.getByRole('textbox')).toHaveValue('1234');
});

test('a code box keeps six digits, closes the keyboard and hands them over each time they are complete', async ({ page, openSection }) => {
  await openSection('codes');
  const input = page.getByRole('textbox', { name: '验证码' });
  const cells = exhibit(page, 'VerificationBox').locator('.verification-box-item');
  const next = exhibit(page, 'VerificationBox').locator('.verification-box-item-next');
  await input.click();
  await input.pressSequentially('1a2');
  await expect(cells).toHaveText(['1', '2', '', '', '', '']);
  await expect(next).toHaveCount(1);
  await expect(cells.nth(2)).toHaveCSS('border-bottom-color', 'rgb(26, 179, 112)');

  await input.fill('12-34-56-78');
  await expect(cells).toHaveText(['1', '2', '3', '4', '5', '6']);
  await expect(next).toHaveCount(0);
  await expect(input).not.toBeFocused();
  await input.click({ position: { x: 5, y: 5 } });
  await input.press('Backspace');
  await input.press('9');
  await expect(reports(page)).toHaveText(['"code" "123456" "BODY"', '"code" "123459" "BODY"']);

  await page.getByLabel('密码', { exact: true }).fill('246810');
  await expect(exhibit(page, 'VerificationBox password').locator('.verification-box-item')).toHaveText(Array<string>(6).fill('•'));
  await expect(reports(page).last()).toHaveText('"password" "246810"');
});

test('boxes, options and the stepper report a change once and show who owns it', async ({ page, openSection }) => {
  await openSection('choices');
  const kept = page.getByRole('checkbox', { name: '已阅读' });
  const owned = page.getByRole('checkbox', { name: '中草药处方' });
  await kept.click();
  await expect(kept).not.toBeChecked();
  await owned.click();
  await owned.click();
  await expect(owned).not.toBeChecked();
  await page.getByText('线上').click();
  await page.getByText('线下').click();
  await expect(page.getByRole('radio', { name: '线下' })).toBeChecked();

  const [less, more] = [page.getByRole('button', { name: '减少' }), page.getByRole('button', { name: '增加' })];
  await expect(less).toBeDisabled();
  // Stops at 3.
  for (let tap = 0; tap < 4; tap++) await more.dispatchEvent('click');
  await less.click();
  await expect(reports(page)).toHaveText(['"kept" false', '"owned" true', '"owned" true', '"many" 1', '"number" 2', '"number" 3', '"number" 2']);
});

test('a banner advances by itself, but not under a finger', async ({ page, openSection }) => {
  await page.clock.install();
  await openSection('banners');
  const banner = exhibit(page, 'WidgetFlowBanner');
  const shown = (number: number) => expect(banner.getByRole('button', { name: `第${number}张` })).toBeVisible();
  await shown(1);
  await page.clock.runFor(3000);
  await shown(2);
  await page.clock.runFor(6000);
  await shown(1);

  const box = (await banner.locator('.flow-banner').boundingBox())!;
  const y = box.y + box.height / 2;
  await page.mouse.move(box.x + 300, y);
  await page.mouse.down();
  await page.mouse.move(box.x + 200, y);
  await page.mouse.move(box.x + 100, y);
  await page.clock.runFor(9000);
  await shown(1);
  await page.mouse.up();
  await shown(2);
  await page.clock.runFor(6000);
  await shown(3);
  await banner.getByRole('button').click();
  await expect(reports(page)).toHaveText(['"banner" 2']);
});

test('a picture that was seen once shows again without a network', async ({ page, openSection }) => {
  await page.route('**/seen.svg', (route) =>
    route.fulfill({ contentType: 'image/svg+xml', body: '<svg xmlns="http://www.w3.org/2000/svg" width="30" height="30"/>' }),
  );
  const address = page.getByLabel('address').getByRole('textbox');
  const shown = picture(exhibit(page, 'getImageRect'));
  await openSection('pictures');
  await address.fill('/seen.svg');
  await expect.poll(() => shown.evaluate(isDrawn)).toBe(true);

  await page.unroute('**/seen.svg');
  await page.route('**/*seen.svg', (route) => route.abort());
  await page.reload();
  await address.fill('/unseen.svg');
  await expect(shown).toHaveCount(0);
  await address.fill('/seen.svg');
  await expect.poll(() => shown.evaluate(isDrawn)).toBe(true);
});

test('downloaded pictures make room for new ones', async ({ page, openSection }) => {
  await openSection('choices');
  await page.evaluate(async () => {
    const store = await caches.open('pictures');
    for (const name of ['/old-1', '/old-2']) await store.put(name, new Response(new Uint8Array(60 * 1024 * 1024)));
  });
  await openSection('pictures');
  await page.reload();
  const held = () => page.evaluate(async () => (await (await caches.open('pictures')).keys()).map(({ url }) => new URL(url).pathname));
  await expect.poll(held).toEqual(['/old-1', '/icon.svg']);
});
