/*
 * Checks what a doctor can do from the input bar of a chat: write, pick emojis and phrases, send
 * pictures and voices, open the tiles of the panel and end the service. Each test opens the same
 * order through openChat and then compares two sides: what the page shows, and what the hospital
 * has stored in the room or received as calls. Faults are prepared with hospital.api.answerNext or
 * page.route right before the action they are meant for, because they are used up by the requests
 * that come next. Much of it is about requests that fail or whose answer gets lost, where nothing
 * may vanish or go out twice.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { goBack, pages, settled, swipe, tapTwice } from './fixture';
import { openChat as openSameChat, signInAgain } from './prescribing';
import { expect, push, start, test } from './sources';

const inquiry = 3001;
const hint = '输入你想回复患者的话';

/** Opens the chat of an order that is in service. The patient keeps silent. */
async function openChat(page: Page, hospital: Hospital, showType = 0): Promise<{ roomId: number }> {
  // An answer of the patient would become the last message of the room, which is the one that
  // lastIn reads.
  hospital.data.rooms.answerAfterMs = Infinity;
  const order = hospital.data.orders.find(({ id }) => id === inquiry)!;
  await start(page, hospital);
  await push(page, '/page_chat', { orderItemEntity: order, showType });
  // This text is in the room's history, so seeing it means that the messages are loaded. A test
  // that puts many messages on top has to post it again, or the wait may fail.
  await expect(page.getByText('好的，谢谢医生')).toBeVisible();
  return order;
}

/**
 * The field is found by its hint, so it no longer matches once the chat is closed or the service
 * has ended.
 */
const field = (page: Page) => page.getByRole('textbox', { name: hint });
const lastIn = (hospital: Hospital, roomId: number) => hospital.data.rooms.messagesOf(roomId).at(-1)!;

