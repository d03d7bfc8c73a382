/*
 * Fills in and sends the application for a consultation in a browser page, with a simulated
 * hospital behind it whose answers can be spoilt. Faults are queued through answerNext before the
 * tap that sets off the request, and openForm starts the app again, which shows what outlived the
 * last run. What was sent is read from the recorded calls of order/hz/add. The first test fills in
 * the form by hand, while the later ones begin with openComplete, which stores a finished draft
 * and then opens the form.
 */
import dayjs from 'dayjs';
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { shown, storePreferences, tapTwice } from './fixture';
import { expect, push, start, test } from './sources';

/**
 * Looks inside what shown returns for the page; the confirming buttons of dialogs and of the time
 * picker are therefore looked up on page itself.
 */
const button = (page: Page, name: string | RegExp) => shown(page).getByRole('button', { name });
const field = (page: Page, name: string) => shown(page).getByRole('textbox', { name });
const title = (page: Page) => page.getByRole('heading', { name: '发起会诊' });
const applications = (hospital: Hospital) => hospital.api.callsOf('order/hz/add');

async function openForm(page: Page, hospital: Hospital): Promise<void> {
  await start(page, hospital);
  await push(page, '/pageDoctorMeetingCommit', undefined);
  await expect(title(page)).toBeVisible();
}

async function attach(page: Page, position: number, name: string): Promise<void> {
  // The wait for the file chooser is set up before the click, since an event that fires earlier
  // than its listener would be missed. Position counts the 添加附件 buttons from 0: files of button 0
  // are sent as briefCaseFiles, those of button 1 as resultFiles.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, '添加附件').nth(position).click()]);
  await chooser.setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from(name) });
}

/** Confirms the earliest time that can be chosen when it is so late tomorrow. */
async function pickTime(page: Page, row: string, hour: number): Promise<void> {
  // Here dayjs() reads the clock of the test process, which setFixedTime leaves alone, so a second
  // call does not move on to the day after. The end is picked first with 11 and the start then
  // with 10, which puts the start before the end.
  await page.clock.setFixedTime(dayjs().add(1, 'day').hour(hour).minute(0).toDate());
  await button(page, row).click();
  await page.getByRole('button', { name: '确认' }).click();
}

test('an application with attachments is left half-way, found again after a restart and sent', async ({ page, hospital }) => {
  await openForm(page, hospital);
  await field(page, '会诊主题').fill('难治性高血压');
  await field(page, '手机号').fill('13900000000');
  await button(page, '会诊患者').click();
  await button(page, /曹志军/).click();
  await attach(page, 0, '血常规, 1#.pdf');
  // The name appears in its cleaned form: comma, space and # each turn into an underscore, so
  // "血常规, 1#.pdf" becomes "血常规__1_.pdf". Waiting for the button also keeps the next file from
  // being chosen before this one is listed.
  await expect(button(page, '删除血常规__1_.pdf')).toBeVisible();
  await attach(page, 1, '心脏彩超.pdf');
  await expect(button(page, '删除心脏彩超.pdf')).toBeVisible();
  await field(page, '辅助检查结果').fill('肌酐偏高');
  await shown(page).getByText('线下').click();
  await button(page, '临时保存').click();
  await expect(page.getByText('保存成功')).toBeVisible();
  await expect(title(page)).toHaveCount(0);

  // Neither the storage's refusal nor a form that the doctor leaves costs him anything.
  hospital.api.answerNext('common/upload/token', { status: 500 });
  await openForm(page, hospital);
  await field(page, '会诊主题').fill('写错了');
  await attach(page, 0, '丢失.pdf');
  await expect(page.getByText('上传失败，请重试')).toBeVisible();
  await button(page, '返回').click();
  // Confirming the question drops 写错了, so the draft saved earlier has to be the one that the next
  // opening finds.
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await expect(title(page)).toHaveCount(0);

  await openForm(page, hospital);
  await expect(field(page, '会诊主题')).toHaveValue('难治性高血压');
  await expect(field(page, '辅助检查结果')).toHaveValue('肌酐偏高');
  // Two delete buttons mean that both saved files came back and that 丢失.pdf, whose upload failed,
  // did not join them.
  await expect(button(page, /^删除/)).toHaveCount(2);
  await button(page, '初步诊断').click();
  await page.getByRole('searchbox').fill('原发性高血压');
  await button(page, '原发性高血压').click();
  await field(page, '会议目的').fill('明确病因');
  await pickTime(page, '结束时间', 11);
  await pickTime(page, '开始时间', 10);
  // Sent without an expert on purpose. The single call counted further down proves that this try
  // was stopped in the form.
  await button(page, '提交会诊记录').click();
  await expect(page.getByText('请选择会诊专家')).toBeVisible();
  // The second round picks 韩清漪 again. Three accounts are expected in the application, so the
  // rounds add up without doubling or removing anybody: two experts, then one known and one new,
  // make 1101, 1102 and 1103.
  for (const [first, second] of [['方怀瑾', '韩清漪'], ['韩清漪', '杜衡之']] as const) {
    await button(page, '意向会诊专家').click();
    await shown(page).getByText(first).click();
    await shown(page).getByText(second).click();
    await button(page, '确定').click();
  }
  // The second tap follows while the first may still be under way; it must not send another
  // application.
  await tapTwice(button(page, '提交会诊记录'), { delay: 60 });
  await expect(title(page)).toHaveCount(0);

  const patient = hospital.data.patients.named('曹志军');
  expect(applications(hospital)).toHaveLength(1);
  const [sent] = applications(hospital);
  // OFFLINE follows from the tap on 线下, while ORDINARY was not chosen by hand and is the form's
  // own starting value. The phone number is compared with the one the hospital holds for the
  // patient.
  expect(sent).toMatchObject({
    ...{ title: '难治性高血压', patientId: patient.patientId, patientPhone: patient.phone, briefCase: '', diagnosis: '原发性高血压' },
    ...{ hzType: 'OFFLINE', urgency: 'ORDINARY', accountIds: [1101, 1102, 1103] },
  });
  // The pattern allows no comma before the file name, so a list of several addresses would not
  // match.
  expect(sent!.briefCaseFiles).toMatch(/^http[^,]*\/血常规__1_\.pdf$/);
  expect(sent!.resultFiles).toMatch(/^http[^,]*\/心脏彩超\.pdf$/);
  // Once sent, the draft has to be gone, or the next application would start with the old one's
  // contents.
  await openForm(page, hospital);
  await expect(field(page, '会诊主题')).toHaveValue('');
});

