/*
 * Plays video and voice calls between a signed-in doctor and a patient whom the tests steer
 * through `hospital.data.calls`. `comeIn` brings the line up, `choose` picks the kind of call, and
 * `call` also looks for the waiting text. The tests then compare what the doctor sees, the calls
 * still ongoing at the service and the messages left in the chat. Patient behaviour is set before
 * the call starts, and `page.clock` skips through long waits.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { glimpse } from './fixture';
import { expect, push, start, test } from './sources';

const orderId = 3003;
const waiting = '正在等待对方接收邀请';

/** What the calls left in the patient's chat, as [result, seconds]. */
const resultsOf = (hospital: Hospital) => hospital.api.callsOf('meeting/sendImMes').map(({ type, durationSeconds }) => [type, durationSeconds]);

/** A signed-in doctor whose line to the call service is live. */
async function comeIn(page: Page, hospital: Hospital): Promise<void> {
  // Listening starts before the page is opened, as the socket could otherwise connect unnoticed.
  // The promise is awaited only at the end, after the page's clock has been moved on.
  const lineIsLive = page
    .waitForEvent('websocket', (socket) => socket.url().endsWith('/call-server?uid=nvr-1001'))
    .then((socket) => socket.waitForEvent('framereceived', ({ payload }) => payload === 'pong'));
  // The clock has to be in place before the app loads, so that the timers it sets can be run
  // forward.
  await page.clock.install();
  await start(page, hospital);
  await page.clock.runFor(3000);
  await expect.poll(() => hospital.data.calls.online).toEqual(['nvr-1001']);
  await page.clock.runFor(5000);
  await lineIsLive;
}

async function choose(page: Page, hospital: Hospital, kind = '视频通话'): Promise<void> {
  // The order crosses into the browser as text, handed over as an argument, because the function
  // run there can't see the test's variables.
  const order = JSON.stringify(hospital.data.orders.find(({ id }) => id === orderId));
  await page.evaluate(async (text) => (await window.source('/test/pages/calls.tsx')).chooseCall(text), order);
  await page.getByRole('button', { name: kind }).click();
}

async function call(page: Page, hospital: Hospital, kind?: string): Promise<void> {
  await choose(page, hospital, kind);
  await glimpse(page.getByText(waiting));
}

test('a patient answers, and the doctor hangs up', async ({ page, hospital }) => {
  hospital.data.calls.reactAfterMs = 300;
  await comeIn(page, hospital);
  await call(page, hospital);
  await expect.poll(() => hospital.data.calls.messagedOrders).toEqual([orderId]);
  await expect(page.getByRole('timer')).toBeVisible();
  await expect(page.getByRole('heading', { name: '陈思远' }).last()).toBeVisible();
  // A video's width is 0 until its stream has delivered a size, so this shows that the doctor's
  // own picture really arrives, not just its element.
  await expect.poll(() => page.getByLabel('我的画面').evaluate((video: HTMLVideoElement) => video.videoWidth)).toBeGreaterThan(0);

  await page.clock.runFor(65_000);
  // 65 seconds make 01:05, but real time passes between the steps too, so the seconds are left
  // open.
  await expect(page.getByRole('timer')).toHaveText(/^01:\d\d$/);
  await page.getByRole('button', { name: '挂断' }).click();
  await expect(page.getByText(/通话已结束 01:\d\d/)).toBeVisible();
  await expect.poll(() => hospital.data.calls.ongoing.size).toBe(0);
  await page.clock.runFor(3000);
  await expect(page.locator('.route')).toHaveCount(1);
  // An answered call leaves two messages, the first without a duration. A precision of -1 allows a
  // difference below 5, so anything between 62 and 72 seconds passes.
  await expect.poll(() => resultsOf(hospital)).toEqual([
    [6, 0],
    [4, expect.closeTo(67, -1)],
  ]);
});

test('a voice call that the patient ends', async ({ page, hospital }) => {
  hospital.data.calls.reactAfterMs = 300;
  await comeIn(page, hospital);
  await call(page, hospital, '语音通话');
  await expect(page.getByRole('timer')).toBeVisible();
  await page.clock.runFor(20_000);
  await expect(page.getByLabel('我的画面')).toHaveCount(0);
  // Hanging up on the service's side stands for the patient, and the last message is then a 5
  // instead of the 4 that the doctor's own hang-up leaves.
  for (const { hangUp } of hospital.data.calls.ongoing.values()) hangUp();
  await expect(page.getByText(/通话已结束/)).toBeVisible();
  await page.clock.runFor(3000);
  await expect(page.locator('.route')).toHaveCount(1);
  await expect.poll(() => resultsOf(hospital)).toEqual([
    [6, 0],
    [5, expect.closeTo(21, -1)],
  ]);
  expect(hospital.api.callsOf('meeting/sendImMes')[0]).toMatchObject({ callType: 1, serviceOrderId: orderId });
});

// Neither case becomes a conversation, so exactly one message is expected, with 0 seconds. The
// short ringing limit lets the unanswered call end soon.
for (const [name, patient, result] of [
  ['refuses', 'refuses', 3],
  ['does not answer', 'letsItRing', 2],
] as const) {
  test(`a patient ${name}`, async ({ page, hospital }) => {
    Object.assign(hospital.data.calls, { patient, reactAfterMs: 300, longestRingMs: 300 });
    await comeIn(page, hospital);
    await call(page, hospital);
    await expect(page.getByText(waiting)).toHaveCount(0);
    await expect.poll(() => resultsOf(hospital)).toEqual([[result, 0]]);
  });
}

