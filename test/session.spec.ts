/*
 * Checks what ends a session and what doesn't: answers that declare the sign-in expired, a demand
 * for the employment agreement, and a missing network. The tests queue such answers at the
 * hospital, then look at the page and at the doctor kept in localStorage. The test that pushes a
 * page without a tap takes its test function from ./sources, along with start and push.
 */
import { expect, openAs, test } from './fixture';
import { push, start, test as testOnBuild } from './sources';

const expiredText = '登录已超时，请重新登录';
/**
 * This runs inside the page through evaluate, so it can't use anything from the test's own scope.
 */
const storedDoctor = () => localStorage.getItem('CapacitorStorage.user_info');

test('an expired sign-in ends on the sign-in page, and back never shows the former pages', async ({ page, hospital }) => {
  hospital.api.answerNext('patient/patientCount', { code: 1009, msg: '登录失效' });
  await openAs(page, hospital);
  await expect(page.getByText(expiredText)).toBeVisible();
  await expect(page.getByText('工作室')).toHaveCount(0);
  // Signing out keeps the key and stores an empty JSON string there, so null would be the wrong
  // thing to expect.
  expect(await page.evaluate(storedDoctor)).toBe('""');
});

test('two expired answers at once sign out once', async ({ page, hospital }) => {
  hospital.api.answerNext('patient/patientCount', { code: 2010, delayMs: 300 });
  // The second refusal comes about 200 ms after the first, when the sign-out is already under way.
  hospital.api.answerNext('user/isAgreementStatus', { code: 1008, delayMs: 500 });
  hospital.data.doctors[0]!.agreementStatus = 1;
  await openAs(page, hospital);
  await expect(page.getByText(expiredText)).toBeVisible();
  // Leaves time for the slower answer to arrive before the pages are counted.
  await page.waitForTimeout(600);
  await expect(page.locator('.route-page')).toHaveCount(1);
});

test('an unsigned employment agreement is asked for once the server demands it', async ({ page, hospital }) => {
  await openAs(page, hospital);
  // The first count must have been asked for already, or the start would use up the 2017 that is
  // meant for the next one.
  await expect.poll(() => hospital.api.callsOf('patient/patientCount').length).toBe(1);
  hospital.data.doctors[0]!.agreementStatus = 1;
  hospital.api.answerNext('patient/patientCount', { code: 2017 });
  await page.getByRole('button', { name: '个人中心' }).click();
  await expect.poll(() => hospital.api.callsOf('user/isAgreementStatus').length).toBe(1);
  await expect(page.getByText('互联网医院聘用协议')).toBeVisible();
});

test('the employment agreement waits for a doctor who is busy elsewhere, and tells him so', async ({ page, hospital }) => {
  await openAs(page, hospital);
  await page.getByRole('button', { name: '在线问诊' }).click();
  await expect(page.getByRole('tab')).toHaveCount(3);
  hospital.data.doctors[0]!.agreementStatus = 1;
  hospital.api.answerNext('order/twwz/list', { code: 2017 });
  await page.getByRole('tab').nth(1).click();
  await expect(page.getByText('请返回首页签署聘用协议')).toBeVisible();
  // He is told, but the agreement isn't opened over his work; it comes up once he goes back to the
  // main page.
  await expect(page.locator('iframe')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByRole('heading', { name: '互联网医院聘用协议' })).toBeVisible();
});

testOnBuild('what is refused without a tap, such as a poll, says nothing of the employment agreement', async ({ page, hospital }) => {
  await start(page, hospital);
  hospital.data.doctors[0]!.agreementStatus = 1;
  hospital.api.answerNext('order/twwz/list', { code: 2017 });
  await push(page, '/online_consulting_page', undefined);
  await expect.poll(() => hospital.api.callsOf('user/isAgreementStatus').length).toBe(1);
  // The status has been asked for by now; the wait gives a message the time to show up if there
  // were one.
  await page.waitForTimeout(500);
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a known doctor without a network gets in and is not signed out', async ({ page, hospital, context }) => {
  await openAs(page, hospital);
  await expect(page.getByText('工作室')).toBeVisible();
  await context.setOffline(true);
  await page.getByRole('button', { name: '我的患者' }).click();
  // Both taps happen while requests fail. A failed request isn't an expired sign-in, so the stored
  // doctor has to stay.
  await page.getByRole('button', { name: '个人中心' }).click();
  await expect(page.getByText(expiredText)).toHaveCount(0);
  expect(await page.evaluate(storedDoctor)).toContain('林若溪');
});

test('a start without a network shows the main page and troubles nobody', async ({ page, hospital }) => {
  // Only the browser's word about the network is changed, before the page's scripts run. The
  // hospital could still be reached, so an empty list of calls shows that the app itself held
  // back.
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { get: () => false }));
  await openAs(page, hospital);
  await expect(page.getByRole('button', { name: '个人中心' })).toBeVisible();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  expect(hospital.api.calls).toEqual([]);
  expect(await page.evaluate(storedDoctor)).toContain('林若溪');
});