/** An application that only has to be sent. */
async function openComplete(page: Page, hospital: Hospital): Promise<void> {
  const { patientId, patientName, phone } = hospital.data.patients.named('曹志军');
  // Both forms of a time, the text and the milliseconds, come from the same full hour of tomorrow,
  // so they can not contradict each other.
  const at = (hour: number) => dayjs().add(1, 'day').hour(hour).startOf('hour');
  const form = {
    ...{ theme: '难治性高血压', patientId, patientName, patientPhone: phone, briefCase: '血压控制不佳', diagnosis: '高血压', objective: '明确病因' },
    ...{ hzStartTime: at(10).format('YYYY-MM-DD HH:mm'), hzStartTimeInt: at(10).valueOf() },
    ...{ hzEndTime: at(11).format('YYYY-MM-DD HH:mm'), hzEndTimeInt: at(11).valueOf() },
    doctors: [{ doctorAccountId: 1101, doctorName: '方怀瑾' }],
  };
  // The draft has to be stored before openForm starts the app, because the form is to find it on
  // opening.
  await storePreferences(page, { meeting_commit_cache1001: JSON.stringify(form) });
  await openForm(page, hospital);
}

test('a refused application loses nothing, even when the app ends then', async ({ page, hospital }) => {
  await openComplete(page, hospital);
  await field(page, '会议目的').fill('明确病因，调整用药');
  // This is an answer with a message of its own, not a broken connection, so the hospital's words
  // are expected on the screen.
  hospital.api.answerNext('order/hz/add', { code: 1, msg: '专家当天已满' });
  await button(page, '提交会诊记录').click();
  await expect(page.getByText('专家当天已满')).toBeVisible();
  await expect(field(page, '会议目的')).toHaveValue('明确病因，调整用药');

  // Nobody tapped 临时保存 after the change, so the new objective survives the restart only if the
  // form stored it by itself.
  await openForm(page, hospital);
  await expect(field(page, '会议目的')).toHaveValue('明确病因，调整用药');
  await button(page, '提交会诊记录').click();
  await expect(title(page)).toHaveCount(0);
  expect(hospital.data.meetings.all.filter((meeting) => meeting.title === '难治性高血压')).toHaveLength(1);
});

/** The hospital takes the application, but neither its answer nor the list of meetings arrives. */
async function loseSubmission(page: Page, hospital: Hospital): Promise<void> {
  hospital.api.answerNext('order/hz/add', { isAnswerLost: true });
  // Answers are used up in order: the empty one lets the first look at the list pass, and the 500
  // spoils the second.
  hospital.api.answerNext('order/hz/list', {});
  hospital.api.answerNext('order/hz/list', { status: 500 });
  await button(page, '提交会诊记录').click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
}

test('an application whose answer is lost invites nobody twice, even when the app ends then', async ({ page, hospital }) => {
  await openComplete(page, hospital);
  await field(page, '会议目的').fill('明确病因，调整用药');
  await loseSubmission(page, hospital);
  await openForm(page, hospital);
  await button(page, '提交会诊记录').click();
  await expect(button(page, '查看详情')).toBeVisible();
  // The count covers both taps: the lost call is the one application, and the second tap led to
  // the existing meeting instead of a new call.
  expect(applications(hospital)).toHaveLength(1);
});

test('what the doctor changes after a lost answer is not taken for sent', async ({ page, hospital }) => {
  await openComplete(page, hospital);
  await loseSubmission(page, hospital);
  await field(page, '会议目的').fill('改为讨论手术');
  await button(page, '提交会诊记录').click();
  await expect(page.getByText('上次提交已经成功')).toBeVisible();
  // Still one call, since the changed application waits for the doctor's consent in the dialog.
  // Only his 确定 sends it, with the new objective.
  expect(applications(hospital)).toHaveLength(1);
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await expect(button(page, '查看详情')).toBeVisible();
  expect(applications(hospital).at(-1)).toMatchObject({ objective: '改为讨论手术' });
});
