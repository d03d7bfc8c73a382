/*
 * Drives the follow-up and reminder screens in a browser against a hospital object that the tests
 * share with the app. A test fixes an answer with answerNext before the click that sends the
 * request, then checks both what the screen shows and what hospital.data or the recorded calls
 * hold. Failures come as a status of 500, as a refusal with a code and message, or as an answer
 * that gets lost after the work was done. What the doctor typed has to survive them, and nothing
 * may be done twice.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, goBack, openAs, shown, tapTwice, test } from './fixture';
import { signInAgain } from './prescribing';

/**
 * Starts with openAs, so a second call within a test gives up the screen that was open and comes
 * in again from home.
 */
async function openMenu(page: Page, hospital: Hospital, name: string): Promise<void> {
  await openAs(page, hospital);
  await openFromHome(page, name);
}

/**
 * Needs the home tab on the screen with its menu still folded, because the unfolding button
 * carries another label once it was clicked.
 */
async function openFromHome(page: Page, name: string): Promise<void> {
  await page.getByRole('button', { name: '查看更多' }).click();
  await page.getByRole('button', { name }).click();
}

/**
 * A string matches any part of the button's name, and a click fails when several buttons match.
 * Names that are part of others therefore depend on what else is on the screen.
 */
const button = (page: Page, name: string | RegExp) => shown(page).getByRole('button', { name });
/**
 * Exact, unlike the helper above. With two dialogs open that both have such a button the click
 * fails, so a test has to pick the dialog itself.
 */
const inDialog = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true });
/**
 * The same message stands for a status of 500 and for a lost answer, so it doesn't tell whether
 * the hospital did the work.
 */
const failed = (page: Page) => expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
/**
 * Gives the patient's first task as the hospital holds it, so setting a field on it changes the
 * hospital's data. A patient without a task gives undefined, which fails at its first use.
 */
const taskOf = ({ data }: Hospital, name: string) => data.followUps.tasks.find(({ patientId }) => patientId === data.patients.named(name).patientId)!;

/** Chooses the third of the doctor's patients, and gives the name. */
async function choosePatient(page: Page): Promise<string> {
  await button(page, '随诊患者').click();
  const choice = shown(page).getByRole('checkbox').nth(2);
  // Read while the list is still open; the same name then has to appear on the form, which shows
  // that the choice was taken over.
  const name = await choice.locator('strong').innerText();
  await choice.click();
  await button(page, '确定').click();
  await expect(shown(page).getByText(name)).toBeVisible();
  return name;
}

test('a due follow-up is made in a chat that starts with the description, and ends with the form', async ({ page, hospital }) => {
  hospital.data.rooms.answerAfterMs = 200;
  await openMenu(page, hospital, '患者随访');
  await button(page, /周雨桐.*今天/).click();
  await button(page, '发起线上随访').click();
  await inDialog(page, '发送').click();
  await expect(page.getByText('请填写提醒内容')).toBeVisible();
  await page.getByRole('dialog').getByRole('textbox').fill('最近血压怎么样？');
  // The first try with words fails. The dialog has to keep them, as the next click sends again
  // without filling the box.
  hospital.api.answerNext('visitTask/submit', { status: 500 });
  await inDialog(page, '发送').click();
  await failed(page);
  await inDialog(page, '发送').click();

  // Exactly one: the failed try and the repeated one together leave a single description in the
  // chat.
  await expect(shown(page).getByText('最近血压怎么样？')).toHaveCount(1);
  await shown(page).getByRole('button', { name: '更多' }).click();
  await button(page, '发送表单').click();
  await expect(shown(page).getByText('我已完成随访表单填写')).toBeVisible();
  // Once the form has come back the visit is over, and the chat has no box to write in.
  await expect(shown(page).getByRole('textbox')).toHaveCount(0);
  await goBack(page);
  await expect(button(page, '发起线上随访')).toHaveCount(0);
  await goBack(page);
  await page.getByRole('tab', { name: '已随访' }).click();
  await expect(button(page, /周雨桐.*最近血压怎么样？/)).toBeVisible();
});

