/*
 * Runs the points area from end to end: the daily sign-in, exchanging points for goods, and
 * recovery when an answer gets lost. Tests act through the page and then compare with the
 * hospital's own data and its log of calls, so a double payment is noticed even if the screen
 * looks right. `openTasks` leads to the task page and `openExchange` goes on from there to the
 * payment page of one good. Scores are read before acting, since the later expectations are
 * differences from that number.
 */
import type { Page } from '@playwright/test';
import { scoresOf } from '../hospital/areas/tasks';
import type { Hospital } from '../hospital/Hospital';
import { expect, goBack, openAs, settled, shown, tapTwice, test } from './fixture';
import { signInAgain } from './prescribing';

/**
 * Text names match by part here, so '签到' would also find '已连续签到4天'. The search is limited to
 * `shown(page)`, while `inDialog` looks through dialogs on the whole page.
 */
const button = (page: Page, name: string | RegExp) => shown(page).getByRole('button', { name });
const inDialog = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true });
/**
 * Computed afresh from the hospital's data at each call, so a value taken earlier stays as the
 * balance before the exchange.
 */
const scoreIn = ({ data }: Hospital) => scoresOf(data.tasks.memberOf(1001)).score;
const card = (page: Page, text: string) => shown(page).locator('article').filter({ hasText: text });

async function openTasks(page: Page, hospital: Hospital): Promise<void> {
  await openAs(page, hospital);
  await page.getByRole('button', { name: '查看更多' }).click();
  await button(page, '任务管理').click();
  await expect(shown(page).getByText('工作任务')).toBeVisible();
}

for (const line of ['good', 'losing the answer']) {
  test(`a daily sign-in over a line that is ${line} counts once`, async ({ page, hospital }) => {
    await openTasks(page, hospital);
    const before = scoreIn(hospital);
    // The sign-in reaches the hospital but its reply does not reach the app, which must still end
    // up showing it as done, with no network message.
    if (line !== 'good') hospital.api.answerNext('signin/signIn', { isAnswerLost: true });
    await tapTwice(button(page, '签到'), { delay: 60 });
    await expect(button(page, '已连续签到4天')).toBeDisabled();
    await expect(page.getByText('网络连接不可用，请稍后重试')).toHaveCount(0);
    await expect(shown(page).getByText(String(before + 15), { exact: true })).toBeVisible();
    // One call in both cases: neither the second tap nor the lost answer may send another.
    expect(hospital.api.callsOf('signin/signIn')).toHaveLength(1);
  });
}

test('outside its hours there is no sign-in, and it opens under the eyes of who waits', async ({ page, hospital }) => {
  Object.assign(hospital.data.tasks.signIn, { startTime: [8, 0], endTime: [20, 0] });
  // Uses today's date at 30 seconds past the minute, so 7:59 lies clearly before the opening and
  // 20:01 clearly after the end. The first time is set before the app opens, so that it starts
  // under the fixed clock.
  const at = (hour: number, minute: number) => page.clock.setFixedTime(new Date().setHours(hour, minute, 30));
  await at(7, 59);
  await openTasks(page, hospital);
  await expect(button(page, '本场签到未开始')).toBeDisabled();
  await at(8, 0);
  // There is no reload or tap in between: the open page has to notice by itself that the hour has
  // come.
  await expect(button(page, '签到')).toBeEnabled();
  await at(20, 1);
  await expect(button(page, '本场签到已结束')).toBeDisabled();
});

/**
 * Ends on the payment page with no address chosen yet; tests that pay call `chooseAddress` next.
 */
async function openExchange(page: Page, hospital: Hospital, good: string): Promise<void> {
  await openTasks(page, hospital);
  await button(page, '立即使用').click();
  await card(page, good).getByRole('button', { name: '立即兑换' }).click();
}

async function chooseAddress(page: Page): Promise<void> {
  await button(page, '添加收货地址').click();
  await button(page, /文三路268号/).click();
  await expect(shown(page).getByText('文三路268号')).toBeVisible();
}

test('a good is exchanged once, sent and received, and what it cost is gone everywhere', async ({ page, hospital }) => {
  const before = scoreIn(hospital);
  await openTasks(page, hospital);
  await button(page, '立即使用').click();
  await card(page, '医用电子体温计').getByRole('button').first().click();
  await button(page, '去支付').click();
  // The button of the same name appears twice in a row, first on the good's own page and then on
  // the payment page.
  await button(page, '去支付').click();
  await inDialog(page, '确定').click();
  await expect(page.getByText('请选择收货地址')).toBeVisible();
  await chooseAddress(page);
  // Raises the quantity from one to two, which makes the price 300 points, 150 for each piece.
  await button(page, '增加').click();
  await tapTwice(button(page, '去支付'), { delay: 60 });
  await expect(page.getByRole('dialog')).toHaveCount(1);
  // Lets the dialog come to rest, so that the double tap on its button tests the payment and not
  // the opening movement.
  await settled(page);
  await tapTwice(inDialog(page, '确定'));

  await expect(card(page, '医用电子体温计')).toContainText('库存：58');
  // Comparing the whole list proves both that one payment was sent and that it carried the
  // quantity of two.
  expect(hospital.api.callsOf('shoppingMall/pay')).toEqual([{ deliveryId: 601, goodId: 302, goodNum: 2 }]);
  // Opening another good shows the balance the app now works with, here 300 below the start.
  await card(page, '全自动晴雨伞').getByRole('button', { name: '立即兑换' }).click();
  await expect(shown(page).getByText(`${before - 300}.0`)).toBeVisible();
  await goBack(page);

  await button(page, /我的订单/).click();
  await expect(card(page, '医用电子体温计')).toContainText('300积分');
  await page.getByRole('tab', { name: '已完成' }).click();
  await expect(card(page, '保温咖啡杯')).toBeVisible();
  // Removes the packing time before the shipped tab is opened, so the new order can be found there
  // without a wait.
  hospital.data.tasks.packingMs = 0;
  await page.getByRole('tab', { name: '已发货' }).click();
  await card(page, '医用电子体温计').getByRole('button', { name: '确认收货' }).click();
  await inDialog(page, '确定').click();
  // Panels of other tabs stay in the document but are inert. Leaving them out keeps the same order
  // from being found in a tab that is not in front.
  const exchanged = page.locator('[role=tabpanel]:not([inert]) article').filter({ hasText: '医用电子体温计' });
  await expect(exchanged).toHaveCount(0);
  await page.getByRole('tab', { name: '已完成' }).click();
  await exchanged.getByRole('button', { name: '查看详情' }).click();
  await expect(shown(page).getByText('兑换数量：2')).toBeVisible();
  await expect(shown(page).getByText('浙江省杭州市西湖区')).toBeVisible();
  await goBack(page);
  await goBack(page);
  await goBack(page);
  // Three steps back lead to the task page, whose score must have followed the exchange although
  // it was open beneath all along.
  await expect(shown(page).getByText(String(before - 300), { exact: true })).toBeVisible();
});

