/*
 * Plays both sides of a chat: the doctor acts through the page, while the patient's words are
 * posted straight into the room kept by the hospital. Around that the tests delay, lose or refuse
 * the steps of opening a chat, which are the question about the order, the history, the joining of
 * the room and the socket, and check that no message is lost, doubled or shown in the wrong room.
 * Where a test needs a live line before it breaks something, it waits with joined first. Routes
 * have to be in place before the request or socket they are meant for.
 */
import type { Page, Route, WebSocket, WebSocketRoute } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { goBack, pullDown, settled, shown } from './fixture';
import { expect, openAs, push, test } from './sources';

const patient = 100;
const doctor = 202;
const says = (text: string, from = patient) => ({ messageType: 1, from, text });

/**
 * Chats can lie on top of each other, so messages and the text field are looked up in the page
 * that is in front.
 */
const messages = (page: Page) => shown(page).getByRole('main');
const input = (page: Page) => shown(page).getByRole('textbox');
const roomOf = (hospital: Hospital, name: string) => hospital.data.orders.find((order) => order.patientName === name)!.roomId;

async function openInquiries(page: Page, hospital: Hospital): Promise<void> {
  await openAs(page, hospital);
  await page.getByRole('button', { name: '在线问诊' }).click();
  await page.getByRole('tab', { name: '问诊中' }).click();
}

const openChat = (page: Page, name: string) => shown(page).getByRole('button', { name }).click();

/** A follow-up visit, which the doctor begins with a greeting. */
async function openFirstVisit(page: Page, hospital: Hospital): Promise<{ roomId: number }> {
  const order = hospital.data.orders.find(({ patientName }) => patientName === '李秀英')!;
  await push(page, '/page_chat', { orderItemEntity: order, showType: 4, firstVisit: 1, imDesc: '您好，来做个随访' });
  return order;
}

/** Waits until what is posted reaches the page. */
async function joined(page: Page, hospital: Hospital, name: string): Promise<void> {
  // Posting is repeated until a copy shows up, because a single message could be posted before the
  // line stands. The time in the text tells calls apart, and first() allows for several copies. An
  // unknown number of them stays in the room, so tests count other texts.
  const text = `听得到吗 ${Date.now()}`;
  await expect(async () => {
    hospital.data.rooms.post(roomOf(hospital, name), says(text));
    await expect(messages(page).getByText(text).first()).toBeVisible({ timeout: 500 });
  }).toPass();
}

test('doctor and patient talk, and each hears the other', async ({ page, hospital }) => {
  hospital.data.rooms.answerAfterMs = 300;
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await expect(messages(page).getByText('氨氯地平，每天晚饭后一片。')).toBeVisible();
  await joined(page, hospital, '王建国');
  await input(page).fill('今天血压怎么样？');
  await input(page).press('Enter');
  await expect(messages(page).getByText('今天血压怎么样？')).toHaveCount(1);
  await expect(messages(page).getByText('今天早上量的是 138/88，比前几天好一些。')).toBeInViewport();
  await expect(input(page)).toHaveText('');
});

test('older messages come by pulling, and leave what is being read in its place', async ({ page, hospital }) => {
  const room = roomOf(hospital, '李秀英');
  const before = hospital.data.rooms.messagesOf(room).length;
  // Tops the room up to 45 messages. The history comes in pages of 20: the first holds 26 to 45,
  // the second 6 to 25 and the third the five oldest.
  for (let number = before + 1; number <= 45; number++) hospital.data.rooms.post(room, says(`第${number}条`));
  await openInquiries(page, hospital);
  await openChat(page, '李秀英');
  await expect(messages(page).getByText('第45条')).toBeInViewport();
  await expect(messages(page).getByText('第25条')).toHaveCount(0);

  const oldest = messages(page).getByText('第26条');
  // The newest page is asked for twice: again when the room stands.
  const pages = () => hospital.api.callsOf('chat/history').map(({ pageNo }) => pageNo);
  await oldest.scrollIntoViewIfNeeded();
  // The list counts from its newest end: position zero is the bottom and older messages lie at
  // negative offsets, so minus the full height reaches the oldest.
  await messages(page).locator('.message-list').evaluate((list) => list.scrollTo({ top: -list.scrollHeight }));
  const place = (await oldest.boundingBox())!.y;
  await pullDown(page);
  await expect(messages(page).getByText('第25条')).toBeAttached();
  await expect.poll(async () => Math.round((await oldest.boundingBox())!.y - place)).toBe(0);

  // The third page is the last: the next pull has nothing to ask for.
  for (const pull of ['last page', 'nothing more']) {
    await test.step(pull, async () => {
      await expect(messages(page).locator('.refresh-header')).toHaveAttribute('data-phase', 'idle');
      await messages(page).locator('.message-list').evaluate((list) => list.scrollTo({ top: -list.scrollHeight }));
      await pullDown(page);
      // The first round adds page 3. The second must leave the list as it is, since a page 4 would
      // show up here as a fifth entry.
      await expect.poll(pages).toEqual(['1', '1', '2', '3']);
    });
  }
  await expect(messages(page).getByText(/^第\d+条$/)).toHaveCount(45 - before);
});

