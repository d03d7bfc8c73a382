/*
 * Edits the weekly schedule of doctor 1001 through the page and compares what the page lists with
 * what the hospital has stored. Each test starts the app and pushes the calendar page; failures
 * are queued with answerNext just before the step that is to meet them. The helpers tell the
 * buttons of the page from those of an open dialog, where the same words occur.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { shown } from './fixture';
import { expect, push, start, test } from './sources';

const button = (page: Page, name: string | RegExp) => shown(page).getByRole('button', { name });
const inSheet = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true });
const detail = 'reserveSchedule/detail';
/**
 * Gives the stored slots of one weekday, where 1 is 周一 and 6 is 周六, or undefined if there is no
 * schedule or no such day.
 */
const slotsOf = ({ data }: Hospital, cycleValue: number) =>
  data.schedules.get(1001)?.timeUnitList.find((day) => day.cycleValue === cycleValue)?.timeRangesList;

async function openSchedule(page: Page, hospital: Hospital): Promise<void> {
  await start(page, hospital);
  await push(page, 'page_Calendar', undefined);
}

/** The schedule isn't known: nothing may be saved over it. */
async function expectOnlyRetry(page: Page): Promise<void> {
  await expect(button(page, '请重试')).toBeVisible();
  // The pattern covers both 编辑排班 and 新增排班, so neither editing nor a first schedule is on offer.
  await expect(button(page, /排班$/)).toHaveCount(0);
}

test('a schedule is edited only while it is known, whichever load fails', async ({ page, hospital }) => {
  hospital.api.answerNext(detail, { status: 500 });
  await openSchedule(page, hospital);
  await expectOnlyRetry(page);
  await button(page, '请重试').click();

  await button(page, '编辑排班').click();
  await button(page, '周日 10:00').click();
  await button(page, '周日 09:30').click();
  hospital.api.answerNext('reserveSchedule/add', { isAnswerLost: true });
  await button(page, '确定').click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // After a lost answer the choices stay pressed, so that he can send them again without choosing
  // anew.
  await expect(button(page, '周日 10:00')).toHaveAttribute('aria-pressed', 'true');

  // Now the schedule itself can't be read, so the page gives up the editor and offers the retry
  // button again.
  hospital.api.answerNext(detail, { code: 1, msg: '系统繁忙' });
  await button(page, '确定').click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await expectOnlyRetry(page);
  await button(page, '请重试').click();
  await button(page, /^周日/).click();
  // 10:00 was tapped before 09:30; the list follows the time of day, not the order of the taps.
  await expect(shown(page).getByRole('listitem')).toHaveText(['09:30', '10:00']);
  // Saving 周日 has left 周六 as it was.
  expect(slotsOf(hospital, 6)).toEqual(['10:00', '10:30']);
});

test('changes that were not saved are asked for, and leave the schedule as it was', async ({ page, hospital }) => {
  await openSchedule(page, hospital);
  await button(page, '编辑排班').click();
  await button(page, '全清').click();
  await button(page, '返回').click();
  await inSheet(page, '确定').click();
  await button(page, /^周六/).click();
  await expect(shown(page).getByRole('listitem')).toHaveText(['10:00', '10:30']);
});

test('a doctor without a schedule makes his first one, for a span of days', async ({ page, hospital }) => {
  hospital.data.schedules.clear();
  await openSchedule(page, hospital);
  await button(page, '新增排班').click();
  await button(page, '确定').click();
  await expect(page.getByText('排班为空不可提交')).toBeVisible();

  await button(page, /^下班时间/).click();
  await inSheet(page, '08:00').click();
  // The early end is refused while the sheet stays open, so the next time is chosen in the same
  // sheet.
  await expect(page.getByText('下班时间不能早于上班时间')).toBeVisible();
  await inSheet(page, '23:30').click();
  // An end of 23:30 still allows the slot that begins then: it is stored as workEndTime 24:00,
  // half an hour later.
  await button(page, '周一 23:30').click();
  await shown(page).getByText('指定期限').click();
  await button(page, '开始时间选择器').click();
  await inSheet(page, '确定').click();
  await button(page, '确定').click();
  // A limited span needs both dates; the start alone isn't sent.
  await expect(page.getByText('请选择有效期开始日期和结束日期')).toBeVisible();
  await button(page, '结束时间选择器').click();
  await inSheet(page, '确定').click();
  await button(page, '确定').click();

  await expect(button(page, '编辑排班')).toBeVisible();
  // setHours returns milliseconds, here of today's local midnight, which is what confirming the
  // start picker unchanged must store.
  const midnight = new Date().setHours(0, 0, 0, 0);
  expect(hospital.data.schedules.get(1001)).toMatchObject({ workEndTime: '24:00', startTime: midnight, scheduleRightNow: 0 });
  expect(slotsOf(hospital, 1)).toEqual(['23:30']);
});