test('a patient is told the corrected words, whatever an earlier try has left behind', async ({ page, hospital }) => {
  await openMenu(page, hospital, '患者随访');
  await button(page, /周雨桐.*今天/).click();
  await button(page, '发起线上随访').click();
  const words = page.getByRole('dialog').getByRole('textbox');
  await words.fill('每日5片');
  hospital.api.answerNext('visitTask/submit', { isAnswerLost: true });
  // The detail of this task fails as well, so the app can't find out by asking whether the visit
  // has begun.
  hospital.api.answerNext(`visitTask/detail/${taskOf(hospital, '周雨桐').id}`, { status: 500 });
  await inDialog(page, '发送').click();
  await failed(page);
  // The visit has begun, but its chat doesn't open without what the doctor wrote.
  await openMenu(page, hospital, '患者随访');
  // The task is found among those under way, although the app got no answer to its submit.
  await page.getByRole('tab', { name: '随访中' }).click();
  await button(page, /周雨桐/).click();
  await button(page, '发起线上随访').click();
  await expect(words).toHaveValue('每日5片');
  await words.fill('每日1片');
  // The hospital refuses to start the visit a second time and keeps the first description. The app
  // must say so and still send the new words to the patient.
  hospital.api.answerNext('visitTask/submit', { code: 1, msg: '随访已开始' });
  await inDialog(page, '发送').click();
  await expect(page.getByText('随访描述仍是“每日5片”，发给患者的是现在填写的内容')).toBeVisible();
  const { roomId } = taskOf(hospital, '周雨桐');
  // A function, so that each round of the poll reads the messages anew.
  const said = () => hospital.data.rooms.messagesOf(roomId!).map(({ text }) => text);
  await expect.poll(said).toContain('每日1片');
  // Checked once, and after the new words have arrived: on a chat that is still empty it would
  // pass without proving anything.
  expect(said()).not.toContain('每日5片');
});

test('a follow-up that was finished on another phone is not begun again', async ({ page, hospital }) => {
  const task = taskOf(hospital, '周雨桐');
  await openMenu(page, hospital, '患者随访');
  await button(page, /周雨桐.*今天/).click();
  await button(page, '发起线上随访').click();
  await page.getByRole('dialog').getByRole('textbox').fill('每日5片');
  // Changes the hospital's data behind the app's back, while the dialog still shows the task as
  // not begun.
  hospital.data.followUps.start(task, 2, '每日1片');
  hospital.data.followUps.finish(task);
  await inDialog(page, '发送').click();
  await expect(page.getByRole('alert')).toBeVisible();
  // The refusal must not cost the doctor his text.
  await expect(page.getByRole('dialog').getByRole('textbox')).toHaveValue('每日5片');
});

test('a follow-up by phone is recorded before the call, and done once its form is handed in', async ({ page, hospital }) => {
  const task = taskOf(hospital, '孙志强');
  await openMenu(page, hospital, '患者随访');
  await button(page, /孙志强.*超时未随访/).click();
  hospital.api.answerNext('visitTask/submit', { code: 1, msg: '系统繁忙' });
  await button(page, '电话随访').click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  // Looked at after the refusal is on the screen: without a recorded visit the dialog with the
  // phone number must not open.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, '电话随访').click();
  await expect(page.getByRole('dialog')).toContainText(hospital.data.patients.named('孙志强').phone);
  // Read while the dialog is still open, so the visit is on record before a call can be made.
  expect(task).toMatchObject({ status: 2, visitType: 1 });
  await inDialog(page, '取消').click();

  // A frame locator is resolved at each use, so this one serves both openings of the form.
  const form = page.frameLocator('iframe');
  await button(page, '完成随访').click();
  await expect(form.getByText('症状变化')).toBeVisible();
  // Leaving the form without handing it in keeps the visit unfinished, and its button stays.
  await goBack(page);
  await expect(button(page, '完成随访')).toBeVisible();
  await button(page, '完成随访').click();
  await expect(form.getByText('症状变化')).toBeVisible();
  // Exact, because a short label such as 是 could also match inside a longer one.
  for (const answer of ['好转', '是', '良好']) await form.getByLabel(answer, { exact: true }).check();
  await form.getByRole('button', { name: '提交' }).click();
  await expect(shown(page).getByRole('tablist')).toBeVisible();
  await page.getByRole('tab', { name: '已随访' }).click();
  await button(page, /孙志强/).click();
  // A visit by phone has no chat to show.
  await expect(shown(page).getByText('随访对话记录')).toHaveCount(0);
});

