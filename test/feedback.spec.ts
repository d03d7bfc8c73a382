/*
 * Takes a ticket from the written problem through the staff's answer to the doctor's rating, and
 * looks into the handbook as well. The tests play both sides: the doctor through the page, the
 * staff through `hospital.data.feedback`. `openHelp` starts the app with the staff's own actions
 * put off for good, so that a ticket doesn't change in the middle of a test.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { goBack, tapTwice } from './fixture';
import { expect, push, start, test } from './sources';

const problem = '视频问诊时画面经常卡住，重新进入诊室也没有用。';
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const toast = (page: Page, text: string) => expect(page.getByRole('alert').getByText(text)).toBeVisible();
const field = (page: Page) => page.getByPlaceholder('请在此输入你要反馈的问题');
const cards = (page: Page) => page.locator('.ticket-card');

async function openHelp(page: Page, hospital: Hospital): Promise<void> {
  hospital.data.feedback.staffActsAfterMs = Infinity;
  await start(page, hospital);
  await push(page, '/pageHelpCenter', undefined);
}

test('feedback is written, answered and rated', async ({ page, hospital }) => {
  const { feedback } = hospital.data;
  const known = feedback.tickets.length;
  await openHelp(page, hospital);
  await button(page, '问题反馈').first().click();
  // Exactly 20 characters are still too few; the whole text has 23.
  await field(page).fill(problem.slice(0, 20));
  await button(page, '确定').click();
  await toast(page, '问题描述需填写20字以上');
  await field(page).fill(problem);

  // Half written, it waits for the doctor.
  await goBack(page);
  await button(page, '问题反馈').first().click();
  await expect(field(page)).toHaveValue(problem);
  // The staff have it, but the doctor doesn't hear so: the tickets are read before it is sent, and after it.
  hospital.api.answerNext('workOrder/submit', { isAnswerLost: true, delayMs: 300 });
  const leaves = page.waitForRequest(/workOrder\/submit/);
  await button(page, '确定').click();
  await leaves;
  // This is set only after the submission has left, so it hits the reading that follows and not
  // the one before. The delay of 300 ms leaves time for it.
  hospital.api.answerNext('workOrder/list', { status: 500 });
  await toast(page, '网络连接不可用，请稍后重试');
  await page.reload();
  await push(page, '/pageHelpCenter', undefined);
  await button(page, '问题反馈').first().click();
  await tapTwice(button(page, '确定'), { delay: 60 });
  await toast(page, '提交成功');
  // The draft outlived the reload and was confirmed twice more, yet the app recognised the stored
  // ticket: there is one new ticket and one submission.
  expect(feedback.tickets).toHaveLength(known + 1);
  expect(hospital.api.callsOf('workOrder/submit')).toEqual([{ contact: '13800000001', content: problem, imgs: [] }]);

  const ticket = feedback.tickets[0]!;
  feedback.reply(ticket, '已为您调整线路，请再试一次。');
  await button(page, '问题反馈').first().click();
  await expect(field(page)).toHaveValue('');
  await button(page, '查看历史反馈').click();
  await cards(page).first().click();
  await expect(page.getByText('已为您调整线路，请再试一次。')).toBeVisible();
  await button(page, '是').click();
  await page.getByRole('radio', { name: '7分' }).click();
  await page.getByPlaceholder('您的反馈能让我们改进不足，做的更好。').fill('很快就解决了');
  // The rating is stored though its answer is lost, and the card must show it all the same.
  hospital.api.answerNext('workOrder/evaluate', { isAnswerLost: true });
  await button(page, '提交').click();
  await expect(cards(page).first()).toContainText('已评价');
  expect(ticket).toMatchObject({ status: 'EVALUATED', evaluateScore: 7, evaluateContent: '很快就解决了' });

  await cards(page).first().click();
  await expect(page.getByRole('img', { name: '7分' })).toBeVisible();
});

test('a problem that is not solved is followed up on the same ticket', async ({ page, hospital }) => {
  await openHelp(page, hospital);
  await push(page, '/pageFeedBackList', undefined);
  const card = cards(page).filter({ hasText: '已处理' });
  await card.click();
  await button(page, '否').click();
  await button(page, '确认').click();
  // The missing link tells this form, which continues a ticket, from the one for a new problem.
  await expect(page.getByText('查看历史反馈')).toHaveCount(0);
  await field(page).fill(problem);
  await button(page, '确定').click();
  // One ticket was waiting already, and the reopened one joins it.
  await expect(cards(page).filter({ hasText: '待处理' })).toHaveCount(2);
  const ticket = hospital.data.feedback.tickets.find(({ trace }) => trace.length === 2)!;
  // The newest entry of the trace comes first; the empty object stands for the older one, whatever
  // it holds.
  expect(ticket).toMatchObject({ status: 'WAIT_PROCESS', resolved: 0, trace: [{ content: problem }, {}] });
});

test('the handbook leads from six topics to all, and to their answers', async ({ page, hospital }) => {
  await openHelp(page, hospital);
  await expect(page.locator('.help-topic')).toHaveCount(6);
  // Other pages can lie beneath this one, so the button is looked for within the help page.
  await page.locator('.help-page').getByRole('button', { name: '查看更多' }).click();
  await button(page, '收入与银行卡').click();
  await expect(page.getByText('失败的款项会退回余额')).toBeVisible();
});
