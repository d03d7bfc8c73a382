/*
 * Follows a doctor who is not signed in, from the privacy agreement to the sign-in screen. Tests
 * that are about the agreement start with empty storage, while others store the consent beforehand
 * so that the dialog stays out of the way. The `hospital` fixture plays the server: its data
 * supplies expected titles and versions, and its switches cut the network or delay an answer.
 * Those switches act on later requests, so each is set just before the step that triggers one.
 */
import type { Page } from '@playwright/test';
import { expect, storePreferences, test, glimpse } from './fixture';

/**
 * Without `exact`, '同意' would also match '不同意', and the locator would be ambiguous while both
 * buttons show.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Tied to the heading, so another dialog, such as '温馨提示' after a refusal, does not count as the
 * agreement.
 */
const agreement = (page: Page) => page.getByRole('dialog').filter({ has: page.getByRole('heading', { name: '隐私政策' }) });
/**
 * A key that was never written comes back as null instead of making `JSON.parse` fail.
 */
const preference = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? 'null') as unknown, `CapacitorStorage.${key}`);

test('a new doctor reads and accepts the agreements, looks around and comes to the sign-in', async ({ page, hospital }) => {
  await page.goto('/');
  await expect(agreement(page)).toBeVisible();

  await test.step('neither a tap beside it nor the back key gets past the dialog', async () => {
    await page.mouse.click(5, 400);
    await page.goBack();
    // A count of one also rules out a second copy of the dialog stacked on the first, which a
    // visibility check might not report clearly.
    await expect(agreement(page)).toHaveCount(1);
  });

  await test.step('a refusal leads back to it', async () => {
    await button(page, '不同意').click();
    await expect(page.getByRole('heading', { name: '温馨提示' })).toBeVisible();
    await expect(agreement(page)).toHaveCount(0);
    await button(page, '查看协议').click();
    await expect(agreement(page)).toBeVisible();
  });

  await test.step('the contracts open above it', async () => {
    for (const [link, id] of [['《用户协议》', 400001], ['《隐私政策》', 400002]] as const) {
      await button(page, link).click();
      await expect(page.getByRole('heading', { name: hospital.data.contracts[id]!.title, level: 1 })).toBeVisible();
      // Takes the last match because the contract opens above content that may use the same class.
      await expect(page.locator('.safe-html').last()).not.toBeEmpty();
      await button(page, '返回').click();
      // The consent button is back in view only if the contract closed and the dialog beneath it
      // survived.
      await expect(button(page, '同意')).toBeVisible();
    }
  });

  await test.step('the consent is kept with the version of the policy', async () => {
    await button(page, '同意').click();
    await expect(agreement(page)).toHaveCount(0);
    // Polled, because the stored version may arrive after the dialog has already disappeared.
    await expect.poll(() => preference(page, 'user_agreement_date')).toBe(hospital.data.contracts[400002]!.updateTime);
    // The reload drops everything in memory, so the missing dialog afterwards proves that the
    // consent was read from storage.
    await page.reload();
    await expect(button(page, '立即登录')).toBeVisible();
    await expect(agreement(page)).toHaveCount(0);
  });

  await test.step('every way on is the sign-in, and back returns to the same tab', async () => {
    for (const name of ['工作室', '我的患者', '立即登录', '在线问诊']) {
      await button(page, name).click();
      await expect(button(page, '立即登录')).toBeHidden();
      await page.goBack();
      await expect(button(page, '立即登录')).toBeVisible();
      // Going back must not land on the tab that was tapped: after '我的患者' the current one is still
      // '工作室'.
      await expect(button(page, '工作室')).toHaveAttribute('aria-current', 'page');
    }
  });
});

test('a consent given without a network counts', async ({ page, hospital }) => {
  await page.goto('/');
  await expect(agreement(page)).toBeVisible();
  // Cut only after the dialog is up, so the app itself has loaded and just the requests made on
  // consent fail.
  hospital.setUnreachable(true);
  await button(page, '同意').click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  expect(await preference(page, 'user_agreement')).toBe(true);
  // Zero stands in for the version that could not be fetched; the consent itself is still stored
  // as true.
  expect(await preference(page, 'user_agreement_date')).toBe(0);
});

for (const [entry, title] of [['备案指南', '认证备案'], ['收入攻略', '收入指南']] as const) {
  test(`the guide "${title}" leads to the sign-in and back`, async ({ page }) => {
    await storePreferences(page, { user_agreement: true });
    await page.goto('/');
    await page.getByRole('button', { name: entry }).click();
    await expect(page.getByRole('heading', { name: title }).first()).toBeVisible();
    await button(page, '去认证').click();
    await expect(button(page, '去认证')).toBeHidden();
    await page.goBack();
    await expect(button(page, '去认证')).toBeVisible();
    await button(page, '返回').click();
    await expect(button(page, '立即登录')).toBeVisible();
  });
}

test('the browser’s keys neither interrupt a loading page nor mix up back and forward', async ({ page, hospital }) => {
  await page.goto('/');
  // The one-second delay keeps the contract in its loading state long enough for the back key to
  // be pressed in the middle of it.
  hospital.api.answerNext('contract/400001', { delayMs: 1000 });
  await button(page, '《用户协议》').click();
  await glimpse(page.getByText('加载中...'));
  await page.goBack();
  // This click needs the contract page to be still open, so it fails if the back key closed the
  // page while it was loading.
  await button(page, '返回').click();
  await button(page, '同意').click();

  await page.getByRole('button', { name: '备案指南' }).click();
  await button(page, '去认证').click();
  await page.goBack();
  await expect(button(page, '去认证')).toBeVisible();
  await page.evaluate(() => history.forward());
  // The button is already visible, so the check below would pass at once. The pause gives a
  // wrongly reopened sign-in time to cover it.
  await page.waitForTimeout(300);
  await expect(button(page, '去认证')).toBeVisible();
});

test('the sign-in screen needs no code or styles beyond what the first page names', async ({ page, hospital }) => {
  const firstPage = await (await fetch(hospital.url)).text();
  // Registered before the page opens, so it sees every script and stylesheet request. One whose
  // path does not occur in the raw HTML is aborted, which would leave the sign-in screen broken if
  // it depended on a file loaded later.
  await page.route(/\.(js|css)$/, (route) => {
    const isNamed = firstPage.includes(new URL(route.request().url()).pathname);
    return isNamed ? route.continue() : route.abort();
  });
  await storePreferences(page, { user_agreement: true, welcome_main_guide_show: true });
  await page.goto('/');
  await expect(button(page, '登录')).toBeVisible();
});
