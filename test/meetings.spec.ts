/*
 * Follows consultations from the list or the detail page to acceptance, the meeting room, the
 * opinion and cancellation, and checks that the page agrees with the hospital's record. Tests
 * change that record directly to play the other side, such as a meeting that ends or is called
 * off, and queue faults to see what happens to a doctor's text. An answer that is lost differs
 * from a 500 here: the hospital has acted on the request, though the page did not hear of it. Two
 * tests replace the phone's own functions through playPhone.
 */
import type { Page } from '@playwright/test';
import type { Meeting } from '../hospital/data/meetings';
import type { Hospital } from '../hospital/Hospital';
import { tapTwice } from './fixture';
import { playPhone } from './phone';
import { signInAgain } from './prescribing';
import { expect, push, start, test } from './sources';

// With Infinity the colleagues do not act on their own, so a test decides itself when others do
// something. The void keeps the hook from returning the assigned value.
test.beforeEach(({ hospital }) => void (hospital.data.meetings.colleaguesActAfterMs = Infinity));

/**
 * Finds the first meeting of the patient, who must have one. Tests write to the returned object,
 * for instance isOver or cancelReason, to change what the hospital answers.
 */
const meetingAbout = (hospital: Hospital, patient: string): Meeting =>
  hospital.data.meetings.all.find(({ patientName }) => patientName === patient)!;
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Panels marked inert are left out, so a card on a tab that is not in use does not count.
 */
const card = (page: Page, title: string) => page.locator('[role=tabpanel]:not([inert]) article').filter({ hasText: title });

async function openMeeting(page: Page, hospital: Hospital, patient: string): Promise<Meeting> {
  const meeting = meetingAbout(hospital, patient);
  await start(page, hospital);
  await push(page, '/pageDoctorMeetingDetail', meeting.id);
  // The title shows that the meeting has loaded; a change made to the record after this point is
  // news to the page.
  await expect(page.getByText(meeting.title)).toBeVisible();
  return meeting;
}

test('an invited doctor accepts, joins, and gives his opinion once the meeting is over', async ({ page, hospital }) => {
  const meeting = meetingAbout(hospital, '彭丽');
  await start(page, hospital);
  await push(page, '/pageConsultationList', undefined);
  await card(page, meeting.title).getByRole('button', { name: '查看详情' }).click();
  await tapTwice(button(page, '接受会诊'));
  await button(page, '进入会议').click();
  await expect(page.getByRole('heading', { name: `会诊室 HZ${meeting.id}` })).toBeVisible();
  // An exact list of one call, although the button was tapped twice.
  expect(hospital.api.callsOf('order/hz/invited/accept')).toEqual([{ id: meeting.id }]);
  expect(hospital.api.callsOf('order/hz/invited/enter')).toHaveLength(1);

  meeting.isOver = true;
  // The room is expected to ask repeatedly whether an opinion is due. Waiting for more than one
  // call gives it the chance to notice the end before the doctor leaves.
  await expect.poll(() => hospital.api.callsOf('needSupplement').length).toBeGreaterThan(1);
  await button(page, '离开').click();
  const opinion = page.getByRole('textbox', { name: '填写会诊意见书' });
  await expect(opinion).toBeInViewport();
  await opinion.fill('复查肌酸激酶，先停用他汀两周。');
  hospital.api.answerNext('order/hz/invited/proposal', { status: 500 });
  await button(page, '提交').click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // More than one 返回 can be in the document; the last one is used. Declining to leave must keep
  // the text, because the next 提交 sends it without filling it in again.
  await button(page, '返回').last().click();
  await page.getByRole('dialog').getByRole('button', { name: '取消' }).click();
  await button(page, '提交').click();
  await expect(page.getByRole('heading', { name: '已完成' })).toBeVisible();
  expect(meeting.guests[0]!.proposal).toBe('复查肌酸激酶，先停用他汀两周。');

  await button(page, '返回').last().click();
  // A finished meeting leaves the first tab and turns up among the records.
  await expect(card(page, meeting.title)).toHaveCount(0);
  await page.getByRole('tab', { name: '会诊记录' }).click();
  await expect(card(page, meeting.title)).toContainText('已完成');
});

test('files of examinations are shown without a text as well', async ({ page, hospital }) => {
  // Emptied before the page opens, so that it loads a meeting with files but no text.
  meetingAbout(hospital, '吴桂芳').result = '';
  await openMeeting(page, hospital, '吴桂芳');
  await expect(page.getByText('心脏彩超报告')).toBeVisible();
});

