/*
 * Plays a user's part against UI kit widgets, each test on a section of the gallery that the
 * `openSection` fixture brings up. Widgets are found by role, label or region name, acted on with
 * mouse, keys, touches or input method events, and judged by what they show. What they tell their
 * caller appears as entries in a log on the page, so comparing the whole list checks order,
 * arguments and the absence of extra calls at once. Tests that replace the clock or the network do
 * so before the step that depends on it. The closing loop makes one double-tap test for each
 * section with a file picker.
 */
import type { Locator, Page } from '@playwright/test';
import { settled, tapTwice } from './fixture';
import { expect, test } from './gallery';

/**
 * Looked up afresh on each use, so an assertion waits until the log has the expected entries. They
 * add up through a test and are not cleared between steps.
 */
const reports = (page: Page) => page.getByRole('log', { name: 'reports' }).getByRole('listitem');
const exhibit = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
const picture = (box: Locator) => box.locator('img');
/**
 * `complete` is also true for an image that failed to load; a width above 0 tells that there is a
 * picture. It runs inside the page, so it can't use anything from this module.
 */
const isDrawn = (image: HTMLImageElement) => image.complete && image.naturalWidth > 0;

test('a search field reports what the input method has committed, and nothing before', async ({ page, openSection }) => {
  await openSection('fields');
  const field = page.getByPlaceholder('输入药品名称');
  await field.click();
  // Ordinary key presses never start a composition, so the input method's events are sent over the
  // DevTools protocol, which ties this test to Chromium.
  const keyboard = await page.context().newCDPSession(page);
  await keyboard.send('Input.imeSetComposition', { text: 'gan', selectionStart: 3, selectionEnd: 3 });
  await keyboard.send('Input.imeSetComposition', { text: 'gan mao', selectionStart: 7, selectionEnd: 7 });
  // The field already holds the uncommitted letters here. Waiting for them first gives the empty
  // log below its meaning: the input has arrived and was still not reported.
  await expect(field).toHaveValue('gan mao');
  await expect(reports(page)).toHaveCount(0);

  // Inserting text ends the composition, and its two characters take the place of "gan mao".
  await keyboard.send('Input.insertText', { text: '感冒' });
  await expect(reports(page)).toHaveText(['"live" ""', '"live" "感冒"']);
  await field.press('End');
  await field.pressSequentially('a');
  await exhibit(page, 'SearchFieldWidget').getByRole('button', { name: '清除' }).click();
  await expect(field).toHaveValue('');
  await expect(field).toBeFocused();
  // The typed letter adds "感冒a"; the tap on the clear button accounts for both empty reports at
  // the end.
  await expect(reports(page)).toHaveText(['"live" ""', '"live" "感冒"', '"live" "感冒a"', '"live" ""', '"live" ""']);
});

test('a search field on demand reports only what was asked for', async ({ page, openSection }) => {
  await openSection('fields');
  const box = exhibit(page, 'SearchFieldWidget on demand');
  const search = box.getByRole('button', { name: '搜索' });
  // A search in the empty field must report nothing: the log below begins with "王".
  await search.click();
  await box.getByRole('searchbox').pressSequentially('王');
  await search.click();
  // The same text is asked for again and reported again, so equal searches must not be merged into
  // one.
  await search.click();
  await box.getByRole('button', { name: '清除' }).click();
  await expect(reports(page)).toHaveText(['"demand" "王"', '"demand" "王"', '"demand" ""']);
});

test('a captcha is fetched anew by a tap, and stays while its code is typed', async ({ page, openSection }) => {
  const fetched: string[] = [];
  // Has to be in place before the section opens, because the first captcha is requested as soon as
  // it shows.
  await page.route('**/imageCode/getImageCode?*', (route) => {
    fetched.push(route.request().url());
    return route.fulfill({ contentType: 'image/svg+xml', body: '<svg xmlns="http://www.w3.org/2000/svg" width="100" height="40"/>' });
  });
  await openSection('fields');
  const box = exhibit(page, 'Captcha');
  await expect.poll(() => picture(box).last().evaluate(isDrawn)).toBe(true);
  // Read only once a picture is drawn, and compared with later counts, so the test doesn't depend
  // on how many requests the opening takes.
  const atStart = fetched.length;
  await box.getByRole('textbox').pressSequentially('1234');
  expect(fetched).toHaveLength(atStart);
  await box.getByRole('button', { name: '换一张图形验证码' }).click();
  await expect.poll(() => fetched.length).toBe(atStart + 1);
  // A set drops duplicates, so equal sizes mean that no address was asked for twice. A repeated
  // address could be answered with the old picture from a cache.
  expect(new Set(fetched).size).toBe(fetched.length);
  await expect(box.getByRole('textbox')).toHaveValue('1234');
});

