import { expect, test as base, type Locator, type Page } from '@playwright/test';
import type { Handler } from 'express';
import type { Doctor } from '../hospital/data';
import { filesOf, Hospital } from '../hospital/Hospital';

export { expect };

interface Fixtures {
  /** Another build of the app than the one that ships, for tests that need more than it shows. */
  frontend: Handler | undefined;
  /** A hospital of this test's own, and the address that `page.goto('/')` opens. */
  hospital: Hospital;
  /** Whether the app rests after every change, as it does in a doctor's hand, or only from the first `tapTwice` on. */
  tapsAsInHand: boolean;
}

declare global {
  interface Window {
    doubleTapMs?: number;
  }
}

/** Below those that the system gives away by itself. */
const firstPort = 21_000;
/** The page's process keeps something of each app that ran in it, and slows down. */
const testsOfOnePage = 8;
let testsRun = 0;

export const test = base.extend<Fixtures>({
  frontend: ({}, use) => use(undefined),
  hospital: async ({ frontend }, use, { parallelIndex }) => {
    // The browser stays from test to test, and at a known address it needs neither to load nor to compile the app again.
    const hospital = await Hospital.start({ frontend, port: firstPort + parallelIndex }).catch(() => Hospital.start({ frontend }));
    await use(hospital);
    await hospital.close();
  },
  baseURL: async ({ hospital }, use) => use(hospital.url),
  tapsAsInHand: [false, { option: true }],
  page: async ({ page, context, hospital, tapsAsInHand }, use) => {
    // What Playwright leaves on a phone that changes hands.
    const phone = await context.newCDPSession(page);
    await phone.send('Storage.clearDataForOrigin', { origin: hospital.url, storageTypes: 'all' });
    await phone.detach();
    await context.setOffline(false);
    await context.clearPermissions();
    if (!tapsAsInHand) await page.addInitScript(() => void (window.doubleTapMs = 0));
    // A click that finds the shield in its way would scroll the page to get around it.
    await page.addLocatorHandler(page.locator('.overlay-shield'), async () => {});
    await use(page);
    if (++testsRun % testsOfOnePage === 0) await page.close();
  },
});

/** For tests that need more than the app shows: they run on the build that `testBuild.ts` makes once for all of them. */
export const testOnBuild = test.extend({
  frontend: ({}, use) => use(filesOf(process.env.TEST_BUILD!)),
});

/** Opens the app as a doctor who signed in earlier and knows the agreements. */
export async function openAs(page: Page, hospital: Hospital, mobile = '13800000001'): Promise<Doctor> {
  const doctor = hospital.data.doctors.find((one) => one.mobile === mobile);
  if (!doctor) throw new Error(`no doctor with the number ${mobile}`);
  doctor.token ||= `token-${doctor.id}`;
  const { password: _, ...known } = doctor;
  await storePreferences(page, {
    user_info: JSON.stringify({ ...known, idCard: hospital.data.profiles.get(doctor.id)?.idCard }),
    user_agreement: true,
    user_agreement_date: hospital.data.contracts[400002]!.updateTime,
    welcome_guide_show: true,
    welcome_main_guide_show: true,
    has_show_notice_dialog: true,
  });
  await page.goto('/');
  return doctor;
}

/** Puts preferences on the phone before the app's first start; what the app writes later stays. */
export async function storePreferences(page: Page, values: Record<string, string | number | boolean>): Promise<void> {
  await page.addInitScript((stored) => {
    for (const [key, value] of Object.entries(stored)) {
      const name = `CapacitorStorage.${key}`;
      if (localStorage.getItem(name) === null) localStorage.setItem(name, JSON.stringify(value));
    }
  }, values);
}

/** The pages that lie on one another, the one in sight last. */
export const pages = (page: Page): Locator => page.locator('.route-page[data-leaving=false]');

export const shown = (page: Page): Locator => pages(page).last();

export const goBack = (page: Page): Promise<void> => shown(page).getByRole('button', { name: '返回' }).click();

/**
 * Until taps and the Enter key count again after something has come or gone. Clicks wait for it by themselves; keys and
 * movements of the mouse don't.
 */
export async function settled(page: Page): Promise<void> {
  await expect(page.locator('.overlay-shield')).toHaveCount(0);
}

/** An impatient finger. */
export async function tapTwice(target: Locator, { delay = 0 } = {}): Promise<void> {
  await target.evaluate(() => delete window.doubleTapMs);
  await target.dblclick({ delay });
}

/** For what stands only for a moment: other expectations let the shield go first. */
export async function glimpse(passing: Locator): Promise<void> {
  await expect.poll(() => passing.isVisible(), { intervals: [20] }).toBe(true);
}

/** Pulls the list in sight down, which loads it anew. */
export async function pullDown(page: Page): Promise<void> {
  await settled(page);
  await page.mouse.move(180, 250);
  await page.mouse.down();
  await page.mouse.move(180, 600, { steps: 8 });
  await page.mouse.up();
}

/** A finger that moves sideways across what stands there. */
export async function swipe(page: Page, from: number, to: number, y: number): Promise<void> {
  await settled(page);
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: from, y });
  for (let step = 1; step <= 10; step++) await touch('touchMove', { x: from + ((to - from) * step) / 10, y });
  await touch('touchEnd');
}
