/*
 * Takes orders of the three services through acceptance, review and paging, and compares the tabs,
 * cards and number of open pages with what the hospital recorded. openOrders prepares the doctor's
 * services and opens the list of one of them; a test queues a fault or alters an order, then taps.
 * The expected counts rest on the hospital's initial orders, so adding an order there can change
 * several tests. Chats are recognised by the number of pages: three with one open, two without.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, goBack, openAs, pages, pullDown, swipe, test } from './fixture';

/** Opens the orders of a service of the home tab. */
async function openOrders(page: Page, hospital: Hospital, service: '在线问诊' | '视频问诊' | '在线咨询'): Promise<void> {
  const { services } = hospital.data.desks.get(1001)!;
  // Gives the wanted service state 1 and the others 0. This has to happen before the app opens and
  // loads them.
  for (const one of services) one.state = one.title === service ? 1 : 0;
  await openAs(page, hospital);
  await page.getByRole('button', { name: service }).click();
  await expect(page.getByRole('tab')).toHaveCount(3);
}

/**
 * Playwright matches a name given as text by a part of it, so 问诊中 finds the tab with any count
 * behind it, while 问诊中 (3) checks the count as well.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const cards = (page: Page) => page.locator('[role=tabpanel]:not([inert]) article');
const card = (page: Page, patient: string) => cards(page).filter({ hasText: patient });

const accept = (page: Page, patient: string) => card(page, patient).getByRole('button', { name: '接诊' }).click();
/**
 * Each accepted order leaves a call here, so the length tells whether a tap really reached the
 * hospital.
 */
const accepted = (hospital: Hospital) => hospital.api.callsOf('server/doctorServerAdi');

async function scrollToEnd(page: Page): Promise<void> {
  // Bringing the last card into view is what makes the list fetch its next page.
  await cards(page).last().scrollIntoViewIfNeeded();
}

// The counts include the order just accepted: 在线问诊 starts with two running ones, so 问诊中 has to
// show 3.
for (const { service, patient, running } of [
  { service: '在线问诊', patient: '孙志强', running: '问诊中 (3)' },
  { service: '在线咨询', patient: '唐心怡', running: '咨询中 (2)' },
] as const) {
  test(`an accepted order of ${service} opens its chat once and moves on`, async ({ page, hospital }) => {
    await openOrders(page, hospital, service);
    await accept(page, patient);
    await expect(pages(page)).toHaveCount(3);
    expect(accepted(hospital)).toHaveLength(1);
    await goBack(page);
    await expect(card(page, patient)).toHaveCount(0);
    await tab(page, running).click();
    await expect(card(page, patient)).toContainText('服务中');
    // Two pages again: changing the tab must not open the chat a second time.
    await expect(pages(page)).toHaveCount(2);
  });
}

test('where the hospital asks for a face check, only a passed one accepts the order', async ({ page, hospital }) => {
  hospital.data.signing.faceChecks.add(1001);
  await openOrders(page, hospital, '视频问诊');
  await tab(page, '问诊中').click();
  // The face check runs in a frame of its own, so its buttons have to be looked up inside the
  // iframe.
  const answerFace = async (name: string) => {
    const button = page.frameLocator('iframe').getByRole('button', { name });
    await expect(button).toBeVisible();
    await button.click();
  };

  await accept(page, '欧阳婉清');
  await answerFace('无法识别');
  await expect(page.getByText('活体识别失败，请重试')).toBeVisible();
  // A failed check must not accept the order. The same order is then tried again from the start.
  expect(accepted(hospital)).toHaveLength(0);

  await accept(page, '欧阳婉清');
  await answerFace('开始识别');
  await expect.poll(() => accepted(hospital).length).toBe(1);
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(pages(page)).toHaveCount(3);
  await goBack(page);
  await expect(card(page, '欧阳婉清')).toContainText('服务中');
});

test('a refused acceptance leaves everything as it was', async ({ page, hospital }) => {
  await openOrders(page, hospital, '在线问诊');
  // The refusal comes from the hospital with its own message, so no chat opens and the card keeps
  // its state 新建.
  hospital.api.answerNext('server/doctorServerAdi', { code: 1, msg: '患者已取消' });
  await accept(page, '孙志强');
  await expect(page.getByText('患者已取消')).toBeVisible();
  await expect(pages(page)).toHaveCount(2);
  await expect(card(page, '孙志强')).toContainText('新建');
});

