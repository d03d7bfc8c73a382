/*
 * Checks the doctor's home tab: what it shows for each state of his certification, how it reloads
 * by itself, how it recovers from failures, and which dialogs follow a start. The tests change
 * hospital.data or fix the next answer to the home request, then open or reload the app. Where
 * reloading by timer matters, the page's clock is replaced before the app starts, and the tests
 * move it on by hand.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, pullDown, test } from './fixture';

const tab = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name });
const notice = (page: Page) => page.getByRole('button', { name: '患者报道' });
const studio = (page: Page) => page.locator('.home');
/**
 * Serves both to fix an answer and, with ** before it, to wait for the response, so the two can't
 * drift apart.
 */
const homeLoads = '/getDoctorHomeInfo';

test('an approved doctor finds his services, menus, notices and patients', async ({ page, hospital }) => {
  await openAs(page, hospital);
  await expect(page.getByText('执业服务认证')).toBeVisible();
  await expect(page.getByRole('button', { name: '绑定患者' })).toBeVisible();
  await expect(page.getByRole('button', { name: '2 在线问诊' })).toBeVisible();
  await expect(page.getByText('在线咨询')).toHaveCount(0);
  // The number on the screen has to equal the hospital's own count of this doctor's patients.
  await expect(page.getByText(String(hospital.data.patients.of(1001).length))).toBeVisible();

  await expect(page.getByText('团队管理')).toHaveCount(0);
  await page.getByText('查看更多').click();
  await expect(page.getByText('团队管理')).toBeVisible();
  await page.getByText('收起更多').click();
  await expect(page.getByText('团队管理')).toHaveCount(0);

  await notice(page).click();
  await expect(tab(page, '我的患者')).toHaveAttribute('aria-current', 'page');
});

for (const { state, mobile, texts } of [
  { state: 'new', mobile: '13800000002', texts: ['请完善医生信息，', '去完善》'] },
  { state: 'rejected', mobile: '13800000003', texts: ['医生信息审核不通过', '重新提交', '执业证书照片不清晰，请重新上传'] },
  { state: 'waiting', mobile: '13800000004', texts: ['医生信息审核中…'] },
]) {
  test(`a ${state} doctor sees how his certification stands, and his studio stays closed`, async ({ page, hospital }) => {
    await openAs(page, hospital, mobile);
    for (const text of texts) await expect(studio(page).getByText(text)).toBeVisible();
    await expect(page.getByText('绑定患者')).toHaveCount(0);
    // Each of these would lead to another page or tab for an approved doctor. Here the clicks must
    // change nothing, which the two checks below confirm.
    for (const name of ['在线问诊', '患者随访', '患者报道', '处方服务']) await page.getByRole('button', { name }).click();
    await expect(tab(page, '工作室')).toHaveAttribute('aria-current', 'page');
    await expect(page.locator('.route-page')).toHaveCount(1);
  });
}

test('news arrives by itself, and a failing reload keeps what is on the screen', async ({ page, hospital }) => {
  // Before openAs, so that the timers the app sets at its start already run on this clock.
  await page.clock.install();
  await openAs(page, hospital);
  await page.getByText('查看更多').click();
  // The timer starts together with the request for the start-up dialogs.
  await expect.poll(() => hospital.api.callsOf('version').length).toBe(1);

  hospital.data.announcements.publish({ title: '新公告' });
  // Runs the timers of half a minute without waiting for it; one reload falls due in that time.
  await page.clock.runFor(30_000);
  await expect(page.getByRole('button', { name: '消息' })).toHaveText('7');
  // The reload must not fold up the menu that the doctor has unfolded.
  await expect(page.getByText('收起更多')).toBeVisible();

  hospital.api.answerNext(homeLoads, { code: 500, msg: '系统繁忙' });
  await page.clock.runFor(30_000);
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await expect(studio(page).getByText('林若溪')).toBeVisible();
  await expect(page.getByText('收起更多')).toBeVisible();
});

test('polls bring news to a covered home tab, but say nothing of their failures', async ({ page, hospital }) => {
  await page.clock.install();
  await openAs(page, hospital);
  await expect.poll(() => hospital.api.callsOf('version').length).toBe(1);
  const failPoll = async () => {
    hospital.api.answerNext(homeLoads, { code: 500, msg: '系统繁忙' });
    // Begins to listen before the clock moves, or a quick response could be missed.
    const answer = page.waitForResponse(`**${homeLoads}`);
    await page.clock.fastForward(30_000);
    await (await answer).finished();
    // Real time, in which a message would have appeared if the failure were reported.
    await page.waitForTimeout(300);
    // Not a retrying check: a toast goes by itself.
    expect(await page.getByRole('alert').count()).toBe(0);
  };
  // Covers the home tab by another tab; further down a page that is pushed above it does the same.
  await tab(page, '我的患者').click();
  await failPoll();
  await tab(page, '工作室').click();
  await page.getByRole('button', { name: '在线问诊' }).click();
  await expect(page.getByRole('tab')).toHaveCount(3);
  await failPoll();
  hospital.data.announcements.publish({ title: '新公告' });
  await page.clock.fastForward(30_000);
  // Found by its class, because the covered page isn't within reach of a search by role.
  await expect(page.locator('.home-bar-badge')).toHaveText('7');
});