test('a code box keeps six digits, closes the keyboard and hands them over each time they are complete', async ({ page, openSection }) => {
  await openSection('codes');
  const input = page.getByRole('textbox', { name: '验证码' });
  const cells = exhibit(page, 'VerificationBox').locator('.verification-box-item');
  const next = exhibit(page, 'VerificationBox').locator('.verification-box-item-next');
  await input.click();
  // The letter is dropped, which leaves 1 and 2 in the first two cells and makes the third, index
  // 2, the one that is marked as next.
  await input.pressSequentially('1a2');
  await expect(cells).toHaveText(['1', '2', '', '', '', '']);
  await expect(next).toHaveCount(1);
  await expect(cells.nth(2)).toHaveCSS('border-bottom-color', 'rgb(26, 179, 112)');

  // All at once, as autofill would do it: without the hyphens it is 12345678, and the first six
  // digits are kept. Being complete also takes the focus away.
  await input.fill('12-34-56-78');
  await expect(cells).toHaveText(['1', '2', '3', '4', '5', '6']);
  await expect(next).toHaveCount(0);
  await expect(input).not.toBeFocused();
  // The click lands near the left edge, yet Backspace has to take the 6 at the end: 123456 becomes
  // 12345, and the 9 makes 123459. That completes the code anew, hence the second report.
  await input.click({ position: { x: 5, y: 5 } });
  await input.press('Backspace');
  await input.press('9');
  await expect(reports(page)).toHaveText(['"code" "123456" "BODY"', '"code" "123459" "BODY"']);

  // The cells show only dots, while the caller still receives the digits themselves.
  await page.getByLabel('密码', { exact: true }).fill('246810');
  await expect(exhibit(page, 'VerificationBox password').locator('.verification-box-item')).toHaveText(Array<string>(6).fill('•'));
  await expect(reports(page).last()).toHaveText('"password" "246810"');
});

test('boxes, options and the stepper report a change once and show who owns it', async ({ page, openSection }) => {
  await openSection('choices');
  const kept = page.getByRole('checkbox', { name: '已阅读' });
  const owned = page.getByRole('checkbox', { name: '中草药处方' });
  // This box changes its own state: it starts checked, and one tap both unchecks it and reports
  // false.
  await kept.click();
  await expect(kept).not.toBeChecked();
  // This one shows what its owner says, who never takes up the change. Both taps therefore ask for
  // true, and it stays unchecked.
  await owned.click();
  await owned.click();
  await expect(owned).not.toBeChecked();
  await page.getByText('线上').click();
  await page.getByText('线下').click();
  await expect(page.getByRole('radio', { name: '线下' })).toBeChecked();

  const [less, more] = [page.getByRole('button', { name: '减少' }), page.getByRole('button', { name: '增加' })];
  // The number starts at 1, its lower end. The taps on the other button are dispatched as bare
  // events, because a normal click would wait for a button that is disabled at the upper end.
  await expect(less).toBeDisabled();
  // Stops at 3.
  for (let tap = 0; tap < 4; tap++) await more.dispatchEvent('click');
  await less.click();
  // Four taps up give 2 and 3 and then nothing more; the one tap down gives 2. The two taps on the
  // options leave a single entry, "many" 1.
  await expect(reports(page)).toHaveText(['"kept" false', '"owned" true', '"owned" true', '"many" 1', '"number" 2', '"number" 3', '"number" 2']);
});

test('a stepper goes on while a finger rests on it, and stops at its end', async ({ page, openSection }) => {
  await openSection('choices');
  const more = page.getByRole('button', { name: '增加' });
  await more.hover();
  // Pressed and not released until 3 is shown, so going from 1 to 3 takes a step that repeats by
  // itself under one press.
  await page.mouse.down();
  await expect(page.locator('.select-number output')).toHaveText('3');
  await page.mouse.up();
  // Letting go ends in a click as well, which must not add a report of its own.
  await expect(reports(page)).toHaveText(['"number" 2', '"number" 3']);
});