test('a reason stays until the server has it, and the page then shows how things stand', async ({ page, hospital }) => {
  const meeting = await openMeeting(page, hospital, '吴桂芳');
  await button(page, '取消会诊').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: '确认' }).click();
  // An empty reason is stopped in the dialog with a hint.
  await expect(page.getByRole('alert')).toHaveText('请输入理由');
  await dialog.getByRole('textbox').fill('患者已好转');
  hospital.api.answerNext('order/hz/sponsor/cancel', { code: 1, msg: '系统繁忙' });
  await dialog.getByRole('button', { name: '确认' }).click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await dialog.getByRole('button', { name: '取消' }).click();
  await button(page, '取消会诊').click();
  // The refused reason is still there although the dialog was closed in between, so the doctor
  // need not type it again.
  await expect(dialog.getByRole('textbox')).toHaveValue('患者已好转');
  await dialog.getByRole('button', { name: '确认' }).click();
  await expect(dialog).toHaveCount(0);
  await expect(page.getByText('患者已好转')).toBeVisible();
  await expect(button(page, '取消会诊')).toHaveCount(0);
  expect(meeting.cancelReason).toBe('患者已好转');
});

test('a reason whose answer is lost is not asked for again once the meeting is off', async ({ page, hospital }) => {
  await openMeeting(page, hospital, '吴桂芳');
  await button(page, '取消会诊').click();
  await page.getByRole('dialog').getByRole('textbox').fill('患者已好转');
  hospital.api.answerNext('order/hz/sponsor/cancel', { isAnswerLost: true });
  await page.getByRole('dialog').getByRole('button', { name: '确认' }).click();
  // The dialog closes without a second confirmation: the hospital has cancelled the meeting, and
  // the page has to find that out despite the missing answer.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('患者已好转')).toBeVisible();
});

// The same course runs for both roles. The opinion of the doctor who called the meeting lies on
// the meeting itself, that of an invited one on the first guest, and held reads the right place.
for (const { patient, path, held } of [
  { patient: '欧阳婉清', path: 'order/hz/sponsor/proposal', held: (meeting: Meeting) => meeting.proposal },
  { patient: '罗成', path: 'order/hz/invited/proposal', held: (meeting: Meeting) => meeting.guests[0]!.proposal },
]) {
  test(`of two opinions by ${path} the doctor learns which one stands, and keeps the other`, async ({ page, hospital }) => {
    const meeting = await openMeeting(page, hospital, patient);
    const opinion = page.locator('.meeting-opinion');
    await opinion.getByRole('textbox').fill('每日5片');
    // Lost on its way while the others write theirs, which says nothing about it.
    hospital.api.answerNext(path, { status: 500 });
    // Picks somebody else's opinion: the meeting's own for an invited doctor, the second guest's
    // otherwise. It appears while the doctor's first try fails and must not be taken for his.
    const others = path.includes('invited') ? meeting : meeting.guests[1]!;
    others.proposal = '同意';
    await button(page, '提交').click();
    await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
    await expect(opinion.getByRole('textbox')).toHaveValue('每日5片');

    hospital.api.answerNext(path, { isAnswerLost: true });
    // The meeting is looked at whether the first try arrived, before the second leaves, after it, and for the page.
    for (const fault of [{}, {}, { status: 500 }, { status: 500 }]) hospital.api.answerNext('order/hz/get', fault);
    await button(page, '提交').click();
    // Asked of the hospital's record, since the page itself has no way of showing yet that the
    // opinion arrived.
    await expect.poll(() => held(meeting)).toBe('每日5片');
    await opinion.getByRole('textbox').fill('每日1片');
    await button(page, '提交').click();
    await expect(page.getByText('上次提交的内容已经生效，不能再修改')).toBeVisible();
    await expect(opinion).toContainText('已提交的意见是“每日5片”');
    // The later text stays readable beside the one that stands, but without a button to send it.
    await expect(opinion.getByRole('textbox')).toHaveValue('每日1片');
    await expect(button(page, '提交')).toHaveCount(0);
    expect(held(meeting)).toBe('每日5片');
  });
}

test('a meeting that was called off meanwhile is not entered', async ({ page, hospital }) => {
  const meeting = await openMeeting(page, hospital, '孙志强');
  // Set after the page has loaded, so the button for entering is still there; the tap has to check
  // the meeting again before any room opens.
  meeting.cancelReason = '患者已出院';
  await button(page, '进入会议').click();
  await expect(page.getByText('会诊已取消', { exact: true })).toBeVisible();
  await expect(page.getByText('会诊室')).toHaveCount(0);
});