test('a call cancelled before the service has set it up doesn’t ring on', async ({ page, hospital }) => {
  // Setting up takes 1.5 seconds, which leaves time to cancel while the service is still at it.
  hospital.data.calls.setUpMs = 1500;
  await comeIn(page, hospital);
  await call(page, hospital);
  await page.getByRole('button', { name: '取消' }).click();
  await glimpse(page.getByText('挂断中...'));
  // One hang-up must reach the service: none would let the call ring on, and a second would fail
  // the length check.
  await expect.poll(() => hospital.data.calls.heard.filter((text) => text.includes('"hangUp"'))).toHaveLength(1);
  await expect.poll(() => hospital.data.calls.ongoing.size).toBe(0);
  await expect(page.getByText(waiting)).toHaveCount(0);
  // Five more seconds give a late reaction its chance. The check after it doesn't poll, since it
  // would have to fail if a second message had come.
  await page.clock.runFor(5000);
  expect(resultsOf(hospital)).toEqual([[1, 0]]);
});

test('a call that the phone can’t show after the patient has answered is ended', async ({ page, hospital }) => {
  hospital.data.calls.reactAfterMs = 300;
  await comeIn(page, hospital);
  await page.evaluate(async () => {
    const { provideWebChannel } = await window.source('/src/platform/MethodChannel.ts');
    // The channel is replaced once the app runs and before the call starts, so the patient's
    // answer meets a bridge that rejects. The call must then be ended with the same message as a
    // cancelled one.
    provideWebChannel('bridge', { invoke: () => Promise.reject(new Error('no camera')) });
  });
  await call(page, hospital);
  await expect(page.getByText('无法打开视频通话，请稍后重试')).toBeVisible();
  await expect(page.getByText(waiting)).toHaveCount(0);
  await expect.poll(() => hospital.data.calls.ongoing.size).toBe(0);
  await expect.poll(() => resultsOf(hospital)).toEqual([[1, 0]]);
});

for (const [when, patient, result] of [['still rings', 'letsItRing', 1], ['is under way', 'answers', 4]] as const) {
  test(`a link that clears the pages while a call ${when} ends it, and the next call goes through`, async ({ page, hospital }) => {
    // A ringing limit of a minute keeps the unanswered call from ending by itself before the pages
    // are cleared.
    Object.assign(hospital.data.calls, { patient, reactAfterMs: 300, longestRingMs: 60_000 });
    await comeIn(page, hospital);
    await call(page, hospital);
    if (patient === 'answers') await expect(page.getByRole('timer')).toBeVisible();
    await expect.poll(() => hospital.data.calls.ongoing.size).toBe(1);
    await page.evaluate(async () => (await window.source('/src/core/navigation/index.ts')).nav.reset('/'));
    await expect.poll(() => hospital.data.calls.ongoing.size).toBe(0);
    // Only the last message counts, because an answered call has left one before it. While there
    // is none, the value is `undefined` and the poll goes on.
    await expect.poll(() => resultsOf(hospital).at(-1)?.[0]).toBe(result);
    // A second call succeeds only if the first has left nothing behind that blocks it.
    await call(page, hospital);
    await expect.poll(() => hospital.data.calls.ongoing.size).toBe(1);
  });
}

test('the page of a notification that the doctor taps lies over a call, which goes on below it', async ({ page, hospital }) => {
  hospital.data.calls.reactAfterMs = 300;
  await comeIn(page, hospital);
  await call(page, hospital);
  await expect(page.getByRole('timer')).toBeVisible();
  await push(page, '/page_web_view', { title: '通知', url: hospital.url });
  await expect(page.getByRole('timer')).toBeHidden();
  // The call is covered during these 65 seconds, so a timer that stood still while hidden wouldn't
  // show 01 minutes after the return.
  await page.clock.runFor(65_000);
  await page.goBack();
  await expect(page.getByRole('timer')).toHaveText(/^01:\d\d$/);
  expect(hospital.data.calls.ongoing.size).toBe(1);
});

test('no meeting room, no call', async ({ page, hospital }) => {
  await comeIn(page, hospital);
  hospital.api.answerNext('meeting/create', { code: 500 });
  // `choose` is used instead of `call`, which would look for the waiting text although no meeting
  // was created.
  await choose(page, hospital);
  await expect(page.getByText('获取会议号失败，请稍后重试')).toBeVisible();
  await expect(page.getByRole('heading', { name: '通话' })).toBeVisible();
});

test('a sign-out closes the line, and the next doctor gets his own', async ({ page, hospital }) => {
  const next = hospital.data.doctors.find(({ id }) => id === 1003)!;
  next.approvalStatus = 2;
  await comeIn(page, hospital);
  // Opening 个人中心 asks for the patient count, and this answer to it signs the doctor out. It is
  // queued after `comeIn`, so that signing in isn't disturbed.
  hospital.api.answerNext('patient/patientCount', { code: 1009, msg: '登录失效' });
  await page.getByRole('button', { name: '个人中心' }).click();
  await expect.poll(() => hospital.data.calls.online).toEqual([]);
  await page.getByRole('button', { name: '密码登录' }).click();
  await page.clock.runFor(500);
  await expect(page.getByRole('heading', { name: '欢迎登录Nuvarel' })).toBeHidden();
  // Fields of pages lying below can match as well, so only visible ones are filled.
  await page.getByRole('textbox', { name: '手机号码' }).filter({ visible: true }).fill(next.mobile);
  await page.getByPlaceholder('请输入密码').filter({ visible: true }).fill(next.password);
  await page.getByRole('checkbox').filter({ visible: true }).check();
  await page.getByRole('button', { name: '立即登录' }).click();
  await expect(page.getByText('工作室')).toBeVisible();
  await page.clock.runFor(3000);
  // The whole list is compared: the next doctor must be online, and the one who signed out must
  // not be.
  await expect.poll(() => hospital.data.calls.online).toEqual(['nvr-1003']);
});