test('of what is out of stock nothing is taken, and nothing paid', async ({ page, hospital }) => {
  // Set before the app loads the goods, so the page sees an empty stock from the start; the amount
  // due is then 0.
  hospital.data.tasks.goods.find(({ name }) => name === '全自动晴雨伞')!.exchangeNum = 0;
  await openExchange(page, hospital, '全自动晴雨伞');
  await expect(shown(page).getByText('应付：0')).toBeVisible();
  await button(page, '去支付').click();
  await expect(page.getByText('库存不足')).toBeVisible();
});

test('the address of an exchange is shown as it is now', async ({ page, hospital }) => {
  await openExchange(page, hospital, '全自动晴雨伞');
  await chooseAddress(page);
  await button(page, '更换收货地址').click();
  // Edited there, and then left without a choice.
  hospital.data.addresses.find(({ address }) => address.includes('文三路268号'))!.address = '天目山路9号';
  await goBack(page);
  await expect(shown(page).getByText('天目山路9号')).toBeVisible();
});

test('an exchange whose answer is lost is not paid again; a refused one can be tried again', async ({ page, hospital }) => {
  const before = scoreIn(hospital);
  await openExchange(page, hospital, '全自动晴雨伞');
  await chooseAddress(page);
  // Only the next payment is refused. The one after it goes through at the hospital, but its
  // answer is lost.
  hospital.api.answerNext('shoppingMall/pay', { code: 1, msg: '系统繁忙' });
  const pay = async () => {
    await button(page, '去支付').click();
    await inDialog(page, '确定').click();
  };
  await pay();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  hospital.api.answerNext('shoppingMall/pay', { isAnswerLost: true });
  // Earned on the web meanwhile; it must not hide that the exchange went through.
  hospital.data.tasks.memberOf(1001).scores.unshift({ remark: '患者好评', createTime: Date.now(), score: 5, scoretype: 1 });
  await pay();
  // Stock falls by a single piece, although payment was confirmed twice: the refused attempt took
  // nothing.
  await expect(card(page, '全自动晴雨伞')).toContainText('库存：34');
  // The 5 points earned meanwhile are added and the price of 180 is taken off once. A second
  // payment would leave the score 180 lower.
  expect(scoreIn(hospital)).toBe(before + 5 - 180);
});

test('who exchanged without an answer learns after a restart, and even a sign-out, that he has the good', async ({ page, hospital }) => {
  const before = scoreIn(hospital);
  await openExchange(page, hospital, '全自动晴雨伞');
  await chooseAddress(page);
  // The delay leaves time to arrange the failing order list below before the app learns that its
  // payment got no answer.
  hospital.api.answerNext('shoppingMall/pay', { isAnswerLost: true, delayMs: 300 });
  await button(page, '去支付').click();
  // The wait is set up before the click, since a request sent sooner would be missed.
  const leaves = page.waitForRequest(/shoppingMall\/pay/);
  await inDialog(page, '确定').click();
  await leaves;
  // With the order list failing as well, the app cannot find out whether the exchange went
  // through, so it reports the network error.
  hospital.api.answerNext('shoppingMall/orders', { status: 500 });
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();

  // Reloading and then signing out clears the running state twice over; what is known of the
  // unanswered exchange has to outlast both.
  await page.reload();
  await page.getByRole('button', { name: '个人中心' }).click();
  await button(page, /^设置/).click();
  await button(page, '退出当前账号').click();
  await inDialog(page, '确定').click();
  await signInAgain(page, hospital);
  await page.getByRole('button', { name: '查看更多' }).click();
  await button(page, '任务管理').click();
  await button(page, '立即使用').click();
  await card(page, '全自动晴雨伞').getByRole('button', { name: '立即兑换' }).click();
  // Opening the same good again brings up the outcome of the earlier exchange before anything new
  // can be paid.
  await expect(page.getByRole('dialog')).toContainText('上次兑换“全自动晴雨伞”已成功，使用180积分');
  await inDialog(page, '确定').click();
  await expect(shown(page).getByText(`${before - 180}.0`)).toBeVisible();
  // Still the single call from before the restart, so learning the outcome did not involve paying
  // again.
  expect(hospital.api.callsOf('shoppingMall/pay')).toHaveLength(1);
});