// The two phones differ in channel, names and form: Android gets a JSON string, in which even the
// order of the keys counts for the comparison, and iOS an object. The room is HZ followed by the
// meeting's number, here 7003.
for (const { platform, channel, argument } of [
  {
    platform: 'android',
    channel: 'bridge',
    argument: '{"room_id":"HZ7003","app_id":"pd_qbenuywx_kssdlz_491308","user_name":"林若溪","user_id":"nvr_1001"}',
  },
  { platform: 'ios', channel: 'meeting', argument: { env: 'Online', conferenceNo: 'HZ7003', userId: 'nvr_1001', nickName: '林若溪' } },
] as const) {
  test(`${platform}: the phone's meeting layer gets the room and the doctor, and its failure is told`, async ({ page, hospital }) => {
    const phone = await playPhone(page, platform);
    // Other methods get an empty result, so the failure is confined to entering the meeting.
    phone.answer('NativeChannels.invoke', ({ method }: { method: string }) => {
      if (method === 'startEnterMeeting') throw new Error('no meeting layer');
      return { result: null };
    });
    await openMeeting(page, hospital, '孙志强');
    await button(page, '进入会议').click();
    await expect(page.getByText('无法进入会诊，请稍后重试')).toBeVisible();
    const joins = phone.calls.filter(({ options }) => options.method === 'startEnterMeeting');
    expect(joins.map(({ options }) => options)).toEqual([{ channel, method: 'startEnterMeeting', argument }]);
    await button(page, '返回').last().click();
    // The half second lets a request that is under way be counted before the number is noted. If
    // the page went on asking after it was left, the number would grow during the next 3.5
    // seconds.
    await page.waitForTimeout(500);
    const asked = hospital.api.callsOf('order/hz/get').length;
    await page.waitForTimeout(3500);
    expect(hospital.api.callsOf('order/hz/get')).toHaveLength(asked);
  });
}

test('an opinion outlives an expired sign-in', async ({ page, hospital }) => {
  const meeting = await openMeeting(page, hospital, '欧阳婉清');
  await page.getByRole('textbox').fill('建议住院观察');
  hospital.api.answerNext('order/hz/sponsor/proposal', { code: 1008 });
  await button(page, '提交').click();
  await signInAgain(page, hospital);
  await push(page, '/pageDoctorMeetingDetail', meeting.id);
  // Sent without typing anything: the opinion has to be back in the box after the new sign-in.
  await button(page, '提交').click();
  await expect.poll(() => meeting.proposal).toBe('建议住院观察');
});

test('the advice is only called saved when the gallery has it', async ({ page, hospital }) => {
  const phone = await playPhone(page, 'ios');
  // The gallery refuses first, which must be reported as a failure. The later answer replaces this
  // one, and the same button then succeeds.
  phone.answer('Media.savePhoto', () => Promise.reject(new Error('User denied')));
  await openMeeting(page, hospital, '王建国');
  await button(page, '查看诊疗意见书').click();
  await expect(page.locator('.document-picture')).toBeVisible();
  const download = button(page, '下载诊疗意见书');
  await download.click();
  await expect(page.getByText('下载失败，请重试')).toBeVisible();
  phone.answer('Media.savePhoto', () => ({}));
  await download.click();
  await expect(page.getByText('下载成功')).toBeVisible();
});

test('the week marks the days that have meetings and shows those of the chosen one', async ({ page, hospital }) => {
  const { all } = hospital.data.meetings;
  // Cuts the list in place down to its first meeting, so exactly one day can carry a mark.
  all.splice(1);
  const saturday = new Date();
  // getDay counts from 0 for Sunday to 6 for Saturday, so this moves to the end of the current
  // week: on a Wednesday 6 - 3 adds three days, on a Saturday none.
  saturday.setDate(saturday.getDate() + 6 - saturday.getDay());
  saturday.setHours(23, 30);
  // 1,200,000 ms are 20 minutes, so the meeting runs from 23:30 to 23:50 and ends on the same day.
  Object.assign(all[0]!, { startTime: saturday.getTime(), endTime: saturday.getTime() + 1_200_000 });
  // Six days back is the Sunday of that week. The page opens on a day without meetings, while the
  // Saturday is in the same week and carries the mark.
  await page.clock.setFixedTime(saturday.getTime() - 6 * 86_400_000);
  await start(page, hospital);
  await push(page, '/pageConsultationSchedule', undefined);
  await expect(page.getByText('暂无内容')).toBeVisible();
  await expect(page.locator('.meeting-schedule-mark:visible')).toHaveCount(1);
  await page.getByRole('button', { name: /^六/ }).click();
  await expect(page.getByRole('article')).toHaveText(`23:30 - 23:50${all[0]!.title}`);
});