test('an open keyboard leaves the newest message in sight', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  const newest = messages(page).getByText('好的，谢谢医生');
  await expect(newest).toBeInViewport();
  await page.setViewportSize({ width: 375, height: 480 });
  await expect(newest).toBeInViewport();
});

test('two patients one after the other keep their messages to themselves', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  // Holds back the history of the first chat, so that it arrives when the doctor has already moved
  // on to the second.
  hospital.api.answerNext('chat/history', { delayMs: 1500 });
  await openChat(page, '王建国');
  await expect(shown(page).getByRole('heading')).toHaveText('王建国');
  await expect.poll(() => hospital.api.callsOf('server/checkOrder').length).toBe(1);
  await goBack(page);
  await openChat(page, '李秀英');
  await joined(page, hospital, '李秀英');
  hospital.data.rooms.post(roomOf(hospital, '王建国'), says('我是王建国'));
  // Longer than the 1500 ms of the delayed history, so a late answer has had its time to do harm
  // before the messages are checked.
  await page.waitForTimeout(2000);
  await expect(messages(page).getByText('之前做过心电图或者心脏彩超吗？')).toBeVisible();
  await expect(messages(page).getByText(/王建国|氨氯地平/)).toHaveCount(0);
});

test('a chat that is opened on top of another takes nothing from it', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await joined(page, hospital, '王建国');
  const archived = hospital.data.orders.find((order) => order.patientName === '吴桂芳')!;
  await push(page, '/page_chat', { orderItemEntity: archived, showType: 3 });
  await expect(messages(page).getByText('腿肿已经消了，谢谢您。')).toBeVisible();
  await expect(input(page)).toHaveCount(0);
  hospital.data.rooms.post(roomOf(hospital, '王建国'), says('医生您还在吗？'));
  // Both rooms get a message, and the one for the chat in front is awaited first. Checking at once
  // that the other is absent would pass merely because nothing had arrived yet.
  hospital.data.rooms.post(archived.roomId, says('存档里的新消息'));
  await expect(messages(page).getByText('存档里的新消息')).toBeVisible();
  await expect(messages(page).getByText('医生您还在吗？')).toHaveCount(0);

  await goBack(page);
  await expect(messages(page).getByText('医生您还在吗？')).toBeInViewport();
  await expect(messages(page).getByText('存档里的新消息')).toHaveCount(0);
  await expect(input(page)).toBeVisible();
});

test('what was said while the line was cut is there when the app is back in front', async ({ page, hospital }) => {
  const room = roomOf(hospital, '王建国');
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await joined(page, hospital, '王建国');
  hospital.setUnreachable(true);
  for (const text of ['断线时说的一', '断线时说的二']) hospital.data.rooms.post(room, says(text));
  hospital.setUnreachable(false);
  // The browser tab is not really hidden, so the event is sent by hand to make the app believe it
  // has come back to the front.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(messages(page).getByText('断线时说的二')).toBeInViewport();
  await joined(page, hospital, '王建国');
  // Given a list, toHaveText checks number and order as well, so a message that came both by
  // history and by socket would fail here.
  await expect(messages(page).getByText(/^断线时说的/)).toHaveText(['断线时说的一', '断线时说的二']);
});

test('a fallen line comes back by itself, with what was said meanwhile', async ({ page, hospital }) => {
  const room = roomOf(hospital, '王建国');
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await joined(page, hospital, '王建国');
  hospital.setUnreachable(true);
  hospital.data.rooms.post(room, says('胸口很痛'));
  // Waits for a new attempt by the page itself and for its failure, which proves that one failed
  // attempt does not end the retrying. The hospital is reachable again only after that.
  const attempt = await page.waitForEvent('websocket');
  await expect.poll(() => attempt.isClosed()).toBe(true);
  hospital.setUnreachable(false);
  await expect(messages(page).getByText('胸口很痛')).toBeInViewport({ timeout: 6000 });
  await joined(page, hospital, '王建国');
  await expect(messages(page).getByText('胸口很痛')).toHaveCount(1);
});