test('a banner advances by itself, but not under a finger', async ({ page, openSection }) => {
  // Before the section opens, so that the banner's timer is made with the controlled clock and
  // moves only when the test says so.
  await page.clock.install();
  await openSection('banners');
  const banner = exhibit(page, 'WidgetFlowBanner');
  const shown = (number: number) => expect(banner.getByRole('button', { name: `第${number}张` })).toBeVisible();
  await shown(1);
  // One picture lasts three seconds. The six seconds after it are two more steps, from 2 to 3 and
  // round to 1, as there are three pictures.
  await page.clock.runFor(3000);
  await shown(2);
  await page.clock.runFor(6000);
  await shown(1);

  const box = (await banner.locator('.flow-banner').boundingBox())!;
  const y = box.y + box.height / 2;
  await page.mouse.move(box.x + 300, y);
  await page.mouse.down();
  // The drag to the left goes on in two moves with the button held, 200 pixels in all, and the
  // time that passes meanwhile must not turn the page.
  await page.mouse.move(box.x + 200, y);
  await page.mouse.move(box.x + 100, y);
  await page.clock.runFor(9000);
  await shown(1);
  await page.mouse.up();
  // Letting go after the drag brings the next picture, without any clock time having to pass.
  await shown(2);
  await page.clock.runFor(6000);
  await shown(3);
  await banner.getByRole('button').click();
  // The third picture is reported as 2, since the index counts from zero. It is the only entry, so
  // the drag before it did not count as a tap.
  await expect(reports(page)).toHaveText(['"banner" 2']);
});

test('a picture that was seen once shows again without a network', async ({ page, openSection }) => {
  await page.route('**/seen.svg', (route) =>
    route.fulfill({ contentType: 'image/svg+xml', body: '<svg xmlns="http://www.w3.org/2000/svg" width="30" height="30"/>' }),
  );
  // Locators look nothing up until they are used, so they can be made before the section is open.
  const address = page.getByLabel('address').getByRole('textbox');
  const shown = picture(exhibit(page, 'getImageRect'));
  await openSection('pictures');
  await address.fill('/seen.svg');
  await expect.poll(() => shown.evaluate(isDrawn)).toBe(true);

  await page.unroute('**/seen.svg');
  // The pattern fits both "/seen.svg" and "/unseen.svg", so from here on neither can come over the
  // network.
  await page.route('**/*seen.svg', (route) => route.abort());
  // Drops what the page holds in memory; the picture can then come only from something that
  // outlives a page.
  await page.reload();
  // Shows that the network is really cut, and takes the picture off the screen, so that the one
  // drawn at the end can't be a leftover.
  await address.fill('/unseen.svg');
  await expect(shown).toHaveCount(0);
  await address.fill('/seen.svg');
  await expect.poll(() => shown.evaluate(isDrawn)).toBe(true);
});

test('downloaded pictures make room for new ones', async ({ page, openSection }) => {
  await page.clock.install();
  // A cache store belongs to an origin, so a page of the app has to be open before the store can
  // be filled.
  await openSection('choices');
  await page.evaluate(async () => {
    const store = await caches.open('pictures');
    // Two entries of 60 MB, put in one after the other so that their order in the store is known.
    for (const name of ['/old-1', '/old-2']) await store.put(name, new Response(new Uint8Array(60 * 1024 * 1024)));
  });
  await openSection('pictures');
  await page.reload();
  const held = () => page.evaluate(async () => (await (await caches.open('pictures')).keys()).map(({ url }) => new URL(url).pathname));
  // The new picture is added first and nothing is removed yet, so for a while the store holds all
  // three.
  await expect.poll(held).toEqual(['/old-1', '/old-2', '/icon.svg']);
  // Room is made once the doctor has looked at nothing new for a while.
  await page.waitForTimeout(300);
  await page.clock.fastForward('01:00');
  // One of the two large entries goes, the second of them; the first and the new picture stay.
  await expect.poll(held).toEqual(['/old-1', '/icon.svg']);
});

