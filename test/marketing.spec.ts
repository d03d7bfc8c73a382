/*
 * Checks the marketing page, whose tabs come from the hospital's task list and whose cards open
 * web pages in a frame. `openMarketing` sets the tabs before the app starts, and the locators look
 * only at the page and panel in front. Recorded requests then tell when a list was really loaded,
 * and when it was merely shown again.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, goBack, openAs, shown, test } from './fixture';
import { tap } from './prescribing';

async function openMarketing(page: Page, hospital: Hospital, taskIds = [13, 2, 4, 10008, 10005]): Promise<void> {
  const { tabs } = hospital.data.marketing;
  // Keeps the order of the given ids. An id without a tab in the hospital's data, such as 99, gets
  // a made-up one, standing for a task that the app can't know.
  hospital.data.marketing.tabs = taskIds.map((taskId) => tabs.find((tab) => tab.taskId === taskId) ?? { taskId, name: '新任务' });
  await openAs(page, hospital);
  await page.getByRole('button', { name: '查看更多' }).click();
  await tap(page, '营销管理');
}

const tab = (page: Page, name: string) => shown(page).getByRole('tab', { name });
/**
 * Panels of other tabs stay in the document as inert, and their cards would otherwise be matched
 * as well.
 */
const inTab = (page: Page) => shown(page).locator('[role=tabpanel]:not([inert])');
const card = (page: Page, name: string) => inTab(page).getByRole('button', { name });
const ownQuestionnaires = (page: Page) => shown(page).getByRole('button', { name: '我的问卷', exact: true });

async function handIn(page: Page): Promise<void> {
  const form = page.frameLocator('iframe');
  // `all()` below doesn't wait: on a form still loading it would find no groups, and nothing would
  // be ticked.
  await expect(form.getByRole('button', { name: '提交' })).toBeVisible();
  for (const group of await form.getByRole('group').all()) await group.getByRole('radio').first().check();
  await form.getByRole('button', { name: '提交' }).click();
  await expect(page.getByText('提交成功')).toBeVisible();
}

test('a questionnaire is filled in as often as allowed, and can be read afterwards', async ({ page, hospital }) => {
  await openMarketing(page, hospital);
  await inTab(page).getByRole('searchbox').fill('SGLT2');
  await expect(card(page, '已提交')).toHaveCount(1);
  await card(page, 'SGLT2').click();
  await handIn(page);
  await expect(card(page, 'SGLT2')).toContainText('限答次数：1次   已提交：1份');
  // Still a single card, so the search has to survive the renewed count.
  await expect(card(page, '已提交')).toHaveCount(1);
  await card(page, 'SGLT2').click();
  await expect(page.getByText('超出问卷上限')).toBeVisible();

  hospital.setUnreachable(true);
  await card(page, 'SGLT2').click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // A failed tap must also take its loading notice away.
  await expect(page.getByText('加载中')).toHaveCount(0);
  hospital.setUnreachable(false);

  await ownQuestionnaires(page).click();
  await tap(page, /SGLT2/);
  await expect(shown(page).getByRole('heading', { name: '我的提交' })).toBeVisible();
  await tap(page, /SGLT2/);
  await expect(page.frameLocator('iframe').getByText('每天')).toBeVisible();
});

test('each task has its tab, which keeps what it shows; one that the app does not know is empty', async ({ page, hospital }) => {
  await openMarketing(page, hospital, [2, 13, 99]);
  await expect(card(page, '高血压每周一练')).toBeVisible();
  await expect(ownQuestionnaires(page)).toHaveCount(0);
  // A tab asks for its list only once it is opened.
  expect(hospital.api.callsOf('questionnaire/list')).toHaveLength(0);
  await tab(page, '问卷调研').click();
  await expect(ownQuestionnaires(page)).toBeVisible();
  await tab(page, '新任务').click();
  await expect(ownQuestionnaires(page)).toHaveCount(0);
  await expect(inTab(page).getByText('暂无内容')).toBeVisible();
  await tab(page, '线上答题').click();
  await expect(card(page, '高血压每周一练')).toBeVisible();
  // Coming back to the first tab shows the list it had, without asking for page one again.
  expect(hospital.api.callsOf('xsdt/list').filter(({ pageNo }) => pageNo === '1')).toHaveLength(1);
});

test('lists load again after the web pages that may have changed them', async ({ page, hospital }) => {
  await openMarketing(page, hospital);
  // Each fresh load asks for page one, while scrolling on asks for later pages, so only the former
  // are counted.
  const firstPages = (path: string) => hospital.api.callsOf(path).filter(({ pageNo }) => pageNo === '1').length;
  const visit = async (tabName: string, name: string) => {
    await tab(page, tabName).click();
    await card(page, name).first().click();
    await expect(page.locator('iframe')).toBeVisible();
  };
  await visit('线上答题', '高血压');
  await goBack(page);
  // The quiz list loads again after any visit, even though nothing was handed in.
  await expect.poll(() => firstPages('xsdt/list')).toBe(2);

  await visit('病例征集', '高血压');
  await goBack(page);
  await visit('病例征集', '高血压');
  // Two visits without an answer leave this list alone; only handing in the form makes it load a
  // second time.
  expect(firstPages('collect/list')).toBe(1);
  await handIn(page);
  await expect.poll(() => firstPages('collect/list')).toBe(2);

  await visit('学术会议', '高血压');
  await expect(page.frameLocator('iframe').getByText('高血压规范化诊疗专家讲座')).toBeVisible();
  await goBack(page);
  await card(page, '血脂管理').first().click();
  await expect(page.getByText('该会议已停用')).toBeVisible();
  expect(firstPages('saas/meeting/list')).toBe(1);
});