test('a line that has gone without a word is noticed', async ({ page, hospital }) => {
  let isDead = false;
  await page.routeWebSocket(/\/chat\?/, (line) => {
    // Fixed when the socket opens: a line opened while isDead is false counts as first and goes
    // silent once isDead turns true, in both directions and without being closed. A line opened
    // later has isFirst false and passes everything, so the app can recover by opening a new one.
    const isFirst = !isDead;
    const server = line.connectToServer();
    const passes = () => !isFirst || !isDead;
    line.onMessage((message) => passes() && server.send(message));
    server.onMessage((message) => passes() && line.send(message));
  });
  // Installed before the app loads, so that its timers run on the fake clock and 45 seconds can
  // pass at once.
  await page.clock.install();
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await joined(page, hospital, '王建国');
  isDead = true;
  hospital.data.rooms.post(roomOf(hospital, '王建国'), says('胸口很痛'));
  await page.clock.runFor(45_000);
  await expect(messages(page).getByText('胸口很痛')).toBeVisible();
});

test('a room that closes the line itself is left alone until the doctor speaks', async ({ page, hospital }) => {
  const lines: WebSocketRoute[] = [];
  await page.routeWebSocket(/\/chat\?/, (line) => {
    lines.push(line);
    line.connectToServer();
  });
  await page.clock.install();
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await joined(page, hospital, '王建国');
  await lines[0]!.close({ code: 1000 });
  // Real and fake time take turns. The first pause lets the page hear of the closing, the fake
  // four seconds fire any timer for a new attempt, and the second pause gives a socket opened by
  // it time to appear in lines.
  await page.waitForTimeout(300);
  await page.clock.runFor(4000);
  await page.waitForTimeout(300);
  expect(lines).toHaveLength(1);
  await input(page).fill('还在吗');
  await input(page).press('Enter');
  await expect(messages(page).getByText('还在吗')).toHaveCount(1);
  expect(lines).toHaveLength(2);
});

test('what the patient says before the room stands is not lost', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  // A promise runs its executor at once, so letIn is already the real resolve function when it is
  // called below. Until then the join request hangs and the room does not stand.
  let letIn = () => undefined as void;
  const isLetIn = new Promise<void>((resolve) => (letIn = resolve));
  await page.route('**/live/join*', async (route) => {
    await isLetIn;
    await route.continue();
  });
  await openChat(page, '王建国');
  await expect(messages(page).getByText('好的，谢谢医生')).toBeVisible();
  hospital.data.rooms.post(roomOf(hospital, '王建国'), says('医生，我还有一个问题'));
  letIn();
  await expect(messages(page).getByText('医生，我还有一个问题')).toBeInViewport();
  await joined(page, hospital, '王建国');
  await expect(messages(page).getByText('医生，我还有一个问题')).toHaveCount(1);
});

test('a text waits for the room, and asks for it again when there was none', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  // One failed join leaves the chat with its history but without a room. Sending a text has to try
  // the join again, which then goes through.
  await page.route('**/live/join*', (route) => route.abort(), { times: 1 });
  await openChat(page, '王建国');
  await expect(messages(page).getByText('好的，谢谢医生')).toBeVisible();
  await input(page).fill('我在');
  await input(page).press('Enter');
  await expect(messages(page).getByText('我在')).toHaveCount(1);
  await expect(input(page)).toHaveText('');
});

test('a message that is still on its way when the doctor leaves opens no line again', async ({ page, hospital }) => {
  const lines: WebSocket[] = [];
  page.on('websocket', (line) => line.url().includes('/chat?') && lines.push(line));
  await openInquiries(page, hospital);
  let message: Route | undefined;
  // The request is kept and left unanswered, so the greeting is still on its way when the doctor
  // goes back.
  await page.route('**/live//message', (route) => void (message = route));
  await openFirstVisit(page, hospital);
  await expect.poll(() => message).toBeDefined();
  await goBack(page);
  // This also holds for an empty list, so the count at the end is what proves that a line was
  // opened, and that it stayed the only one.
  await expect.poll(() => lines.every((line) => line.isClosed())).toBe(true);
  await message!.fulfill({ json: { code: 0 } });
  await page.waitForTimeout(300);
  expect(lines).toHaveLength(1);
});