// The text is built in steps: a sentence, a picture, then more words behind it. The message must
// carry the code [Happy] where the picture stood, and 加微信 must arrive as *** because the text
// passes the filter of sensitive words on its way.
test('an emoji stands in the text as a picture and travels as its code', async ({ page, hospital }) => {
  const { roomId } = await openChat(page, hospital);
  await field(page).click();
  await page.keyboard.type('按时服药，别加微信');
  await page.getByRole('button', { name: '表情' }).click();
  await page.getByRole('button', { name: '点赞' }).click();
  await expect(field(page).getByAltText('[Nice]')).toBeVisible();
  await expect(page.getByRole('button', { name: '点赞' })).toBeHidden();

  await page.keyboard.type('明天见x');
  await page.keyboard.press('Backspace');
  // Three steps to the left pass 明天见 and put the cursor right behind the picture, so a single
  // Backspace has to remove it whole.
  for (const key of ['ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'Backspace']) await page.keyboard.press(key);
  await expect(field(page).getByAltText('[Nice]')).toHaveCount(0);
  // A code that is typed by hand at the cursor stands for the emoji just as a picked one does.
  await page.keyboard.type('[Happy]');
  await page.keyboard.press('Enter');

  await expect(field(page)).toHaveText('');
  await expect(field(page)).toBeFocused();
  expect(lastIn(hospital, roomId)).toMatchObject({ from: 202, to: [0], messageType: 1, text: '按时服药，别***[Happy]明天见' });
});

test('letters of the input method are neither sent nor lost', async ({ page, hospital }) => {
  const { roomId } = await openChat(page, hospital);
  await field(page).click();
  await page.keyboard.type('[Flower]');
  // The composition of an input method can't be produced with Playwright's keyboard, so it is sent
  // through the browser's debugging protocol.
  const keyboard = await page.context().newCDPSession(page);
  await keyboard.send('Input.imeSetComposition', { text: 'ni hao', selectionStart: 6, selectionEnd: 6 });
  // The flower typed before is a picture by now and adds nothing to the text of the field.
  await expect(field(page)).toHaveText('ni hao');
  // This commits the word: it takes the place of the underlined letters instead of being added to
  // them.
  await keyboard.send('Input.insertText', { text: '你好' });
  await expect(field(page)).toHaveText('你好');
  await page.keyboard.press('Enter');
  await expect(field(page)).toHaveText('');
  expect(lastIn(hospital, roomId).text).toBe('[Flower]你好');
});

test('the send key takes a word that is still underlined, and leaves what is written meanwhile', async ({ page, hospital }) => {
  const { roomId } = await openChat(page, hospital);
  const keyboard = await page.context().newCDPSession(page);
  await field(page).click();
  // The line breaks are inserted as text, since pressing Enter would send.
  await keyboard.send('Input.insertText', { text: '早餐后一片\n晚餐后一片\n' });
  // The word stays underlined, as nothing commits it before the Enter below.
  await keyboard.send('Input.imeSetComposition', { text: 'ok', selectionStart: 2, selectionEnd: 2 });
  // The promise's executor runs at once, so letThrough already is the real resolve when the
  // filter's request comes in. The request is held back until it is called, which leaves time to
  // type while the sending is under way.
  let letThrough = () => undefined as void;
  const isLetThrough = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route('**/sensitiveWord/filter*', async (route) => {
    await isLetThrough;
    await route.continue();
  });
  await page.keyboard.press('Enter');
  await page.keyboard.type('另外');
  // Another press of the key neither sends it twice nor takes the unfinished text along.
  await page.keyboard.press('Enter');
  letThrough();
  // Only the part that was sent leaves the field; what was written meanwhile stays.
  await expect(field(page)).toHaveText('另外');
  expect(lastIn(hospital, roomId).text).toBe('早餐后一片\n晚餐后一片\nok');
  // The second Enter fell into the time of the first sending and must not have started another
  // one.
  expect(hospital.api.callsOf('common/sensitiveWord/filter')).toHaveLength(1);
  // The cursor has to stay behind the remaining text, or these words would land in front of it.
  await page.keyboard.type('多喝水');
  await expect(field(page)).toHaveText('另外多喝水');
});

test('a text that does not go out stays in the field', async ({ page, hospital }) => {
  const { roomId } = await openChat(page, hospital);
  const before = hospital.data.rooms.messagesOf(roomId).length;
  await field(page).click();
  // Enter in an empty field must not even ask the filter.
  await page.keyboard.press('Enter');
  expect(hospital.api.callsOf('common/sensitiveWord/filter')).toHaveLength(0);

  await page.keyboard.type('三天后复诊');
  // The message itself is stopped on its way here, while the filter before it still answers.
  await page.route(/live\/\/message/, (route) => route.abort());
  await page.keyboard.press('Enter');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await expect(field(page)).toHaveText('三天后复诊');
  expect(hospital.data.rooms.messagesOf(roomId)).toHaveLength(before);

  // With the fault gone, the same text goes out by another Enter, without being typed again.
  await page.unroute(/live\/\/message/);
  await settled(page);
  await page.keyboard.press('Enter');
  await expect(field(page)).toHaveText('');
  expect(lastIn(hospital, roomId).text).toBe('三天后复诊');
});

test('a chat that is opened again on top of itself moves there, with what stands in its field', async ({ page, hospital }) => {
  const order = await openChat(page, hospital);
  await field(page).click();
  await page.keyboard.type('三天后复诊');
  await push(page, '/page_chat', { orderItemEntity: order, showType: 0 });
  // Two pages and not three: the chat on top takes the place of the one below instead of piling up
  // on it.
  await expect(pages(page)).toHaveCount(2);
  await expect(field(page)).toHaveText('三天后复诊');
  await field(page).click();
  await page.keyboard.press('Enter');
  await expect(field(page)).toHaveText('');
  await goBack(page);
  // No second chat with the same field may appear underneath after going back.
  await expect(field(page)).toHaveCount(0);
});

test('a text that an expired sign-in interrupts stands in the field again', async ({ page, hospital }) => {
  await openChat(page, hospital);
  await field(page).click();
  await page.keyboard.type('胸痛请立即就医[Nice]');
  // The code 2010 tells that the sign-in has expired. It hits the filter, so the text has not
  // reached the room yet.
  hospital.api.answerNext('common/sensitiveWord/filter', { code: 2010 });
  await page.keyboard.press('Enter');
  await signInAgain(page, hospital);
  // The chat of another patient is opened first, to show that the kept text belongs to its own
  // chat and does not turn up in somebody else's field.
  await push(page, '/page_chat', { orderItemEntity: hospital.data.orders.find(({ patientName }) => patientName === '李秀英') });
  await expect(field(page)).toHaveText('');
  await goBack(page);
  await openSameChat(page, hospital);
  await expect(field(page)).toHaveText('胸痛请立即就医');
  // The emoji has to come back as a picture; the text checked above does not include it.
  await expect(field(page).getByAltText('[Nice]')).toBeVisible();
  await field(page).click();
  await page.keyboard.press('Enter');
  await expect(field(page)).toHaveText('');
});

test('a panel that a touch on the messages has closed opens with the next tap', async ({ page, hospital }) => {
  await openChat(page, hospital);
  // The name is matched exactly because 常用语 is also a part of 新增常用语. If the key still took its
  // panel for open after the touch, the second click would close it and the content would not
  // show.
  for (const [name, content] of [['更多', '照片'], ['常用语', '新增常用语'], ['表情', '点赞']] as const) {
    const key = page.getByRole('button', { name, exact: true });
    await key.click();
    await page.getByText('好的，谢谢医生').click();
    await expect(key).toHaveAttribute('aria-expanded', 'false');
    await key.click();
    await expect(page.getByRole('button', { name: content })).toBeVisible();
  }
});

test("the doctor's phrases go into the field, the system's into the room", async ({ page, hospital }) => {
  const { roomId } = await openChat(page, hospital);
  await field(page).click();
  await page.keyboard.type('草稿');
  await page.getByRole('button', { name: '常用语' }).click();
  await page.getByRole('button', { name: '请问您目前在服用哪些药物？' }).click();
  // The field already holds a draft, so the page asks before the phrase replaces it.
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await expect(field(page)).toHaveText('请问您目前在服用哪些药物？');

  await page.getByRole('button', { name: '常用语' }).click();
  await page.getByRole('tab', { name: '系统常用语' }).click();
  // Messages such as pictures may have no text, hence the String around it.
  const reminders = () => hospital.data.rooms.messagesOf(roomId).filter(({ text }) => String(text).includes('请按时服药'));
  // The phrase does reach the room here, but its answer does not reach the page. As the look into
  // the room afterwards fails too, the page can't tell and reports a network fault.
  hospital.api.answerNext('phrase/send', { isAnswerLost: true });
  // The room is looked into before it is sent, and after it.
  hospital.api.answerNext('chat/history', {});
  hospital.api.answerNext('chat/history', { status: 500 });
  await page.getByRole('button', { name: '请按时服药' }).click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // The second press finds the reminder already in the room and must not add another. The press
  // after that is a new wish and does send, which makes two.
  await page.getByRole('button', { name: '请按时服药' }).click();
  await settled(page);
  expect(reminders()).toHaveLength(1);
  await page.getByRole('button', { name: '请按时服药' }).click();
  await expect.poll(() => reminders().length).toBe(2);

  await page.getByRole('tab', { name: '我的常用语' }).click();
  await page.getByRole('button', { name: '新增常用语' }).click();
  // Saving without a text is refused, and the form stays open for the text that follows.
  await page.getByRole('button', { name: '保存' }).click();
  await expect(page.getByText('请填写内容')).toBeVisible();
  await page.getByRole('textbox', { name: '请输入你的常用语' }).fill('饭后半小时服用。');
  await page.getByRole('button', { name: '保存' }).click();
  const added = page.getByRole('button', { name: '饭后半小时服用。' });
  await expect(added).toBeVisible();

  const row = page.locator('.adm-swipe-action', { has: added });
  await added.scrollIntoViewIfNeeded();
  // The position is measured after scrolling, as the row may have moved. The swipe goes to the
  // left, 10 pixels below the row's upper edge, and uncovers the button that deletes the phrase.
  const { y } = (await row.boundingBox())!;
  await swipe(page, 300, 170, y + 10);
  await row.getByText('删除').click();
  await expect(added).toBeHidden();
});

test('a picture that fails to upload is sent without being picked again', async ({ page, hospital }) => {
  const { roomId } = await openChat(page, hospital);
  await page.getByRole('button', { name: '更多' }).click();
  // Only the first upload fails; the dialog confirmed below tries again with the same file.
  hospital.api.answerNext('common/upload', { status: 500 });
  // Waiting for the chooser has to begin before the click, or its event could be missed.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.getByRole('button', { name: '照片' }).click()]);
  // A screenshot serves as the file, so the page gets a real picture that it can decode.
  await chooser.setFiles({ name: '舌苔.png', mimeType: 'image/png', buffer: await page.screenshot() });
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await expect.poll(() => lastIn(hospital, roomId).messageType).toBe(2);
  // The address ends in .jpg although a PNG was picked.
  expect(lastIn(hospital, roomId).url).toMatch(/^http.*\.jpg$/);
});

/** Presses the talk button; the browser's microphone beeps. */
async function press(page: Page, milliseconds: number): Promise<void> {
  // The pointer has to be on the button before it goes down. The button is left pressed at the
  // end, so the caller decides whether to release it there or to slide away first.
  await page.getByRole('button', { name: '按住 说话' }).hover();
  await page.mouse.down();
  // The time is counted from when this hint shows, so a slow start does not shorten the recording.
  await expect(page.getByText('松开发送 上滑取消')).toBeVisible();
  await page.waitForTimeout(milliseconds);
}

test('a voice arrives as an MP3 and plays', async ({ page, hospital }) => {
  const { roomId } = await openChat(page, hospital);
  const { objects } = hospital.data.storage;
  await page.getByRole('button', { name: '语音', exact: true }).click();

  await press(page, 600);
  // Sliding up and away from the button cancels; releasing afterwards must send nothing.
  await page.mouse.move(180, 300, { steps: 4 });
  await expect(page.getByText('松开发送 上滑取消')).toBeHidden();
  await page.mouse.up();

  await press(page, 1500);
  await page.mouse.up();
  // Encoding and uploading take their time, hence the long timeout.
  await expect.poll(() => lastIn(hospital, roomId).messageType, { timeout: 30_000 }).toBe(3);
  const { url, toltime } = lastIn(hospital, roomId) as unknown as { url: string; toltime: number };
  // The press lasted 1.5 s, and longer on a busy machine.
  expect(toltime).toBeGreaterThanOrEqual(2);
  // The seconds are rounded up, so 1.5 s counts as 2; the upper bound leaves room for a slow
  // machine.
  expect(toltime).toBeLessThan(8);
  // A single stored object also proves that the cancelled press uploaded nothing.
  expect(objects.size).toBe(1);
  const [path, { bytes }] = [...objects][0]!;
  // The first part of the stored path is cut off before the comparison, as the address need not
  // contain it.
  expect(url).toContain(path.slice(path.indexOf('/')));
  expect(path).toMatch(new RegExp(`/${roomId}_\\d{13}_recording\\.mp3$`));
  // The tag in front of the sound, or the sound's own first frame.
  expect(bytes.subarray(0, 3).toString('latin1') === 'ID3' || bytes.readUInt16BE(0) >= 0xffe0).toBe(true);
  // A file with nothing but a header would pass the check above, but not this one.
  expect(bytes.length).toBeGreaterThan(5000);

  const bubble = page.getByRole('button', { name: `语音 ${toltime} 秒` });
  await bubble.click();
  await expect(bubble).toHaveAttribute('aria-pressed', 'true');
  // The bubble is released by itself when the sound ends; the timeout is longer than the longest
  // duration allowed above.
  await expect(bubble).toHaveAttribute('aria-pressed', 'false', { timeout: 15_000 });
});

test('a voice that does not go out waits in its chat to be sent again', async ({ page, hospital }) => {
  const { roomId } = await openChat(page, hospital);
  const openVoice = () => page.getByRole('button', { name: '语音', exact: true }).click();
  await openVoice();
  // The upload fails at its first step, before there is anything to put into the room.
  hospital.api.answerNext('common/upload/token', { status: 500 });
  await press(page, 1200);
  await page.mouse.up();
  await expect(page.getByText(/\d秒未发送/)).toBeVisible({ timeout: 30_000 });
  // Leaving the chat and coming back shows that the voice is kept beyond the life of the page.
  await goBack(page);
  await openSameChat(page, hospital);
  await openVoice();
  // Two quick taps on the button must lead to one message, which the count at the end checks.
  await tapTwice(page.getByRole('button', { name: '重新发送' }), { delay: 60 });
  await expect(page.getByRole('button', { name: '按住 说话' })).toBeVisible({ timeout: 30_000 });
  expect(hospital.data.rooms.messagesOf(roomId).filter(({ messageType }) => messageType === 3)).toHaveLength(1);
});

test('a microphone that opens after the doctor has let go is closed at once', async ({ page, hospital }) => {
  await openChat(page, hospital);
  // The microphone is replaced by one that opens only when allow is called. The handle keeps the
  // object inside the page, so later calls see the functions and the stream that were stored
  // meanwhile. This has to happen after openChat has loaded the page and before the first press.
  const microphone = await page.evaluateHandle(() => {
    const { mediaDevices } = navigator;
    const open = mediaDevices.getUserMedia.bind(mediaDevices);
    const late = { allow: () => undefined as void, sound: undefined as MediaStream | undefined };
    mediaDevices.getUserMedia = async (wanted) => {
      await new Promise<void>((resolve) => (late.allow = resolve));
      return (late.sound = await open(wanted));
    };
    return late;
  });
  await page.getByRole('button', { name: '语音', exact: true }).click();
  await press(page, 0);
  // The button is released while the microphone is still waiting, and only then is it allowed to
  // open.
  await page.mouse.up();
  await microphone.evaluate(({ allow }) => allow());
  // A track reads ended once it has been stopped; a live one would mean that the microphone still
  // listens.
  await expect.poll(() => microphone.evaluate(({ sound }) => sound?.getTracks()[0]?.readyState)).toBe('ended');
  await expect(page.getByRole('button', { name: '按住 说话' })).toBeVisible();
  // Nothing was recorded, so no upload may even have been prepared.
  expect(hospital.api.callsOf('common/upload/token')).toHaveLength(0);
});

// The list of tiles is compared as a whole, so their number and order count as well as their
// names. Mode 4 also lacks the key for phrases.
for (const { showType, tiles } of [
  { showType: 0, tiles: ['照片', '拍摄', '写病历', '开处方', '发送检测产品', '视频通话'] },
  { showType: 4, tiles: ['照片', '拍摄', '发送表单', '视频通话'] },
  { showType: 5, tiles: ['照片', '拍摄', '开处方', '发送检测产品', '视频通话'] },
  { showType: 7, tiles: ['照片', '拍摄', '发送检测产品', '视频通话'] },
]) {
  test(`mode ${showType} offers ${tiles.join(', ')}`, async ({ page, hospital }) => {
    await openChat(page, hospital, showType);
    await expect(page.getByRole('button', { name: '常用语' })).toHaveCount(showType === 4 ? 0 : 1);
    await page.getByRole('button', { name: '更多' }).click();
    await expect(page.locator('.more-panel button')).toHaveText(tiles);
  });
}

test('a record can be signed whose message is further back than the doctor has read', async ({ page, hospital }) => {
  const { rooms, orders } = hospital.data;
  const order = orders.find(({ id }) => id === inquiry)!;
  // The order refers to a record that waits for its signature. This is set before openChat, which
  // hands the order to the page.
  Object.assign(order, { caseHistoryId: 901, caseHistoryState: 1 });
  rooms.post(order.roomId, { messageType: 35, caseHistoryId: 901, signUrl: '/sign/record/901' });
  // These 25 messages push the record's message, which carries the address for signing, out of
  // what the chat loads at first.
  for (let day = 1; day <= 25; day++) rooms.post(order.roomId, { messageType: 1, from: 100, text: `第${day}天，血压正常。` });
  // openChat waits for this text, so it has to be among the newest messages.
  rooms.post(order.roomId, { messageType: 1, from: 100, text: '好的，谢谢医生' });
  await openChat(page, hospital);
  await page.getByRole('button', { name: '更多' }).click();
  await page.getByRole('button', { name: '写病历' }).click();
  // The tile leads straight to the signature, so the page must have found the older message by
  // itself.
  await expect(page.getByRole('heading', { name: '病历签名' })).toBeVisible();
});

test('the doctor ends the service and says why', async ({ page, hospital }) => {
  await openChat(page, hospital);
  await page.getByRole('button', { name: '结束咨询' }).click();
  const confirm = page.getByRole('button', { name: '确认' });
  await page.getByRole('radio', { name: '其他原因' }).click();
  // The other reason needs words of its own, so confirming without them is refused.
  await confirm.click();
  await expect(page.getByText('请填写原因')).toBeVisible();
  await page.getByRole('textbox', { name: '请输入原因' }).fill('建议线下就诊');
  await page.getByRole('switch').click();
  hospital.api.answerNext('server/closeOrder', { status: 500 });
  await confirm.click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: '取消' }).click();
  // After the failure the dialog is closed and opened again, then confirmed without filling in
  // anything. The call checked below still holds the reason and the switch, so the entries have to
  // outlive both.
  await page.getByRole('button', { name: '结束咨询' }).click();
  await confirm.click();
  await expect(page.getByText('已经结束服务')).toBeVisible();
  expect(hospital.api.callsOf('server/closeOrder').at(-1)).toEqual({ endReasonDesc: '建议线下就诊', endReasonType: 9, refund: 1, id: inquiry });
  await expect(page.getByRole('button', { name: '结束咨询' })).toBeHidden();
  await expect(field(page)).toBeHidden();
});

