/*
 * Walks through the wallet pages as a doctor would, with purse, cards and passwords held by the
 * `hospital` fixture, where a test sets the starting state and reads the outcome. Answers prepared
 * with `answerNext` are used up in order by the next calls to that address, so they have to be
 * queued before the action that sends them. Many steps tap twice or lose an answer, and the checks
 * that follow count calls or stored records, because an action that moves money or adds a card
 * must take effect once.
 */
import type { Page } from '@playwright/test';
import { pages, tapTwice } from './fixture';
import { expect, push, start, test } from './sources';

/** As the app moves in a doctor's hand. */
test.use({ contextOptions: { reducedMotion: 'no-preference' } });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function fillInWithdrawal(page: Page): Promise<void> {
  await button(page, '去提现').click();
  await button(page, '银行卡 请选择银行卡').click();
  // The second tap comes while the choice is closing, and must not hit what lies below it. The
  // next line checks that the card was taken.
  await tapTwice(page.getByRole('button', { name: '招商银行' }), { delay: 60 });
  await expect(button(page, '银行卡 招商银行')).toBeVisible();
  await page.getByLabel('提现金额').fill('100.5');
  await page.getByRole('checkbox', { name: '我已阅读同意' }).check();
}

test('money is withdrawn once, after a wrong password, double taps and a lost answer', async ({ page, hospital }) => {
  const { purse } = hospital.data.wallet.of(1001);
  purse.balance = 300;
  await start(page, hospital);
  await push(page, 'page_purse', undefined);
  await fillInWithdrawal(page);

  // The page before has a button of the same name and stays in the document, so the last one
  // belongs to the page on top.
  await tapTwice(button(page, '去提现').last(), { delay: 60 });
  const password = page.getByLabel('密码');
  await expect(password).toBeFocused();
  // Two taps, but only one question whether a pay password exists.
  expect(hospital.api.callsOf('isPayPwd')).toHaveLength(1);
  await password.fill('000000');
  await expect(page.getByText('支付密码错误')).toBeVisible();
  expect(purse.balance).toBe(300);

  // The withdrawal is carried out and only its answer gets lost, so the app has to find out by
  // itself that it succeeded.
  hospital.api.answerNext('cashDraws/withdraw', { isAnswerLost: true });
  await password.fill('246810');
  await expect(page.getByText('提现成功')).toBeVisible();
  // The form and the password are gone, and the purse is on top again with 300 - 100.5 = 199.5.
  await expect(pages(page)).toHaveCount(2);
  await expect(page.getByText('+199.5')).toBeVisible();
  expect(purse.balance).toBe(199.5);

  await button(page, '交易记录').click();
  await page.getByRole('button', { name: '提现中' }).first().click();
  await expect(page.getByText('-100.5').last()).toBeVisible();
});

test('a withdrawal that nobody can tell of is not sent again until somebody can', async ({ page, hospital }) => {
  const { purse } = hospital.data.wallet.of(1001);
  await start(page, hospital);
  await push(page, 'page_purse', undefined);
  await fillInWithdrawal(page);
  await button(page, '去提现').last().click();
  const password = page.getByLabel('密码');
  hospital.api.answerNext('cashDraws/withdraw', { isAnswerLost: true });
  // The records are read before the withdrawal, and after it.
  hospital.api.answerNext('cashDraws/list', {});
  // The second reading fails, so the app can't tell whether the money has left and must say so.
  hospital.api.answerNext('cashDraws/list', { status: 500 });
  await password.fill('246810');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // Income that comes in meanwhile must not hide that the money has left.
  purse.balance += 50;
  // The password is sent when its sixth digit is in. Going down to five and back to six enters the
  // same one again.
  await password.fill('24681');
  await password.fill('246810');
  await expect(page.getByText('提现成功')).toBeVisible();
  // The second entry ends in success without a second withdrawal: the first one was found in the
  // records.
  expect(hospital.api.callsOf('cashDraws/withdraw')).toHaveLength(1);
});

test('who comes back after such a withdrawal learns what became of it before he makes another', async ({ page, hospital }) => {
  const { purse } = hospital.data.wallet.of(1001);
  purse.balance = 300;
  await start(page, hospital);
  await push(page, 'page_purse', undefined);
  await fillInWithdrawal(page);
  await button(page, '去提现').last().click();
  hospital.api.answerNext('cashDraws/withdraw', { isAnswerLost: true });
  hospital.api.answerNext('cashDraws/list', {});
  hospital.api.answerNext('cashDraws/list', { status: 500 });
  await page.getByLabel('密码').fill('246810');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();

  // Clears the page's memory, so the open withdrawal has to be remembered somewhere that survives
  // a reload.
  await page.reload();
  await push(page, 'page_purse', undefined);
  await button(page, '去提现').click();
  await expect(page.getByRole('dialog')).toContainText('上次提现100.5元已成功');
  await button(page, '确定').click();
  // The form is offered only after the dialog is answered, and then with the balance that is
  // really left, 300 - 100.5.
  await expect(page.locator('.withdrawal-amount strong')).toHaveText('199.5');
});

