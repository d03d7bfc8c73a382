/*
 * Checks that hurried or stray input does one thing at most: double taps, repeated Enter, taps
 * beside a dialog and swipes from the edge. Animations are switched on, because many of these
 * cases depend on what is moving or closing when the second input lands. `doubleTap` sends raw
 * touches to fixed coordinates, and `openRoutes` reads from the app's own navigation which pages
 * remain. Test pages from '/test/pages/taps.tsx' supply sheets and forms, opened once `start` has
 * brought up the main page.
 */
import type { Locator, Page } from '@playwright/test';
import { swipe } from './fixture';
import { expect, push, start, test } from './sources';

/** As the app moves in a doctor's hand. */
test.use({ contextOptions: { reducedMotion: 'no-preference' }, tapsAsInHand: true });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page) => page.getByRole('dialog');
/**
 * Time allowed for opening and closing movements to end before the outcome is judged.
 */
const restMs = 500;

/** Two taps of a finger on the same place, whatever lies there by the second. */
async function doubleTap(page: Page, target: Locator, apartMs: number): Promise<void> {
  // A trial click presses nothing, but waits until the target is visible, still and reachable.
  // Measuring the box earlier could catch it in mid-animation.
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  // Not awaited, so the gap is counted from the start of the first tap and not from its end. The
  // second tap goes to the same point without looking for the target again, as a finger would.
  const first = tap();
  await page.waitForTimeout(apartMs);
  await Promise.all([first, tap()]);
  await page.waitForTimeout(restMs);
}

const openRoutes = (page: Page) =>
  page.evaluate(async () => {
    const { nav } = await window.source('/src/core/navigation/index.ts');
    // The list can also hold routes that are not open, so those are filtered out; what remains
    // runs from the main page up to the topmost one.
    return nav.routes.filter((route) => route.isOpen).map((route) => route.name);
  });

// A quick and a slow double tap, so that the second touch lands at different stages of the closing
// or opening movement.
for (const apartMs of [60, 230]) {
  test(`two taps ${apartMs} ms apart do one thing`, async ({ page, hospital }) => {
    await start(page, hospital);

    await test.step('the arrow closes one page', async () => {
      await push(page, '/pageContract', { title: '甲', content: '' });
      // Two equal pages are stacked so that a second arrow lies under the first. If both taps
      // counted, only '/' would be left.
      await push(page, '/pageContract', { title: '乙', content: '' });
      await doubleTap(page, button(page, '返回').last(), apartMs);
      expect(await openRoutes(page)).toEqual(['/', '/pageContract']);
      await button(page, '返回').click();
    });

    await test.step('a dialog opens and stays', async () => {
      await doubleTap(page, button(page, '在线状态'), apartMs);
      await expect(dialog(page)).toBeVisible();
    });

    await test.step('its button does not press what lies below', async () => {
      await page.evaluate(async () => {
        const { openSheetOverButton } = await window.source('/test/pages/taps.tsx');
        openSheetOverButton();
      });
      await doubleTap(page, page.getByRole('option', { name: '每日三次' }), apartMs);
      await expect(dialog(page).getByText('每日三次')).toHaveCount(0);
      await expect(page.getByText('已签名')).toHaveCount(0);
      // A single tap afterwards must still sign; otherwise a button that had gone dead would pass
      // the check above.
      await button(page, '处方签名').click();
      await expect(page.getByText('已签名')).toBeVisible();
    });

    await test.step('one thing is deleted, not the one that takes its place', async () => {
      const [template] = hospital.data.prescriptionTemplates.filter(({ type }) => type === '001');
      // With two entries, the second moves into the first one's place after the deletion. A second
      // tap that counted would remove '水肿' too and leave nothing.
      const diseaseRespList = ['心悸', '水肿'].map((diseaseDesc) => ({ diseaseDesc }));
      await push(page, '/pageAddCommonRp', { cateCode: '001', argsRpData: { ...template, diseaseRespList } });
      const drugs = page.locator('.drug-card');
      await expect(drugs).toHaveCount(template!.drugTemplateRespList.length);
      await doubleTap(page, page.locator('.red-dot').getByRole('button', { name: '删除' }).first(), apartMs);
      await expect(page.locator('.red-dot')).toHaveText(['水肿']);

      const { y, height } = (await drugs.first().boundingBox())!;
      // Drags left from x 300 to x 100 at the middle of the card, which uncovers its delete
      // action.
      await swipe(page, 300, 100, y + height / 2);
      await doubleTap(page, page.locator('.adm-swipe-action').first().getByText('删除'), apartMs);
      await expect(drugs).toHaveCount(template!.drugTemplateRespList.length - 1);
      // Also makes sure that the extra tap did not close the page or open another one above it.
      expect((await openRoutes(page)).at(-1)).toBe('/pageAddCommonRp');
    });
  });
}