test('a patient is reminded of a visit that is near, without starting it', async ({ page, hospital }) => {
  await openMenu(page, hospital, '患者随访');
  await button(page, /郑海燕.*明天/).click();
  await button(page, '电话提醒').click();
  await inDialog(page, '取消').click();
  await button(page, '提醒TA随访').click();
  await page.getByRole('dialog').getByRole('textbox').fill('明天上午随访');
  // A reminder of last week had the same words: it says nothing about this one.
  taskOf(hospital, '郑海燕').msmDesc = '明天上午随访';
  hospital.api.answerNext('visitTask/reminder', { code: 1, msg: '短信余额不足' });
  await inDialog(page, '发送').click();
  await expect(page.getByText('短信余额不足')).toBeVisible();
  // After a lost answer the reminder may have gone out, so the next click has to ask before it
  // sends again.
  hospital.api.answerNext('visitTask/reminder', { isAnswerLost: true });
  await inDialog(page, '发送').click();
  await failed(page);
  await inDialog(page, '发送').click();
  await expect(page.getByText('可能已经成功')).toBeVisible();
  // Two dialogs are open here, the question above the reminder; the last one is the question.
  await page.getByRole('dialog').last().getByRole('button', { name: '取消' }).click();
  // The refused call and the lost one. The third click only brought up the question.
  expect(hospital.api.callsOf('visitTask/reminder')).toHaveLength(2);
  await inDialog(page, '取消').click();
  expect(taskOf(hospital, '郑海燕').status).toBe(1);
  expect(hospital.api.callsOf('visitTask/submit')).toEqual([]);
});

test('a plan with days of its own becomes tasks; what the doctor entered outlives failures and his sign-in', async ({ page, hospital }) => {
  await openMenu(page, hospital, '患者随访');
  await button(page, '新增随访').click();
  await button(page, '新增服务类型').click();
  await page.getByRole('dialog').getByRole('textbox').fill('产后血压');
  hospital.api.answerNext('visitTask/addVisitType', { isAnswerLost: true });
  await inDialog(page, '确认').click();
  // The click needs exactly one match, so a service type that the lost answer had led to be made
  // twice would fail here.
  await button(page, '产后血压随访服务').click();

  const name = await choosePatient(page);
  await shown(page).getByText('多次随访（自定义）').click();
  // Adds one visit and gives it a date. An entry without a date must not be left over, or 请选择日期
  // would match twice.
  const chooseDayOfNextMonth = async (day: number) => {
    await button(page, '点击添加').click();
    await button(page, '请选择日期').click();
    // Moves the calendar on by its own width, which is one month, without an animation to wait
    // for.
    await page.locator('.calendar-months').evaluate((months) => months.scrollBy({ left: months.clientWidth, behavior: 'instant' }));
    const today = new Date();
    // Date carries a month past December into the next year: from December 2030 the month index 12
    // gives January 2031. The days used here exist in every month.
    const date = new Date(today.getFullYear(), today.getMonth() + 1, day);
    const month = `${date.getFullYear()}年${date.getMonth() + 1}月`;
    await expect(page.getByRole('heading', { name: month, exact: true })).toBeVisible();
    // After a short month the page before has its first days too.
    const cell = page.getByRole('button', { name: `${month}${day}日` }).and(page.locator('[data-outside=false]'));
    // A click would scroll to what still moves, and snap to the month after it.
    await cell.dispatchEvent('click');
    // A dispatched event skips Playwright's own checks, so this confirms that the day was taken
    // before the dialog is closed.
    await expect(cell).toHaveAttribute('aria-pressed', 'true');
    await inDialog(page, '确定').click();
  };
  await button(page, '点击添加').click();
  await button(page, '请选择日期').click();
  // Confirming without picking a day is refused, as the date must lie after today.
  await inDialog(page, '确定').click();
  await expect(page.getByText('只能选择今天之后的日期')).toBeVisible();
  await button(page, '删除第1次随访').click();
  await chooseDayOfNextMonth(10);
  await chooseDayOfNextMonth(15);
  // After the first tap the 15th moves up and becomes the first visit, right under the second tap.
  // Only the 10th may go; with the 20th added below, two visits remain.
  await tapTwice(button(page, '删除第1次随访'), { delay: 30 });
  await chooseDayOfNextMonth(20);
  await page.evaluate(() => void (window.doubleTapMs = 0));

  await button(page, '确定').click();
  await expect(page.getByText('请选择随访表单')).toBeVisible();
  // Matches a part of the name, so this works only because no entry is left with 请选择日期.
  await button(page, '请选择').click();
  await page.getByRole('option', { name: '高血压患者随访记录表' }).click();
  await expect(page.frameLocator('iframe').getByText('家庭血压')).toBeVisible();
  hospital.api.answerNext('visitTask/create', { status: 500 });
  await button(page, '确定').click();
  await failed(page);
  // This code ends the sign-in in the middle of the submit, and the plan has to be kept until the
  // doctor is back.
  hospital.api.answerNext('visitTask/create', { code: 1008 });
  await button(page, '确定').click();
  await signInAgain(page, hospital);

  // Who comes from a patient plans for this patient, whatever was begun for others.
  const other = hospital.data.patients.named('周雨桐');
  await page.getByRole('button', { name: '我的患者' }).click();
  await page.getByRole('searchbox').fill(other.patientName);
  await page.getByRole('button', { name: '搜索', exact: true }).click();
  await shown(page).locator('.patient-row').getByRole('button').first().click();
  await button(page, '查看随访任务').click();
  await button(page, '新增随访').click();
  await button(page, '产后血压随访服务').click();
  // A list of one pattern also demands exactly one patient, so nobody from the kept plan may be
  // among them.
  await expect(shown(page).locator('.chosen-patient')).toHaveText([new RegExp(other.patientName)]);
  await expect(shown(page).getByText('已恢复上次未提交的内容')).toHaveCount(0);
  // One step for each page opened on the way here. The number has to change with that path.
  for (let step = 0; step < 5; step++) await goBack(page);

  await page.getByRole('button', { name: '工作室', exact: true }).click();
  await openFromHome(page, '患者随访');
  await button(page, '新增随访').click();
  await button(page, '产后血压随访服务').click();
  await expect(shown(page).getByText('已恢复上次未提交的内容')).toBeVisible();
  // Nothing is filled in again: patient, dates and form all have to come from the restored plan.
  await button(page, '确定').click();
  await expect(button(page, '新增服务类型')).toBeVisible();
  await goBack(page);
  // One task for the 15th and one for the 20th; more would mean that a failed try had left tasks
  // behind.
  await expect(button(page, new RegExp(`${name}.*产后血压随访服务`))).toHaveCount(2);
});