test('a first load that fails leaves a page that can be tried again or pulled down', async ({ page, hospital }) => {
  // Two failures in a row, one for the first load and one for the click on 请重试; pulling down then
  // gets the real answer.
  hospital.api.answerNext(homeLoads, { status: 500 });
  hospital.api.answerNext(homeLoads, { status: 500 });
  await openAs(page, hospital);
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  const answer = page.waitForResponse(`**${homeLoads}`);
  await page.getByRole('button', { name: '请重试' }).click();
  // The failed retry has to be over before the pull, so that it is a load of its own.
  await answer;
  await pullDown(page);
  await expect(studio(page).getByText('林若溪')).toBeVisible();
  await expect.poll(() => hospital.api.callsOf('version').length).toBe(1);
});

test('a home tab that waited for the employment agreement loads after it', async ({ page, hospital }) => {
  hospital.data.doctors[0]!.agreementStatus = 1;
  // The home request is turned away until the agreement is signed. Signing leaves the tab with its
  // 请重试, and the load after it succeeds.
  hospital.api.answerNext(homeLoads, { code: 2017 });
  await openAs(page, hospital);
  await page.frameLocator('iframe').getByRole('button', { name: '确认签名' }).click();
  await page.getByRole('button', { name: '请重试' }).click();
  await expect(studio(page).getByText('林若溪')).toBeVisible();
});

test('the doctor goes offline, and stays online when the hospital refuses', async ({ page, hospital }) => {
  await openAs(page, hospital);
  const state = page.getByRole('button', { name: '在线状态' });
  const toggle = page.getByRole('switch', { name: '在线状态' });
  hospital.api.answerNext('user/onlineState', { code: 500, msg: '暂时无法切换' });
  await state.click();
  await toggle.click();
  await expect(page.getByText('暂时无法切换')).toBeVisible();
  await state.click();
  // After the refusal the switch is opened again and still stands on, as the hospital hasn't
  // changed anything.
  await expect(toggle).toBeChecked();
  await toggle.click();
  // Takes the last call, since the refused one asked for the same before it.
  await expect.poll(() => hospital.api.callsOf('user/onlineState').at(-1)).toEqual({ onlineState: 'OFFLINE' });
  await expect(toggle).toHaveCount(0);
  await state.click();
  await expect(toggle).not.toBeChecked();
});

test('the start-up dialogs come one after the other', async ({ page, hospital }) => {
  const { data } = hospital;
  const policy = data.contracts[400002]!;
  data.newestVersion = { version: '9.0.0', updateLog: '修复已知问题', resourceUrl: '', isForceUpdate: 0 };
  data.profiles.get(1001)!.qualificationUrls = '';
  await openAs(page, hospital);
  // Leaves out dialogs that are just fading away. The text checks need a single match, so two
  // dialogs open at once would fail them.
  const dialogs = page.locator('[role=dialog][data-leaving=false]');

  await expect(dialogs).toHaveText(/版本更新/);
  // Makes the policy newer than at the first start, so the reload brings its dialog as well, after
  // the other two.
  policy.updateTime += 1;
  await page.reload();
  await dialogs.getByRole('button', { name: '取消' }).click();
  await expect(dialogs).toHaveText(/补充证据信息/);
  await dialogs.getByRole('button', { name: '关闭' }).click();
  await expect(dialogs).toHaveText(/隐私政策条款和条件已有更新/);
  await dialogs.getByRole('button', { name: '不同意' }).click();
  await dialogs.getByRole('button', { name: '查看协议' }).click();
  // Exact, because 不同意 contains 同意.
  await dialogs.getByRole('button', { name: '同意', exact: true }).click();
  await expect(dialogs).toHaveCount(0);

  data.newestVersion = null;
  data.profiles.get(1001)!.qualificationUrls = 'paper.jpg';
  await page.reload();
  await expect(studio(page).getByText('林若溪')).toBeVisible();
  // The app has been loaded three times by now, so this waits until the last load has asked for
  // the policy too.
  await expect.poll(() => hospital.api.callsOf('contract/400002').length).toBeGreaterThan(2);
  // Leaves time for a dialog to open; the count of 0 would otherwise pass at once.
  await page.waitForTimeout(500);
  await expect(dialogs).toHaveCount(0);
});

test('a link that starts the app asks for the order that it names', async ({ page, hospital }) => {
  await openAs(page, hospital);
  await page.goto('/?type=3&id=77');
  // The id goes out as the text from the address, and exactly one request is expected.
  await expect.poll(() => hospital.api.callsOf('server/getOne')).toEqual([{ serviceOrderId: '77' }]);
});