test('an order that was cancelled meanwhile can not be accepted again', async ({ page, hospital }) => {
  await openOrders(page, hospital, '在线问诊');
  await expect(card(page, '孙志强')).toBeVisible();
  // Changed behind the page's back: the card still offers 接诊, and the tap has to discover the
  // cancellation. The list then drops from two new orders to one.
  hospital.data.orders.find(({ patientName }) => patientName === '孙志强')!.state = 5;
  await accept(page, '孙志强');
  await expect(page.getByText('订单状态已变更')).toBeVisible();
  await expect(card(page, '孙志强')).toHaveCount(0);
  await expect(tab(page, '新问诊 (1)')).toBeVisible();
  await expect(pages(page)).toHaveCount(2);
});

test('an order whose acceptance got no answer opens its chat all the same', async ({ page, hospital }) => {
  await openOrders(page, hospital, '在线问诊');
  // The hospital has accepted the order although the app hears nothing, so the chat has to open
  // without a second try.
  hospital.api.answerNext('server/doctorServerAdi', { isAnswerLost: true });
  await accept(page, '孙志强');
  await expect(pages(page)).toHaveCount(3);
});

for (const service of ['在线问诊', '在线咨询'] as const) {
  test(`a finger swipes from one tab of ${service} to the next and back`, async ({ page, hospital }) => {
    await openOrders(page, hospital, service);
    await expect(cards(page).first()).toBeVisible();
    const selected = page.getByRole('tab', { selected: true });
    // The finger goes from 330 to 50, that is to the left, for the next tab, and the other way for
    // the one before.
    await swipe(page, 330, 50, 200);
    // 中 and 新 occur in the tab names of both services, so one pattern serves either run.
    await expect(selected).toHaveText(/中/);
    await expect(cards(page).first()).toContainText('服务中');
    // A ratio of 1 asks for the whole card, so a panel that stops half-way between two tabs does
    // not pass.
    await expect(cards(page).first()).toBeInViewport({ ratio: 1 });
    await swipe(page, 50, 330, 200);
    await expect(selected).toHaveText(/新/);
    await expect(cards(page).first()).toBeInViewport({ ratio: 1 });
  });
}

test('an approved appointment moves on to the booked ones', async ({ page, hospital }) => {
  await openOrders(page, hospital, '视频问诊');
  await card(page, '何俊杰').click();
  hospital.api.answerNext('server/doctorReview', { code: 1, msg: '系统繁忙' });
  await page.getByRole('button', { name: '预约通过' }).click();
  const confirm = page.getByRole('dialog').getByRole('button', { name: '确认' });
  await confirm.click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  // Approved, though the answer gets lost.
  hospital.api.answerNext('server/doctorReview', { isAnswerLost: true });
  // The dialog has stayed open after the refusal, so the same button is used again. This time the
  // approval counts, and the review page closes although its answer is lost.
  await confirm.click();

  await expect(pages(page)).toHaveCount(2);
  await expect(page.getByText('暂无内容')).toBeVisible();
  await tab(page, '问诊中 (4)').click();
  await expect(card(page, '何俊杰')).toContainText('预约成功');
  await expect(card(page, '何俊杰').getByText('接诊')).toHaveCount(0);
});

test('an appointment is rejected with a reason', async ({ page, hospital }) => {
  await openOrders(page, hospital, '视频问诊');
  await card(page, '何俊杰').click();
  await page.getByRole('button', { name: '预约不通过' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: '确认' }).click();
  await expect(page.getByText('请填写不通过的理由')).toBeVisible();
  // One character more than the limit: the field keeps 100 of the 101, as the counter shows.
  await dialog.getByRole('textbox').fill('满'.repeat(101));
  await expect(dialog.getByText('100/100')).toBeVisible();
  await dialog.getByRole('textbox').fill('当天停诊');
  await dialog.getByRole('button', { name: '确认' }).click();
  await expect(page.getByText('暂无内容')).toBeVisible();
  // Exactly one call, so confirming without a reason sent nothing. A rejection travels as
  // reviewType 2.
  expect(hospital.api.callsOf('server/doctorReview')).toEqual([{ id: 3009, reviewDesc: '当天停诊', reviewType: 2 }]);
});