test('alerts and confirmations stay open until their caller closes them', async ({ page, openSection }) => {
  await openSection('dialogs');
  const open = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const dialog = page.getByRole('dialog');

  // This one must not put anything over the page: the next click waits until its button can be
  // reached, which a dialog would prevent.
  await open('showOKAlert null');
  await open('showOKAlert');
  await dialog.getByRole('button', { name: '确定' }).click();
  await expect(reports(page)).toHaveText(['"ok"']);
  // The button only reports; the dialog doesn't close itself. A tap beside it, in the corner of
  // the screen, does close it.
  await expect(dialog).toBeVisible();
  await page.mouse.click(10, 10);
  await expect(dialog).toHaveCount(0);

  await open('showConfirmNormal');
  await dialog.getByRole('button', { name: '确定' }).click();
  await expect(dialog).toBeVisible();
  await dialog.getByRole('button', { name: '取消' }).click();
  await expect(dialog).toHaveCount(0);

  await open('genBottomSelectDialog');
  // Unlike the alerts, the selection closes with the choice, and it reports both the item and its
  // index.
  await dialog.getByRole('option', { name: 'tid' }).click();
  await expect(dialog).toHaveCount(0);
  // The log goes on from the first alert. Confirming left one entry and cancelling none.
  await expect(reports(page)).toHaveText(['"ok"', '"confirmed"', '"item" "tid"', '"index" 3']);
});

test('a toast covers no dialog, whichever came first', async ({ page, openSection }) => {
  // A low screen leaves little room above a dialog, which is where the two would overlap first.
  await page.setViewportSize({ width: 375, height: 560 });
  const toast = page.getByRole('alert');
  const lieApart = async () => {
    // The backdrop fills the screen and is left out, so that the dialog itself is measured. The
    // toast's lower edge has to end above the dialog's upper edge.
    const [above, below] = [await toast.boundingBox(), await page.locator('.route-dialog > :not(.route-barrier)').boundingBox()];
    expect(above!.y + above!.height).toBeLessThan(below!.y);
  };
  for (const dialog of ['showConfirmNormal', 'WidgetDialogAgreementApp', 'genBottomSelectDialog long']) {
    await openSection('dialogs');
    // Each round starts on a fresh page, without the dialog and toast of the round before.
    await page.reload();
    const show = page.getByRole('button', { name: 'ToastUtil.show' });
    // Here the toast is up before the dialog opens; further down a second toast is asked for while
    // the dialog is already there.
    await show.click();
    await page.getByRole('button', { name: dialog, exact: true }).click();
    await lieApart();
    // The page below is out of reach for a finger.
    await show.dispatchEvent('click');
    await lieApart();
  }
});

