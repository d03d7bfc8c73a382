/*
 * Walks through the settings of a signed-in doctor: signing out, changing between tenants, message
 * switches and closing the account. The tests reach the settings through the main page, and the
 * tenant tests go one page further with a doctor who has the accounts 1005 and 1006. Most checks
 * come in pairs, what the page shows and what the hospital or localStorage holds afterwards. A
 * refused step must leave both as they were.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, goBack, openAs, settled, shown, storePreferences, test } from './fixture';
import { playPhone } from './phone';


async function openSettings(page: Page, hospital: Hospital, mobile?: string): Promise<void> {
  await openAs(page, hospital, mobile);
  await page.getByRole('button', { name: '个人中心' }).click();
  // The name must match in full, because 消息设置 contains the same word.
  await page.getByRole('button', { name: '设置', exact: true }).click();
  await expect(shown(page).getByRole('heading', { name: '设置', exact: true })).toBeVisible();
}

test('only the hospital signs a doctor out, and then nothing of his is left', async ({ page, hospital }) => {
  await openSettings(page, hospital);
  // A doctor with a single tenant has nothing to choose, so the row is left out.
  await expect(page.getByText('租户名称')).toHaveCount(0);
  const logOut = async () => {
    await page.getByRole('button', { name: '退出当前账号' }).click();
    await page.getByRole('button', { name: '确定' }).click();
  };
  // A refusal shows the hospital's own words, a broken answer shows the app's text about the
  // network. Each fault counts for one call, so the sign-out after the loop succeeds.
  for (const [fault, complaint] of [
    [{ code: 1, msg: '系统繁忙' }, '系统繁忙'],
    [{ status: 500 }, '网络连接不可用，请稍后重试'],
  ] as const) {
    hospital.api.answerNext('user/logout', fault);
    await logOut();
    await expect(page.getByRole('alert')).toHaveText(complaint);
  }
  await expect(shown(page).getByText('退出当前账号')).toBeVisible();

  await logOut();
  await expect(page.getByRole('heading', { name: '欢迎登录Nuvarel' })).toBeVisible();
  // With one page left, going back has no earlier page to uncover.
  await expect(page.locator('.route-page')).toHaveCount(1);
  expect(await page.evaluate(() => localStorage.getItem('CapacitorStorage.user_info'))).toBe('""');
  await settled(page);
  await page.evaluate(() => history.back());
  // Gives a former page the time to come back before the doctor's name is looked for.
  await page.waitForTimeout(500);
  await expect(page.getByText('林若溪')).toHaveCount(0);
});

/** The tenants of a doctor who works at two of them; the first has all his patients and an order. */
async function openTenants(page: Page, hospital: Hospital): Promise<void> {
  // The data must hold an order of this type and state. It is copied under an id of its own, so
  // the order of the other doctor stays.
  const order = hospital.data.orders.find(({ orderType, state }) => orderType === 2 && state === 2)!;
  hospital.data.orders.push({ ...order, id: 3998, doctorAccountId: 1005 });
  await openSettings(page, hospital, '13800000005');
  await page.getByRole('button', { name: '租户名称 仁和互联网医院 1' }).click();
}

const other = (page: Page) => page.getByRole('button', { name: '康宁互联网医院' });