test('a text that could not be sent stays to be sent again', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await joined(page, hospital, '王建国');
  await page.route('**/live//message', (route) => route.abort());
  await input(page).fill('请明天复诊');
  await input(page).press('Enter');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await expect(input(page)).toHaveText('请明天复诊');
  await page.unroute('**/live//message');
  await settled(page);
  await input(page).press('Enter');
  await expect(messages(page).getByText('请明天复诊')).toHaveCount(1);
  await expect(input(page)).toHaveText('');
});

/** The service takes what is sent, and the answer gets lost. */
const loseAnswer = (page: Page) =>
  page.route(
    '**/live//message',
    async (route) => {
      // The request really goes out and the service handles it; the abort then makes the page see
      // a network failure.
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
/**
 * Counts in the room and not on the page, which tells a text that was sent twice from one that is
 * shown twice.
 */
const saidBy = (hospital: Hospital, name: string, said: string) =>
  hospital.data.rooms.messagesOf(roomOf(hospital, name)).filter(({ text }) => text === said).length;

test('a text whose answer is lost leaves the field when the room delivers it', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await joined(page, hospital, '王建国');
  await loseAnswer(page);
  await input(page).fill('请明天复诊');
  await input(page).press('Enter');
  await expect(messages(page).getByText('请明天复诊')).toHaveCount(1);
  await expect(input(page)).toHaveText('');
});

test('a text that was thought lost leaves the field when the line is back', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await joined(page, hospital, '王建国');
  // The order matters. 别的话 is posted while the line is up and must not be mistaken for the
  // doctor's text. The doctor's own words enter the room after the cut, as if the service had
  // taken them, so the page learns of them only when it connects again.
  await page.route('**/live//message', async (route) => {
    hospital.data.rooms.post(roomOf(hospital, '王建国'), says('别的话'));
    hospital.setUnreachable(true);
    hospital.data.rooms.post(roomOf(hospital, '王建国'), says('请明天复诊', doctor));
    await route.abort();
  });
  await input(page).fill('请明天复诊');
  await input(page).press('Enter');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await expect(input(page)).toHaveText('请明天复诊');
  hospital.setUnreachable(false);
  await expect(messages(page).getByText('请明天复诊')).toHaveCount(1);
  await expect(input(page)).toHaveText('');
});

test('a text whose answer and line are lost together is not said twice', async ({ page, hospital }) => {
  // A handler that never connects to the server leaves the page with an open socket on which
  // nothing arrives. The page then has to learn from somewhere else that its text was taken.
  await page.routeWebSocket(/\/chat\?/, () => undefined);
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await expect(messages(page).getByText('好的，谢谢医生')).toBeVisible();
  await loseAnswer(page);
  await input(page).fill('请明天复诊');
  await input(page).press('Enter');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await expect(input(page)).toHaveText('请明天复诊');
  await settled(page);
  await input(page).press('Enter');
  await expect(messages(page).getByText('请明天复诊')).toHaveCount(1);
  await expect(input(page)).toHaveText('');
  expect(saidBy(hospital, '王建国', '请明天复诊')).toBe(1);
  // Typing the same words again after the field was emptied makes a new message, which must not be
  // dropped as a repeat: the count goes from 1 to 2.
  await input(page).fill('请明天复诊');
  await settled(page);
  await input(page).press('Enter');
  await expect.poll(() => saidBy(hospital, '王建国', '请明天复诊')).toBe(2);
});

test('what the room has taken is not said again by a doctor who left or restarted the app before he knew', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await expect(messages(page).getByText('好的，谢谢医生')).toBeVisible();
  await page.route('**/live//message', async (route) => {
    hospital.setUnreachable(true);
    hospital.data.rooms.post(roomOf(hospital, '王建国'), says('请明天复诊', doctor));
    await route.abort();
  });
  await input(page).fill('请明天复诊');
  await input(page).press('Enter');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  hospital.setUnreachable(false);
  await page.unroute('**/live//message');
  // More than the newest page of the history holds.
  for (let count = 1; count <= 25; count++) hospital.data.rooms.post(roomOf(hospital, '王建国'), says(`第${count}天血压正常`, patient));
  // Opens the app anew, so what it knows of the unconfirmed text must have been kept. With 25
  // newer messages and pages of 20, the text is no longer on the newest page and has to be found
  // further back.
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await expect(messages(page).getByText('请明天复诊')).toHaveCount(1);
  await expect(input(page)).toHaveText('');
});

test('a token that has run out is asked for anew by the next text', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await joined(page, hospital, '王建国');
  // The refusal is given once, so the text gets through if the app fetches a new token and sends
  // it again without the doctor's help.
  await page.route('**/live//message', (route) => route.fulfill({ status: 401 }), { times: 1 });
  await input(page).fill('我在');
  await input(page).press('Enter');
  await expect(messages(page).getByText('我在')).toHaveCount(1);
  await joined(page, hospital, '王建国');
});

