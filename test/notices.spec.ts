/*
 * Reads invitations and announcements under the messages tab and manages the doctor's team,
 * comparing the screen with the hospital's teams and unread counts. The invitation tests separate
 * a request that failed from one whose answer was lost, since only the latter makes the doctor a
 * member. Messages are reached through openMessages, which starts from the home page, whereas the
 * team test takes its own way there.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, goBack, openAs, swipe, tapTwice, test } from './fixture';

async function openMessages(page: Page, hospital: Hospital, tab: '公告' | '通知'): Promise<void> {
  await openAs(page, hospital);
  await page.getByRole('button', { name: '消息' }).click();
  await page.getByRole('tab', { name: tab }).click();
}

const cards = (page: Page) => page.locator('[role=tabpanel]:not([inert]) article');

test('an invitation is accepted once, and its doctor finds the new member in his team', async ({ page, hospital }) => {
  const { teams } = hospital.data;
  await openMessages(page, hospital, '通知');
  const fromXu = cards(page).filter({ hasText: '我是许知行医生' });
  await fromXu.getByRole('button', { name: '查看' }).click();
  await expect(page.getByText('亲爱的朋友，邀请您加入我的团队。')).toBeVisible();

  hospital.api.answerNext('team/member/add/option', { status: 500 });
  const accept = page.getByRole('button', { name: '确认加入' });
  await accept.click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  expect(teams.membersOf(1007)).toHaveLength(0);

  // The answer takes 300 ms and is then lost, so the second tap falls into the wait. Success is
  // shown all the same, because the membership has come about.
  hospital.api.answerNext('team/member/add/option', { delayMs: 300, isAnswerLost: true });
  await tapTwice(accept, { delay: 60 });
  await expect(page.getByText('成功', { exact: true })).toBeVisible();
  await expect(fromXu).toHaveCount(0);
  await expect(cards(page).filter({ hasText: '我是方怀瑾医生' })).toBeVisible();
  // The earlier try that met the 500 is not among these calls; the one counted is the lost one,
  // and the second tap added none.
  expect(hospital.api.callsOf('team/member/add/option')).toHaveLength(1);
  expect(teams.membersOf(1007)).toMatchObject([{ memberId: 1001 }]);
});

test('who has joined without hearing of it is not told that he has refused', async ({ page, hospital }) => {
  await openMessages(page, hospital, '通知');
  await cards(page).filter({ hasText: '我是许知行医生' }).getByRole('button', { name: '查看' }).click();
  hospital.api.answerNext('team/member/add/option', { isAnswerLost: true });
  // The notices are looked at before the answer leaves, and after it.
  for (const fault of [{}, { status: 500 }]) hospital.api.answerNext('team/member/notify/list', fault);
  await page.getByRole('button', { name: '确认加入' }).click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // The doctor is a member by now but was told of a network fault. Refusing has to reveal the
  // acceptance instead of reporting a refusal, and the membership stays.
  await page.getByRole('button', { name: '拒绝加入' }).click();
  await expect(page.getByText('您已确认加入，不能再修改')).toBeVisible();
  expect(hospital.data.teams.membersOf(1007)).toHaveLength(1);
});

test('an announcement that was opened is read; an expired one stays shut', async ({ page, hospital }) => {
  const { announcements } = hospital.data;
  // Taken before the app opens, as the number to compare with: reading one announcement must lower
  // it by exactly one.
  const unread = announcements.unreadBy(1001).length;
  await openMessages(page, hospital, '公告');
  const expired = page.getByRole('button', { name: '医生节线上义诊报名' });
  await expect(expired).toBeDisabled();
  await page.getByRole('button', { name: '冬春季呼吸道疾病线上接诊安排' }).click();
  await expect(page.getByRole('heading', { name: '消息详情' })).toBeVisible();
  await expect(page.getByText('作者：平台运营中心')).toBeVisible();
  await expect.poll(() => announcements.unreadBy(1001).length).toBe(unread - 1);
});

test('a doctor is found, invited to the team and taken out again', async ({ page, hospital }) => {
  // With no delay the invited colleague acts at once, so his joining can be expected in the
  // records straight away.
  hospital.data.meetings.colleaguesActAfterMs = 0;
  await openAs(page, hospital);
  await page.getByRole('button', { name: '查看更多' }).click();
  await page.getByRole('button', { name: '团队管理' }).click();
  const members = page.locator('.team-doctor');
  await expect(members).toHaveCount(3);

  await page.getByRole('button', { name: '新增成员' }).click();
  await expect(page.getByText('暂无内容')).toBeVisible();
  const search = page.getByRole('searchbox');
  // A slow answer to a text that is gone by then shows nobody.
  hospital.api.answerNext('team/search', { delayMs: 400 });
  await search.fill('方');
  await search.fill('');
  // Longer than the 400 ms of the slow answer. Checked sooner, the empty list would prove nothing,
  // as the late result for 方 could still come in.
  await page.waitForTimeout(600);
  await expect(page.getByText('暂无内容')).toBeVisible();
  await search.fill('方怀瑾');
  await page.getByRole('button', { name: '选择' }).click();
  await expect(page.getByText('消息发送成功')).toBeVisible();

  await page.getByRole('button', { name: '操作记录' }).click();
  await expect(page.getByText('方怀瑾已加入您的团队')).toBeVisible();
  await goBack(page);

  const member = members.filter({ hasText: '杜衡之' });
  // The finger moves from 300 to 150 across the row, 20 below its upper edge, which uncovers the
  // delete button. The row must be visible, or it has no box to measure.
  await swipe(page, 300, 150, (await member.boundingBox())!.y + 20);
  await page.locator('.adm-swipe-action').filter({ hasText: '杜衡之' }).getByText('删除').click();
  await page.getByRole('button', { name: '确认' }).click();
  await expect(member).toHaveCount(0);
  // The team has exchanged one member for another: removing 杜衡之 leaves 方怀瑾 in the list.
  await expect(members.filter({ hasText: '方怀瑾' })).toBeVisible();
});