test('after a change of the hospital nothing of the former one is left', async ({ page, hospital }) => {
  // The number in the key is the account that wrote the draft. 1005 belongs to this doctor and
  // 1001 to somebody else, so one draft has to be gone at the end and the other kept.
  await storePreferences(page, { draft_1005_phrase: '{"text":"禁食"}', draft_1001_phrase: '{"text":"禁食"}' });
  await openTenants(page, hospital);
  await expect.poll(() => hospital.data.calls.online).toEqual(['nvr-1005']);
  // Seen before the change, so that its absence afterwards means something.
  await expect(page.locator('.home')).toContainText('48');
  // Choosing the hospital he is already in does nothing: the calls checked further down hold
  // account 1006 alone. The settings page below has a button with the same words, hence the last
  // one.
  await page.getByRole('button', { name: '仁和互联网医院' }).last().click();
  await other(page).click();

  const home = page.locator('.home');
  await expect(home.getByText('患者总数')).toBeVisible();
  await expect(page.locator('.route-page')).toHaveCount(1);
  await expect(home).not.toContainText('48');
  // The whole text is compared, so a number of waiting orders on the button would fail here.
  await expect(home.getByRole('button', { name: '在线问诊' })).toHaveText('在线问诊');
  await expect(page.locator('.tab-bar-badge')).toHaveCount(0);
  // The former account has to be offline too, not just joined by the new one.
  await expect.poll(() => hospital.data.calls.online).toEqual(['nvr-1006']);
  await page.getByRole('button', { name: '我的患者' }).click();
  await expect(page.getByText('暂无患者', { exact: true })).toBeVisible();
  expect(hospital.api.callsOf('user/submitLogin')).toEqual([{ accountId: 1006 }]);

  // After a new start the app must still be in the second hospital, which it can know only from
  // what was stored.
  await page.reload();
  await page.getByRole('button', { name: '个人中心' }).click();
  await page.getByRole('button', { name: '设置', exact: true }).click();
  await expect(page.getByRole('button', { name: '租户名称 康宁互联网医院' })).toBeVisible();

  // What he wrote there goes when he signs out here; what somebody else wrote stays.
  await page.getByRole('button', { name: '退出当前账号' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByRole('heading', { name: '欢迎登录Nuvarel' })).toBeVisible();
  const drafts = () => page.evaluate(() => Object.keys(localStorage).filter((key) => key.includes('draft_')));
  expect(await drafts()).toEqual(['CapacitorStorage.draft_1001_phrase']);
});

test('a change of the hospital that fails leaves the doctor where he is', async ({ page, hospital }) => {
  await openTenants(page, hospital);
  const switches = '**/user/submitLogin';
  // The answer claims success but brings no account. The app must treat that as a failure and keep
  // the former sign-in.
  await page.route(switches, (route) => route.fulfill({ json: { code: 0, msg: '成功', data: null } }));
  await other(page).click();
  await expect(page.getByRole('alert')).toHaveText('切换失败，请重试');
  // The next request has to reach the hospital again, or the queued refusal would never be used.
  await page.unroute(switches);
  // On other calls 1009 ends the sign-in. Here it speaks of the account that was chosen, so the
  // doctor stays signed in to the former one.
  hospital.api.answerNext('user/submitLogin', { code: 1009, msg: '账号已停用' });
  await other(page).click();
  await expect(page.getByRole('alert')).toHaveText('账号已停用');
  await goBack(page);
  await expect(shown(page).getByText('仁和互联网医院')).toBeVisible();
});

// An isPwd of 1 stands for a password that is still to be set. The two cases differ in how many
// pages are left open: two for the password, one for the certification.
for (const { need, changes, heading, pages } of [
  { need: 'a password', changes: { isPwd: 1 }, heading: '设置登录密码', pages: 2 },
  { need: 'a certification', changes: { approvalStatus: -1 }, heading: '医生认证', pages: 1 },
]) {
  test(`a hospital that still needs ${need} asks for it first`, async ({ page, hospital }) => {
    // Changed before the app starts, and on the account he is going to, not on the one he signs in
    // with.
    Object.assign(hospital.data.doctors.find(({ id }) => id === 1006)!, changes);
    await openTenants(page, hospital);
    await other(page).click();
    await expect(shown(page).getByText(heading, { exact: true })).toBeVisible();
    await expect(page.locator('.route-page')).toHaveCount(pages);
    await expect(page.locator('.home').getByText('48')).toHaveCount(0);
  });
}

test('polls go on while a doctor with a new password chooses his account', async ({ page, hospital }) => {
  // The clock has to be in place before the page loads, or the app's timers would run on the real
  // one.
  await page.clock.install();
  const account = hospital.data.doctors.find(({ id }) => id === 1006)!;
  account.isPwd = 1;
  await openTenants(page, hospital);
  await other(page).click();
  await page.getByPlaceholder('请输入密码').fill('Renhe2026');
  await page.getByPlaceholder('请再次输入密码').fill('Renhe2026');
  await page.getByRole('button', { name: '立即登录' }).click();
  await expect(page.getByRole('dialog').getByText('选择租户')).toBeVisible();
  // Filtering by token counts the polls of the new account and leaves out those made as 1005.
  const polls = () => hospital.api.calls.filter(({ path, token }) => path.endsWith('getDoctorHomeInfo') && token === account.token);
  expect(polls()).toHaveLength(0);
  // 31 seconds are enough for one poll and too short for two, while the choice of the tenant is
  // still open.
  await page.clock.runFor(31_000);
  await expect.poll(polls).toHaveLength(1);
  await page.getByRole('button', { name: '取消' }).click();
  // Cancelling the choice isn't a way back: he ends on the main page of the account he had changed
  // to.
  await expect(page.locator('.route-page')).toHaveCount(1);
  await expect(page.locator('.home').getByText('患者总数')).toBeVisible();
});

test('the message switch shows what the server has stored', async ({ page, hospital }) => {
  await openSettings(page, hospital);
  await page.getByRole('button', { name: '消息设置' }).click();
  await page.getByRole('button', { name: '消息接收管理' }).click();
  const toggle = page.getByRole('switch', { name: 'Nuvarel通知' });
  hospital.api.answerNext('setMsmSwitch', { code: 1, msg: '系统繁忙' });
  await toggle.click();
  await expect(page.getByRole('alert')).toHaveText('系统繁忙');
  // The switch stays on after the refusal, so it follows the hospital's answer and not the tap.
  await expect(toggle).toBeChecked();
  await toggle.click();
  await expect(toggle).not.toBeChecked();
  expect(hospital.data.phones.silenced).toEqual(new Set([1001]));
});

test('the hospital learns which phone the messages go to, and the settings follow what the phone allows', async ({ page, hospital }) => {
  const phone = await playPhone(page, 'ios');
  let isAllowed = true;
  phone.answer('NativeChannels.invoke', ({ method }: { method: string }) => {
    // isAllowed is read at each call, so changing it later changes what the phone says. Other
    // methods get null.
    const results: Record<string, unknown> = { getRegistrationID: 'push-7', isNotificationEnabled: isAllowed };
    return { result: results[method] ?? null };
  });
  await openSettings(page, hospital);
  await expect.poll(() => hospital.data.phones.devices.get(1001)).toEqual({
    appVersion: '1.0.0',
    deviceCode: 'phone-1',
    deviceName: 'P1',
    deviceType: 'P1',
    deviceSystem: '1',
    registrationId: 'push-7',
  });
  await page.getByRole('button', { name: '消息设置' }).click();
  await expect(page.getByText('已开启')).toBeVisible();
  isAllowed = false;
  // The permission can change while the app is in the background, so the page asks again when the
  // app becomes active.
  await phone.report('App.appStateChange', { isActive: true });
  await expect(page.getByText('未开启，去"设置"修改')).toBeVisible();
});

test('closing an account asks for a reason and leads to the customer service', async ({ page, hospital }) => {
  await openSettings(page, hospital);
  await page.getByRole('button', { name: '账户注销' }).click();
  await page.getByRole('radio', { name: '其他' }).check();
  await page.getByRole('button', { name: '下一步' }).click();
  // The reason 其他 needs words of his own before he may go on.
  await expect(page.getByRole('alert')).toHaveText('请输入内容');
  await page.getByRole('textbox').fill('退休');
  await page.getByRole('button', { name: '下一步' }).click();
  await page.getByRole('button', { name: '联系客服注销账户' }).click();
  await expect(page.getByRole('dialog').getByText('400-000-0000')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: '取消' }).click();
  await page.getByRole('button', { name: '《Nuvarel注销账户须知》' }).click();
  await expect(page.getByText('账号注销后，诊疗记录依法留存')).toBeVisible();
  await goBack(page);
  // Two steps lead from the notice to the settings, so the reason and the customer service take up
  // one step of the history.
  await goBack(page);
  await expect(shown(page).getByText('退出当前账号')).toBeVisible();
});
