/*
 * Opens the app's date and time pickers and compares what they report with what was tapped. `open`
 * shows one picker and gives it callbacks that append to `window.reported`; the tests work on the
 * dialog and read that list back with `reported`, so the order of the reports counts too. Clock
 * and time zone are set before the app starts, which makes the 10th of March 2026 today.
 */
import type { Page } from '@playwright/test';
import { expect, openAs, test } from './sources';

declare global {
  interface Window {
    reported: unknown[];
  }
}

// West of Greenwich a day that is named by its midnight there would be the one before.
test.use({ timezoneId: 'America/New_York' });

/** A Tuesday. */
const now = new Date('2026-03-10T08:07:30-04:00');

async function open(page: Page, picker: 'date' | 'dateWithDefault' | 'time' | 'dateTime' | 'slots'): Promise<void> {
  await page.evaluate(async (which) => {
    const { CalendarTool } = await window.source('/src/base_business/page_parts/date_pickers/CalendarTool.tsx');
    const report = (...values: unknown[]) => window.reported.push(...values);
    // The Swedish format writes the local day as 2026-03-10, which compares as plain text.
    const onDay = (day: Date) => report(day.toLocaleDateString('sv'));
    const onClosed = () => report('closed');
    // The list starts empty at each opening, so a test that opens two pickers sees only the
    // reports of the latter.
    window.reported = [];
    if (which === 'date') CalendarTool.showDateDialog(onClosed, onDay);
    else if (which === 'dateWithDefault') CalendarTool.showDateDialog(onClosed, onDay, { defaultSelectDay: new Date(2026, 2, 12) });
    else if (which === 'time') CalendarTool.showTimeSelectDialog(report);
    else if (which === 'dateTime') CalendarTool.showTimeSelectDialogFull(new Date(), report);
    else CalendarTool.showTimeDialog(report);
  }, picker);
  await expect(page.getByRole('dialog')).toBeVisible();
}

/** A day of the month in sight; the neighbouring months, which wait beside it, hold some of its days too. */
const dayOf = (page: Page, date: string) =>
  page.locator('.calendar-month:not([inert])').getByRole('button', { name: `2026年${date}`, exact: true });

const reported = (page: Page) => page.evaluate(() => window.reported);

test.beforeEach(async ({ page, hospital }) => {
  // The clock runs on from 08:07:30, which leaves a test half a minute before the wheels would
  // show 08:08.
  await page.clock.install({ time: now });
  await openAs(page, hospital);
});

test('the calendar reports today by itself, then each day from today on, and that it was closed', async ({ page }) => {
  await open(page, 'date');
  await expect(dayOf(page, '3月10日')).toHaveAttribute('aria-pressed', 'true');
  await expect(dayOf(page, '3月9日')).toBeDisabled();
  await dayOf(page, '3月10日').click();
  // The end of the last row belongs to the next month, which comes into sight.
  await dayOf(page, '4月2日').click();
  await expect(page.getByRole('heading', { name: '2026年4月' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  // The first entry came with the opening, the second from the tap on the same day.
  expect(await reported(page)).toEqual(['2026-03-10', '2026-03-10', '2026-04-02', 'closed']);
  // `open` waits for the dialog, so this shows that closing by the Back key doesn't keep the next
  // one from opening.
  await open(page, 'date');
});

test('a given day is marked and not reported', async ({ page }) => {
  await open(page, 'dateWithDefault');
  await expect(dayOf(page, '3月12日')).toHaveAttribute('aria-pressed', 'true');
  // A phone without keys draws its own bar over the lower edge.
  await page.evaluate(() => document.documentElement.style.setProperty('--safe-bottom', '34px'));
  const confirm = page.getByRole('button', { name: '确定' });
  // The viewport's height less the button's lower edge is the room beneath it, which must hold the
  // bar of 34 pixels.
  await expect.poll(async () => page.viewportSize()!.height - (await confirm.boundingBox().then((box) => box!.y + box!.height))).toBeGreaterThanOrEqual(34);
  await confirm.click();
  await expect.poll(() => reported(page)).toEqual(['closed']);
});

test('the wheels report the present moment when nobody turns them, and none before their start', async ({ page }) => {
  await open(page, 'time');
  await page.getByRole('button', { name: '确认' }).click();
  expect(await reported(page)).toEqual(['08:07']);

  await open(page, 'dateTime');
  // 06 lies before 08:07 both as an hour and as a minute.
  await expect(page.getByRole('dialog').getByText('06', { exact: true })).toBeHidden();
  await page.getByRole('button', { name: '确认' }).click();
  // `setSeconds` returns milliseconds, so the second value is the moment 08:07:00, without the 30
  // seconds of `now`.
  expect(await reported(page)).toEqual(['2026-03-10 08:07', new Date(now).setSeconds(0)]);
});

test('the list of half hours stays open until the page closes it', async ({ page }) => {
  await open(page, 'slots');
  await page.getByRole('button', { name: '09:30' }).click();
  expect(await reported(page)).toEqual(['09:30']);
  await expect(page.getByRole('dialog')).toBeVisible();
});