test('a service that has ended at the patient\'s cost is not called refunded', async ({ page, hospital }) => {
  await openChat(page, hospital);
  await page.getByRole('button', { name: '结束咨询' }).click();
  const confirm = page.getByRole('button', { name: '确认' });
  await page.getByRole('radio', { name: '其他原因' }).click();
  await page.getByRole('textbox', { name: '请输入原因' }).fill('建议线下就诊');
  // The order is looked at before it ends, and after it; the chat's page and the room's last message look on their own.
  for (const fault of [{}, { status: 500 }]) hospital.api.answerNext('server/getOne', fault);
  for (const fault of [{ status: 500 }, { status: 500 }]) hospital.api.answerNext('server/checkOrder', fault);
  // The service does end, without a refund, but the page learns neither from this answer nor from
  // the failing look at the order.
  hospital.api.answerNext('server/closeOrder', { isAnswerLost: true });
  await confirm.click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // The doctor now asks for a refund, which comes too late. The page has to notice that the
  // service has already ended and must not present the new choice as done.
  await page.getByRole('switch').click();
  await confirm.click();
  await expect(page.getByText('服务已按上次提交的内容结束，不能再修改')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The second confirmation looks at the order first and finds it ended, so it never sends the
  // changed request.
  expect(hospital.api.callsOf('server/closeOrder')).toHaveLength(1);
});

test('a medication request is signed by the hospital, and ends after a plain question, also when the answer gets lost', async ({ page, hospital }) => {
  // With automatic signing the prescription is submitted without the doctor opening a page to
  // sign.
  hospital.data.signing.automatic.add(1001);
  hospital.data.orders.find(({ id }) => id === inquiry)!.prescriptionOrderId = 8001;
  await openChat(page, hospital, 5);
  await page.getByRole('button', { name: '更多' }).click();
  await page.getByRole('button', { name: '开处方' }).click();
  await expect(page.getByText('提交成功')).toBeVisible();
  hospital.api.answerNext('server/closeOrder', { isAnswerLost: true });
  await page.getByRole('button', { name: '结束咨询' }).click();
  await page.getByRole('button', { name: '确认' }).click();
  // Although the answer got lost, the dialog closes without a second try, because the order itself
  // shows that the service has ended.
  await expect(page.getByRole('button', { name: '确认' })).toBeHidden();
  // No reason was asked for, so the call carries an empty description, the type 8 and no refund.
  expect(hospital.api.callsOf('server/closeOrder')).toEqual([{ endReasonDesc: '', endReasonType: 8, refund: 0, id: inquiry }]);
});