test('a decision about an appointment that comes too late is not called done', async ({ page, hospital }) => {
  await openOrders(page, hospital, '视频问诊');
  await card(page, '何俊杰').click();
  await page.getByRole('button', { name: '预约不通过' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('textbox').fill('当天停诊');
  // The appointment is looked at before the decision, after it, and for its page.
  for (const fault of [{}, { status: 500 }]) hospital.api.answerNext('server/getOne', fault);
  // Failing this look as well leaves the page unaware that the rejection has gone through, so the
  // doctor can still enter another reason.
  hospital.api.answerNext('server/checkOrder', { status: 500 });
  hospital.api.answerNext('server/doctorReview', { isAnswerLost: true });
  await dialog.getByRole('button', { name: '确认' }).click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await dialog.getByRole('textbox').fill('请改约周五');
  await dialog.getByRole('button', { name: '确认' }).click();
  await expect(page.getByText('预约已按上次提交的内容处理，不能再修改')).toBeVisible();
  await expect(page.getByText('预约驳回')).toBeVisible();
  // The second reason was not sent. The first decision stands, and the doctor is told so.
  expect(hospital.api.callsOf('server/doctorReview')).toHaveLength(1);
});

test('a reload that fails keeps what is on the screen', async ({ page, hospital }) => {
  // Covers a broken connection and a refusal with a text of its own. The first has no msg, so the
  // general network message is expected for it.
  for (const fault of [{ status: 500 }, { code: 1, msg: '系统繁忙' }]) {
    await openOrders(page, hospital, '视频问诊');
    await expect(cards(page)).toHaveCount(1);
    hospital.api.answerNext('order/yywz/list', fault);
    await pullDown(page);
    await expect(page.getByText(fault.msg ?? '网络连接不可用，请稍后重试')).toBeVisible();
    await expect(cards(page)).toHaveCount(1);
  }
});

test('a first load that fails can be tried again', async ({ page, hospital }) => {
  // Queued before the list opens, because the very first load is the one to fail.
  hospital.api.answerNext('order/twwz/list', { status: 500 });
  await openOrders(page, hospital, '在线问诊');
  await page.getByRole('button', { name: '请重试' }).click();
  await expect(cards(page)).toHaveCount(2);
});

test('the next page after a failed one skips nothing', async ({ page, hospital }) => {
  // Worked out from the hospital's orders instead of a fixed number: finished ones of order type
  // 2, the first ten of which fill a page.
  const finished = hospital.data.orders.filter(({ orderType, state }) => orderType === 2 && state === 4);
  await openOrders(page, hospital, '在线问诊');
  await tab(page, '已结束').click();
  await expect(cards(page)).toHaveCount(10);
  hospital.api.answerNext('order/twwz/list', { status: 500 });
  await scrollToEnd(page);
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // The whole block is repeated until it passes, as a single touch may come too early. The short
  // timeout ends a vain attempt after half a second so that the next one can begin.
  await expect(async () => {
    // At the end a touch is enough; this one is below the cards.
    await page.touchscreen.tap(187, 806);
    await scrollToEnd(page);
    await expect(cards(page)).toHaveCount(finished.length, { timeout: 500 });
  }).toPass();
  const names = await cards(page).locator('strong').allTextContents();
  // Equal counts alone would not reveal a page that was skipped while another came twice, so the
  // names are compared too. Both sides are sorted, which leaves the order of the cards unchecked.
  expect(names.toSorted()).toEqual(finished.map(({ patientName }) => patientName).toSorted());
});

test('the prescription of a finished inquiry opens from its card', async ({ page, hospital }) => {
  await openOrders(page, hospital, '在线问诊');
  await tab(page, '已结束').click();
  await card(page, '吴桂芳').getByRole('button', { name: '处方已开具>' }).click();
  await expect(page.frameLocator('iframe').getByText('吴桂芳')).toBeVisible();
});

test('a new order shows up with the next look at the counts', async ({ page, hospital }) => {
  await openOrders(page, hospital, '在线问诊');
  await tab(page, '问诊中').click();
  await expect(cards(page)).toHaveCount(2);
  // A copy of order 3005 under a new id and name, so it keeps that order's type and state and
  // belongs to the same tab.
  hospital.data.orders.push({ ...hospital.data.orders.find(({ id }) => id === 3005)!, id: 3999, patientName: '新患者' });
  await pullDown(page);
  // The reload took place on the neighbouring tab, yet it has to raise the count here from 2 to 3.
  await tab(page, '新问诊 (3)').click();
  await expect(card(page, '新患者')).toBeVisible();
});

test('a link to an order opens the appointment as it stands', async ({ page, hospital }) => {
  await openAs(page, hospital);
  // The address alone leads to the appointment. It has been decided already, so the page shows the
  // reason and offers no approval.
  await page.goto('/?type=3&id=3013');
  await expect(page.getByRole('heading', { name: '预约驳回' })).toBeVisible();
  await expect(page.getByText('驳回原因:所述病情不属于本科室诊疗范围，建议预约骨科。')).toBeVisible();
  await expect(page.getByText('预约通过')).toHaveCount(0);
});