test('a new bank card is kept once, and made the default', async ({ page, hospital, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const { cards } = hospital.data.wallet.of(1001);
  await start(page, hospital);
  await push(page, 'page_card_manage', false);
  await button(page, '添加银行卡').click();
  const number = page.getByLabel('请填写储蓄卡卡号');
  // Twenty digits are typed and nineteen kept, shown in groups of four; the last 1 is dropped.
  await number.pressSequentially('62220212020012349991');
  await expect(number).toHaveValue('6222 0212 0200 1234 999');
  await number.fill('');
  // The words before the number must go when it is pasted, and the nineteen digits must still fit.
  await page.evaluate(() => navigator.clipboard.writeText('卡号:6222021202001234999'));
  await number.press('ControlOrMeta+v');
  await expect(number).toHaveValue('6222 0212 0200 1234 999');
  await button(page, '保存').click();
  await expect(page.getByText('请填写开户行', { exact: true })).toBeVisible();
  await page.getByPlaceholder('请填写开户行').fill('中国银行');
  // Two risks at once: the card is stored though the answer is lost, and the button is tapped
  // twice. The list further down must still have it only once.
  hospital.api.answerNext('bankCard/add', { isAnswerLost: true });
  await tapTwice(button(page, '保存'), { delay: 60 });

  const card = page.locator('article').filter({ hasText: '中国银行' });
  await expect(card).toContainText('**** **** **** 4999');
  // A switch tapped twice would normally end where it began; here the second tap must not undo the
  // first.
  await tapTwice(card.getByRole('switch'), { delay: 150 });
  await expect(card.getByRole('switch')).toBeChecked();
  await expect(page.getByRole('switch', { checked: true })).toHaveCount(1);
  // The new card stands last and is the only default. The numbers are stored without the blanks
  // shown in the field.
  expect(cards.map(({ cardNo, defaultCard }) => [cardNo, defaultCard])).toEqual([
    ['6222021202001234567', 0],
    ['6214830112345678', 0],
    ['6222021202001234999', 1],
  ]);

  await card.getByRole('button', { name: '复制卡号' }).click();
  await expect(page.getByText('卡号已复制')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('6222021202001234999');
});

test('all income is listed, from the newest record on', async ({ page, hospital }) => {
  const { incomes } = hospital.data.wallet.of(1001);
  await start(page, hospital);
  await push(page, 'page_income_list', undefined);
  const tiles = page.locator('.money-tile');
  await expect(tiles).toHaveCount(20);
  // Scrolling to the last tile brings the next portion: 20, then 40, then all there are.
  for (const count of [40, incomes.length]) {
    await tiles.last().scrollIntoViewIfNeeded();
    await expect(tiles).toHaveCount(count);
  }
  await tiles.last().click();
  await expect(page.getByText(incomes.at(-1)!.paySerialNo)).toBeVisible();
});

test('the pay password is set with a code from the phone', async ({ page, hospital }) => {
  const { payPasswords } = hospital.data.wallet;
  // Without a pay password the withdrawal asks for one to be set instead of asking for it.
  payPasswords.clear();
  await start(page, hospital);
  await push(page, 'page_purse', undefined);
  await fillInWithdrawal(page);
  await button(page, '去提现').last().click();
  await expect(page.getByText('请设置支付密码')).toBeVisible();
  await button(page, '返回').last().click();

  await button(page, '支付密码设置').click();
  await expect(page.getByText('138****0001')).toBeVisible();
  await tapTwice(button(page, '获取验证码'), { delay: 60 });
  await expect(page.getByText('已发送(')).toBeVisible();
  // The double tap sends one message only.
  expect(hospital.api.callsOf('user/sendSMSUnLimit')).toHaveLength(1);
  await page.getByLabel('验证码').fill(hospital.data.signIn.codes.get('13800000001')!);
  await page.getByLabel('新密码').fill('135790');
  // The password is changed although the app hears nothing of it. Trying again can't tell success
  // from failure, so the message says only that it may have changed.
  hospital.api.answerNext('user/changePayPwd', { isAnswerLost: true });
  await button(page, '完成').click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await button(page, '完成').click();
  await expect(page.getByText('支付密码可能已经修改')).toBeVisible();
  // Puts a fresh code in place for the third attempt, which goes through and returns to the purse.
  hospital.data.signIn.codes.set('13800000001', '112233');
  await page.getByLabel('验证码').fill('112233');
  await button(page, '完成').click();
  await expect(pages(page)).toHaveCount(2);
  expect(payPasswords.get('13800000001')).toBe('135790');
});
