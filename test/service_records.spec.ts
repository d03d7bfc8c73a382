/*
 * Opens the service records for given service types and checks the tabs, the state of the orders
 * and the way into an order and back. The types go in as route arguments, and their number decides
 * the layout: several give tabs, one gives a plain list, none gives the empty page.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, push, start, test } from './sources';

async function openRecords(page: Page, hospital: Hospital, types: number[]): Promise<void> {
  await start(page, hospital);
  await push(page, 'page_me_service_list', types.map((type) => ({ type })));
  await expect(page.getByRole('heading', { name: '服务记录' })).toBeVisible();
}

test('the records show a tab for each known service, with what has become of its orders', async ({ page, hospital }) => {
  await openRecords(page, hospital, [2, 5, 1, 7]);
  // Panels of the other tabs stay in the document but are inert. The locator is looked up anew at
  // each use, so it follows the tab that is open.
  const shown = page.locator('[role=tabpanel]:not([inert]) article');
  // Four types are asked for and three tabs appear, so a type without a known service gets none.
  // The last tab has no number in brackets.
  await expect(page.getByRole('tab')).toHaveText(['图文问诊 (2)', '预约问诊 (1)', '在线咨询']);
  await expect(shown.first()).toContainText('新建');

  await page.getByRole('tab', { name: '预约问诊' }).click();
  await shown.filter({ hasText: '陈思远' }).click();
  await expect(page.getByRole('heading', { name: '服务中...' })).toBeVisible();
  await page.getByText('患者对话记录').click();
  await expect(page.getByRole('heading', { name: '陈思远' })).toBeVisible();
});

test('an appointment that begins from its details is in service when the doctor comes back', async ({ page, hospital }) => {
  await openRecords(page, hospital, [1]);
  const booked = page.locator('article').filter({ hasText: '欧阳婉清' });
  await booked.click();
  await page.getByRole('button', { name: '开始接诊' }).click();
  await expect(page.getByRole('heading', { name: '欧阳婉清' })).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.getByRole('heading', { name: '服务记录' })).toBeVisible();
  // The same locator finds the record again after the return, so its state must have changed
  // without the list being opened afresh.
  await expect(booked).toContainText('服务中');
});

test('a single service needs no tabs, and none at all shows the empty page', async ({ page, hospital }) => {
  await openRecords(page, hospital, [7]);
  await expect(page.getByText('唐心怡')).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
  // This starts the app a second time in the same page, so nothing of the single list is carried
  // over.
  await openRecords(page, hospital, []);
  await expect(page.getByText('暂无内容')).toBeVisible();
});