test('a chat that could not be opened opens with the first text', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  // The chat fails at its first step, before history and room. The text sent below has to make up
  // for all of that, which is why the older messages are expected too.
  hospital.api.answerNext('server/checkOrder', { status: 500 });
  await openChat(page, '王建国');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await input(page).fill('我在');
  await input(page).press('Enter');
  await expect(messages(page).getByText('我在')).toHaveCount(1);
  await expect(messages(page).getByText('好的，谢谢医生')).toBeVisible();
});

test('a slow automatic answer keeps nobody waiting', async ({ page, hospital }) => {
  let answer: Route | undefined;
  await page.route('**/qa/content*', (route) => void (answer = route));
  // Posted before the chat opens, so it is part of the history whose display must not wait for the
  // held request.
  hospital.data.rooms.post(roomOf(hospital, '王建国'), { messageType: 902, qaId: 1 });
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await expect(messages(page).getByText('好的，谢谢医生')).toBeVisible();
  await answer!.continue();
  await expect(messages(page).locator('.robot-answer')).toHaveText(/.{4}/);
});

test('without an answer about the order the room stays closed', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  hospital.api.answerNext('server/checkOrder', { code: 5001, msg: '订单异常' });
  await openChat(page, '王建国');
  await expect(page.getByText('订单异常')).toBeVisible();
  expect(hospital.api.callsOf('chat/history')).toEqual([]);
  // The refusal was meant for one question, so pulling down asks again and this time the chat
  // opens.
  await pullDown(page);
  await expect(messages(page).getByText('好的，谢谢医生')).toBeVisible();
  await joined(page, hospital, '王建国');
});

test('the first words of a follow-up visit wait for the room and are sent once', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  await page.route('**/live/join*', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 2000));
    await route.continue();
  });
  const order = await openFirstVisit(page, hospital);
  await expect(messages(page).getByText('您好，来做个随访')).toHaveCount(1);
  // A first visit goes straight to the room without asking about the order, unlike a chat opened
  // from the list.
  expect(hospital.api.callsOf('server/checkOrder')).toEqual([]);
  expect(hospital.data.rooms.messagesOf(order.roomId).filter(({ from, text }) => from === doctor && text === '您好，来做个随访')).toHaveLength(1);
  hospital.data.rooms.post(order.roomId, { messageType: 1003, from: patient, taskId: 1 });
  await expect(input(page)).toHaveCount(0);
});

test('the first words of a follow-up visit wait in its field when the doctor leaves before they have gone', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  const order = await openFirstVisit(page, hospital);
  await expect(input(page)).toHaveText('您好，来做个随访');
  await goBack(page);
  await page.reload();
  await expect(page.getByRole('button', { name: '工作室', exact: true })).toBeVisible();
  // The same order with another room number: its field must stay empty, because unsent words
  // belong to a room.
  await push(page, '/page_chat', { orderItemEntity: { ...order, roomId: order.roomId + 1 }, showType: 4 });
  await expect(input(page)).toHaveText('');
  await goBack(page);
  // Opened without firstVisit and imDesc, so the greeting in the field can only come from what was
  // kept across the reload.
  await push(page, '/page_chat', { orderItemEntity: order, showType: 4 });
  await expect(input(page)).toHaveText('您好，来做个随访');
  expect(saidBy(hospital, '李秀英', '您好，来做个随访')).toBe(0);
  await input(page).press('Enter');
  await expect(messages(page).getByText('您好，来做个随访')).toHaveCount(1);
  await expect(input(page)).toHaveText('');
});

test('a page that changes an order tells the chat beneath', async ({ page, hospital }) => {
  await openInquiries(page, hospital);
  await openChat(page, '王建国');
  await expect(messages(page).getByText('好的，谢谢医生')).toBeVisible();
  const order = hospital.data.orders.find(({ patientName }) => patientName === '王建国')!;
  order.state = 4;
  // The state was changed behind the app's back, so the chat knows nothing of it until this call.
  // The function runs in the browser and cannot see the variables of the test, hence the id is
  // passed as an argument.
  await page.evaluate(async (id) => (await window.source('/src/base_business/care/orders/LiveOrder.ts')).orderHasChanged(id), order.id);
  await expect(input(page)).toHaveCount(0);
  await expect(messages(page).getByRole('button', { name: '结束咨询' })).toHaveCount(0);
});