test('right after a sheet has closed the next tap counts, elsewhere', async ({ page, hospital }) => {
  await start(page, hospital);
  await page.evaluate(async () => (await window.source('/test/pages/taps.tsx')).openSheetOverButton());
  await page.waitForTimeout(restMs);
  // Measured while the sheet is open, since the option is gone once the first tap has closed it.
  const { x, y, width, height } = (await page.getByRole('option', { name: '每日三次' }).boundingBox())!;
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  // Same height, but 20 pixels from the left edge instead of the centre. The different place marks
  // it as a deliberate tap, so it must reach the button below.
  await page.touchscreen.tap(x + 20, y + height / 2);
  await expect(page.getByText('已签名')).toBeVisible();
});

test('a second tap that a busy phone hands over late is held without the shield', async ({ page, hospital }) => {
  await start(page, hospital);
  // Takes the covering layer out of play, so the late tap has to be stopped by some other means.
  await page.addStyleTag({ content: '.overlay-shield { display: none }' });
  await page.evaluate(async () => (await window.source('/test/pages/taps.tsx')).openSheetOverButton());
  await page.waitForTimeout(restMs);
  await page.evaluate(() => {
    const keepBusy = () => {
      const end = performance.now() + 600;
      while (performance.now() < end);
    };
    // The timeout lets the first click finish its handlers before the page blocks for 600 ms. The
    // second tap, 120 ms after the first, falls into that block and is delivered only when it
    // ends.
    document.addEventListener('click', () => setTimeout(keepBusy), { once: true });
  });
  await doubleTap(page, page.getByRole('option', { name: '每日三次' }), 120);
  await expect(dialog(page)).toHaveCount(0);
  await expect(page.getByText('已签名')).toHaveCount(0);
});

test('Enter twice asks once, however slow or quick the answer', async ({ page, hospital }) => {
  await start(page, hospital);
  // The second Enter comes about 120 ms after the first. With 20 ms the answer is already there by
  // then; with 800 ms the request is still under way.
  for (const answerMs of [20, 800]) {
    await page.evaluate(async (ms) => (await window.source('/test/pages/taps.tsx')).openForm(ms), answerMs);
    await page.getByLabel('备注').fill('复诊');
    await page.getByLabel('备注').press('Enter');
    await page.waitForTimeout(120);
    await page.keyboard.press('Enter');
    // Longer than the slower answer, so a second submission would have had time to show up in the
    // count.
    await page.waitForTimeout(1000);
    await expect(page.getByText('已提交 1 次')).toBeVisible();
    await page.evaluate(async () => (await window.source('/src/core/navigation/index.ts')).nav.back());
    await expect(page.getByLabel('备注')).toHaveCount(0);
  }
});

test('a tap beside a dialog with a text field keeps the text', async ({ page, hospital }) => {
  await start(page, hospital);
  await page.evaluate(async () => (await window.source('/test/pages/taps.tsx')).askForName());
  const field = page.getByRole('textbox', { name: '分组名称' });
  await field.fill('糖尿病');
  await page.mouse.click(10, 100);
  await page.waitForTimeout(restMs);
  await expect(field).toHaveValue('糖尿病');
  await button(page, '取消').click();
  await expect(dialog(page)).toHaveCount(0);
});

test('the arrow leaves a web page that never loads, and a page that is missing', async ({ page, hospital }) => {
  await start(page, hospital);
  // The handler neither answers nor aborts, so the request hangs and the page stays in its loading
  // state.
  await page.route('**/never', () => undefined);
  await push(page, '/page_web_view', { title: '计划', url: `${hospital.url}/never` });
  await expect(page.getByText('加载中...')).toBeVisible();
  await button(page, '返回').click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await push(page, '/nowhere', undefined);
  await button(page, '返回').click();
  expect(await openRoutes(page)).toEqual(['/']);
});

test('on an iPhone a swipe from the edge goes back, one elsewhere does not', async ({ page, hospital }) => {
  await start(page, hospital);
  await page.evaluate(async () => (await window.source('/test/pages/taps.tsx')).swipeAsOnIphone());
  await push(page, '/pageContract', { title: '协议', content: '' });
  // The click waits for the heading to stop moving, so the swipes begin on a page that has fully
  // arrived.
  await page.getByRole('heading', { name: '协议' }).click();
  // Touches are sent through the browser's debugging protocol, because a swipe needs separate
  // start, move and end events, which `touchscreen.tap` does not offer.
  const touches = await page.context().newCDPSession(page);
  const swipe = async (fromX: number) => {
    const touch = (type: 'touchStart' | 'touchMove', x: number) => touches.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: 400 }] });
    await touch('touchStart', fromX);
    await touch('touchMove', fromX + 100);
    await touches.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await page.waitForTimeout(restMs);
  };
  // Starts well inside the screen, at x 120, and moves 100 pixels right. The distance equals that
  // of the edge swipes, so only the starting point differs.
  await swipe(120);
  expect(await openRoutes(page)).toEqual(['/', '/pageContract']);
  await swipe(5);
  // The first edge swipe closes the contract; this one finds only the main page, which must stay
  // open.
  await swipe(5);
  expect(await openRoutes(page)).toEqual(['/']);
});