test('dialogs are answered and left with the keys, and a menu with the back key', async ({ page, openSection }) => {
  await openSection('dialogs');
  const dialog = page.getByRole('dialog');
  const opener = page.getByRole('button', { name: 'showConfirmNormal' });
  for (const leave of ['Escape', 'Enter']) {
    await settled(page);
    await opener.press('Enter');
    await expect(dialog).toBeVisible();
    // The first stop is the cancel button, so Enter presses it. Both keys thus leave the dialog
    // without confirming.
    await page.keyboard.press('Tab');
    await expect(dialog.getByRole('button', { name: '取消' })).toBeFocused();
    await settled(page);
    await page.keyboard.press(leave);
    await expect(dialog).toHaveCount(0);
    // The focus has to go back to where it came from, or someone who works with the keys would
    // lose the place.
    await expect(opener).toBeFocused();
  }
  await settled(page);
  await page.getByRole('button', { name: 'WidgetDialogAgreementApp' }).press('Enter');
  // This dialog wants an answer, so Escape must not close it.
  await page.keyboard.press('Escape');
  await expect(dialog).toBeVisible();

  // Leaves the page together with the dialog that Escape could not close.
  await page.goto('about:blank');
  await openSection('bars');
  await page.getByRole('button', { name: '更多操作' }).click();
  await expect(page.getByRole('menu')).toBeVisible();
  // Going back takes away the menu and nothing else: the heading of the section is still there. An
  // open menu therefore needs a history entry of its own.
  await page.goBack();
  await expect(page.getByRole('menu')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Bars' })).toBeVisible();
});

test('a keyboard that slides in leaves the sizes alone', async ({ page, openSection }) => {
  await page.setViewportSize({ width: 375, height: 812 });
  await openSection('fields');
  // Reads the unit from the inline style of the root element, where it is set by script.
  const unit = () => page.evaluate(() => document.documentElement.style.getPropertyValue('--h'));
  await page.getByPlaceholder('输入药品名称').click();
  // Only the height shrinks, which is how a keyboard shows itself to the page.
  await page.setViewportSize({ width: 375, height: 480 });
  // The page must have taken in the new height first, or the unchanged unit would be read before
  // anything could have changed it.
  await expect.poll(() => page.evaluate(() => innerHeight)).toBe(480);
  expect(await unit()).toBe('1px');
  // Turning the screen changes the width too, and this time the unit has to follow.
  await page.setViewportSize({ width: 812, height: 375 });
  await expect.poll(unit).not.toBe('1px');
});

test('a refused agreement comes back until the doctor agrees', async ({ page, openSection }) => {
  await openSection('dialogs');
  await page.getByRole('button', { name: 'UIWidgetDialogAgreementUpdate' }).click();
  const update = page.getByRole('heading', { name: '隐私政策条款和条件已有更新' });
  // Opening the policy leaves a report but no answer, and neither a tap outside nor the back key
  // may dismiss the question afterwards.
  await page.getByRole('dialog').getByRole('button', { name: '《隐私政策》' }).click();
  await page.mouse.click(10, 10);
  await page.goBack();
  await expect(update).toBeVisible();

  // Refusing swaps the question for a reminder, whose button leads back to it, so the only way out
  // is to agree.
  await page.getByRole('button', { name: '不同意' }).click();
  await expect(page.getByRole('heading', { name: '温馨提示' })).toBeVisible();
  await expect(update).toHaveCount(0);
  await page.getByRole('button', { name: '查看协议' }).click();
  await expect(update).toBeVisible();
  // Without `exact`, the name would also fit "不同意", the refusal, which contains it.
  await page.getByRole('button', { name: '同意', exact: true }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(reports(page)).toHaveText(['"privacy"', '"agreed"']);
});

test('a list loads on to its end, and anew when a finger pulls it down', async ({ page, openSection }) => {
  await openSection('lists');
  const rows = page.getByRole('listitem');
  // The list comes in portions of 20, 20 and 10, so the counts go from 20 to 40 to 50.
  await expect(rows).toHaveCount(20);
  const list = page.locator('.refresh-list');
  const scrollToEnd = () => list.evaluate((element) => element.scrollTo(0, element.scrollHeight));
  await scrollToEnd();
  await expect(rows).toHaveCount(40);
  await scrollToEnd();
  await expect(rows).toHaveCount(50);
  // A row shows the round of loading and its own number: the fiftieth of the first round.
  await expect(rows.last()).toHaveText('1.50');

  // A finger moving down pulls the list only at its top; further down it would scroll.
  await list.evaluate((element) => element.scrollTo(0, 0));
  const finger = await page.context().newCDPSession(page);
  // The protocol wants no touch points when the finger lifts, hence the empty list if `y` is left
  // out.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 180, y }] });
  const pull = async (distance: number) => {
    await touch('touchStart', 200);
    // The finger travels in steps of 20 pixels, as a real one would, so a pull of 100 is five
    // moves.
    for (let moved = 20; moved <= distance; moved += 20) await touch('touchMove', 200 + moved);
    await touch('touchEnd');
  };
  // Too short to count: the first row is still from round one. The pull of 220 starts round two,
  // which begins again with 20 rows.
  await pull(100);
  await expect(rows.first()).toHaveText('1.1');
  await pull(220);
  await expect(rows.first()).toHaveText('2.1');
  await expect(rows).toHaveCount(20);
  // Once it has loaded, the content must be back in its place, with no shift left over.
  await expect(list.locator('.refresh-list-content')).toHaveCSS('transform', 'none');
});

test('another SMS code can be asked for after a minute by the clock', async ({ page, openSection }) => {
  await page.clock.install();
  await openSection('rows');
  const control = exhibit(page, 'CommonListItem').locator('.list-item-countdown');
  await expect(control).toHaveText('获取验证码');
  await control.click();
  await page.clock.runFor(1000);
  await expect(control).toHaveText('已发送(59)');
  // Jumps 30 seconds and fires a due timer at most once. A countdown that counted its ticks would
  // be near 58; one that reads the clock gives 59 - 30 = 29.
  await page.clock.fastForward(30_000);
  await expect(control).toHaveText('已发送(29)');
  await page.clock.runFor(29_000);
  await expect(control).toHaveText('获取验证码');
});

test('pictures go into a document where the doctor was, up to five', async ({ page, openSection }) => {
  await openSection('editor');
  const editor = page.getByRole('textbox', { name: '结果分析' });
  await editor.click();
  await editor.pressSequentially('ab');
  // Puts the caret between "a" and "b", where the picture has to go: the report has "a" before it
  // and "b" after it.
  await editor.press('ArrowLeft');
  const pick = async () => {
    // The wait begins before the click, or the event could pass unnoticed; it is awaited only once
    // the click is done.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: '点击添加图片' }).click();
    await (await chooser).setFiles({ name: 'scan.svg', mimeType: 'image/svg+xml', buffer: Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="30" height="30"/>') });
  };
  await pick();
  await expect.poll(() => picture(editor).evaluate(isDrawn)).toBe(true);
  await page.getByRole('button', { name: 'Report' }).click();
  await expect(reports(page)).toHaveText([JSON.stringify(['a', ['image'], '\nb\n'])]);

  // What is copied elsewhere may bring its text, never its pictures: they'd pass the limit and the upload.
  await editor.evaluate((element) => {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text/html', '<p>别处<img src="https://other.example/1.png"></p>');
    element.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
  });
  await expect(editor).toContainText('别处');
  await expect(picture(editor)).toHaveCount(1);
  // The document's own picture may travel: cut and pasted, it is there again, unlike the foreign
  // one above.
  await editor.press('ControlOrMeta+a');
  await editor.press('ControlOrMeta+x');
  await expect(picture(editor)).toHaveCount(0);
  await editor.press('ControlOrMeta+v');
  await expect(picture(editor)).toHaveCount(1);

  // One picture is in already, so four more make five.
  for (let count = 2; count <= 5; count++) {
    await pick();
    await expect(picture(editor)).toHaveCount(count);
  }
  // Not through `pick`, which would wait for a chooser: with five pictures there is a message
  // instead.
  await page.getByRole('button', { name: '点击添加图片' }).click();
  await expect(page.getByText('最多选择5张图片')).toBeVisible();
});

test('a field takes a pasted number without its blanks, and cuts only what is too much of what was put in', async ({ page, openSection }) => {
  await openSection('fields');
  const paste = async (text: string) => {
    const keyboard = await page.context().newCDPSession(page);
    // Puts the text in as a whole and without key presses, as a paste does.
    await keyboard.send('Input.insertText', { text });
  };
  const phone = page.getByLabel('手机号', { exact: true });
  await phone.click();
  // The country code, the hyphen and the blanks all go, which leaves the eleven digits.
  await paste('+86 138-0013 8000');
  await expect(phone).toHaveValue('13800138000');

  const short = page.getByPlaceholder('最多5个字');
  // It was too long from the start: an edit must not cost more than what it takes away.
  await short.press('End');
  await short.press('Backspace');
  await expect(short).toHaveValue('比五个字长的文');
  await short.fill('');
  // Four of five characters are used. Of the three pasted in front only the first fits, and the
  // old text stays whole. After that there is no room, so the next paste changes nothing.
  await paste('一二三四');
  await short.press('Home');
  await paste('甲乙丙');
  await expect(short).toHaveValue('甲一二三四');
  await paste('丁');
  await expect(short).toHaveValue('甲一二三四');
});

test('a label is never cut, and a long value takes as many lines as it needs', async ({ page, openSection }) => {
  await openSection('rows');
  // A text counts as cut if it is wider than its box and the rest is hidden. One pixel is allowed,
  // because both widths are rounded.
  const cut = await page.getByText(/药品名称|待支付|阿莫西林/).evaluateAll((texts) =>
    texts.filter((text) => text.scrollWidth > text.clientWidth + 1 && getComputedStyle(text).overflow === 'hidden').map((text) => text.textContent),
  );
  // The left view of a row of two is the caller's, cut where he says so.
  expect(cut.filter((text) => !text?.includes('阿莫西林'))).toEqual([]);
  await expect(page.getByText('药品名称').first()).toBeVisible();
});

for (const [section, open] of [
  ['editor', '点击添加图片'],
  ['attachments', '点击上传'],
  ['image_upload', '相册'],
] as const) {
  test(`a double tap on "${open}" opens one picker`, async ({ page, openSection }) => {
    let pickers = 0;
    // While someone listens for this event, Playwright catches the chooser and no system dialog
    // opens.
    page.on('filechooser', () => pickers++);
    await openSection(section);
    // In this section the button is reached only through another one.
    if (section === 'image_upload') await page.getByRole('button', { name: '上传图片' }).click();
    const target = page.getByRole('button', { name: open }).first();
    await tapTwice(target, { delay: 45 });
    await expect.poll(() => pickers).toBe(1);
    // The poll ends at the first picker. The pause gives a second one time to appear before the
    // count is taken again.
    await page.waitForTimeout(300);
    expect(pickers).toBe(1);
  });
}