for (const { menu, add, type } of [
  { menu: '住院提醒', add: '添加新的入院提醒', type: 1 },
  { menu: '复诊提醒', add: '添加新的复诊提醒', type: 5 },
]) {
  test(`a new ${menu} is switched off and on; the switch tells only what the hospital knows`, async ({ page, hospital }) => {
    // Empties the hospital's own array in place, so the single reminder expected later must be the
    // one made here.
    hospital.data.reminders.length = 0;
    await openMenu(page, hospital, menu);
    await button(page, add).click();
    await choosePatient(page);
    await shown(page).getByLabel('短信').uncheck();
    await button(page, '添加时间').click();
    await inDialog(page, '确认').click();
    await button(page, '确定').click();
    await expect(page.getByText('请填写备注')).toBeVisible();
    await shown(page).getByLabel('备注').fill('带上身份证');
    // What was written for one patient goes to another only when the doctor says so.
    await button(page, '随诊患者').click();
    // Position 2 was ticked by choosePatient, so this click clears it, and position 3 becomes the
    // new patient.
    for (const position of [2, 3]) await shown(page).getByRole('checkbox').nth(position).click();
    await button(page, '确定').click();
    await inDialog(page, '保留').click();
    await button(page, '确定').click();

    await expect(button(page, /^微信 提醒 1次/)).toBeVisible();
    // Without 短信 only wx is left, and the remark has come along to the other patient because of
    // 保留.
    expect(hospital.data.reminders).toMatchObject([{ type, way: 'wx', remark: '带上身份证' }]);
    const onOff = shown(page).getByRole('switch');
    await expect(onOff).toBeChecked();
    hospital.api.answerNext('message/in-hos/switch', { code: 1, msg: '系统繁忙' });
    await onOff.click();
    await expect(page.getByText('系统繁忙')).toBeVisible();
    await expect(onOff).toBeChecked();
    // This time the hospital does switch, and only its answer is missing. The switch has to end up
    // off, unlike after the refusal above.
    hospital.api.answerNext('message/in-hos/switch', { isAnswerLost: true });
    await onOff.click();
    await expect(onOff).not.toBeChecked();
    await onOff.click();
    await expect(onOff).toBeChecked();

    await button(page, /^微信 提醒/).click();
    await expect(shown(page).getByText('带上身份证')).toBeVisible();
    // A reminder that was made can be read but not changed or removed.
    await expect(button(page, /随诊患者|添加时间|确定|删除/)).toHaveCount(0);
  });
}
