/*
 * Steps that several browser tests share: getting from the start of the app to a chat and its page
 * for prescribing, operating the fields there, and signing in again. The steps build on each
 * other, as the prescription is reached through the chat and most taps go through one helper that
 * skips hidden tabs. The hospital's data is adjusted before the page that reads it is opened.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { shown } from './fixture';
import { expect, push, start } from './sources';

const inquiry = 3001;

/** Opens the prescribing page from the chat of an order whose record is signed. The pharmacist takes his time. */
export async function startPrescription(page: Page, hospital: Hospital): Promise<void> {
  // No answer comes into the chat by itself, so nothing changes there while a test is at work.
  hospital.data.rooms.answerAfterMs = Infinity;
  hospital.data.prescriptions.reviewAfterMs = Infinity;
  await start(page, hospital);
  await openPrescribing(page, hospital);
}

export async function openPrescribing(page: Page, hospital: Hospital): Promise<void> {
  await openChat(page, hospital);
  await tap(page, '更多');
  await tap(page, '开处方');
}

export async function openChat(page: Page, hospital: Hospital): Promise<void> {
  // A missing order would fail at the next line. The state is set on the hospital's own object, so
  // it holds for later calls too.
  const order = hospital.data.orders.find(({ id }) => id === inquiry)!;
  order.caseHistoryState = 2;
  await push(page, '/page_chat', { orderItemEntity: order, showType: 0 });
  // An old message of this chat, which shows that its history has loaded.
  await expect(page.getByText('好的，谢谢医生')).toBeVisible();
}

/** Hidden tabs have the same fields as the one in sight. */
export const inSight = (page: Page) => page.locator(':not([inert] *)');
/**
 * Both conditions are needed: the page on top, and within it the tab in sight. A click fails when
 * several elements match.
 */
export const tap = (page: Page, name: string | RegExp): Promise<void> => shown(page).getByRole('button', { name }).and(inSight(page)).click();

/**
 * The third argument is for results whose text differs from what is typed. Of several matches the
 * first is taken.
 */
export async function find(page: Page, text: string, result = text): Promise<void> {
  await shown(page).getByRole('searchbox').fill(text);
  await shown(page).getByRole('listitem').filter({ hasText: result }).first().click();
}

export async function choose(page: Page, row: string | RegExp, option: string): Promise<void> {
  await tap(page, row);
  await page.getByRole('option', { name: option }).click();
}

/**
 * The number is how often the button is pressed and not the value to reach. With 0 nothing
 * happens.
 */
export async function count(page: Page, row: string, times: number): Promise<void> {
  const more = shown(page).getByRole('group', { name: row }).and(inSight(page)).getByRole('button', { name: '增加' });
  for (let time = 0; time < times; time++) await more.click();
}

export async function diagnose(page: Page, illness: string): Promise<void> {
  await tap(page, '+ 添加');
  await find(page, illness);
}

/** After the sign-in has expired; on a shared phone it may be another doctor who signs in. */
export async function signInAgain(page: Page, hospital: Hospital, { mobile, password } = hospital.data.doctors[0]!): Promise<void> {
  await tap(page, '密码登录');
  // Pages or tabs that aren't in sight can have the same fields, so the visible one is picked.
  await page.getByRole('textbox', { name: '手机号码' }).filter({ visible: true }).fill(mobile);
  await page.getByPlaceholder('请输入密码').filter({ visible: true }).fill(password);
  await shown(page).getByRole('checkbox').check();
  await tap(page, '立即登录');
  // The studio button is the sign that the sign-in is complete and that a test may open other
  // pages.
  await expect(page.getByRole('button', { name: '工作室', exact: true })).toBeVisible();
}
