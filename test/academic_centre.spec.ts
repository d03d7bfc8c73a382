/*
 * Drives the academic centre and the career guide in a browser, against a `hospital` whose data
 * the tests read and whose coming answers they can choose. The expected like count is taken from
 * that data rather than written down here. A failure is queued just before the step that sends the
 * request, since `answerNext` concerns the next call of that path.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, goBack, openAs, pullDown, test } from './fixture';

async function openCentre(page: Page, hospital: Hospital): Promise<void> {
  await openAs(page, hospital);
  await page.getByRole('button', { name: '学术中心' }).click();
}

const article = (page: Page, title: string) => page.getByRole('button', { name: title });

test('an article that the doctor likes counts one more when he comes back, and the sub-topics start anew', async ({ page, hospital }) => {
  await openCentre(page, hospital);
  const subTopic = (name: string) => page.getByRole('tab', { name });
  await subTopic('血脂异常').click();
  const statins = article(page, '他汀相关肌肉症状的识别与处理');
  const { topics } = hospital.data.academicCentre;
  const [item] = topics.flatMap(({ subTopics }) => subTopics).find(({ name }) => name === '血脂异常')!.items;
  // The number is taken before the tap, so a like added to the set later doesn't change what is
  // expected: with 12 likes, say, the page must show 12 first and 13 after.
  const likes = item!.likes.size;
  await expect(statins).toContainText(String(likes));
  await statins.click();
  await page.frameLocator('iframe').getByRole('button', { name: '点赞' }).click();
  await expect(page.frameLocator('iframe').getByRole('button', { name: `已赞 ${likes + 1}` })).toBeVisible();
  await goBack(page);
  // 糖尿病 is selected again after the return, so 血脂异常 has to be tapped once more before its article
  // can be checked.
  await expect(subTopic('糖尿病')).toHaveAttribute('aria-selected', 'true');
  await subTopic('血脂异常').click();
  await expect(statins).toContainText(String(likes + 1));
  await subTopic('慢阻肺').click();
  await expect(page.getByText('暂无内容')).toBeVisible();
});

test('a centre that does not load can be tried again, and a failed reload keeps it', async ({ page, hospital }) => {
  hospital.api.answerNext('cms/queryCmsHomeInfo', { status: 500 });
  await openCentre(page, hospital);
  const complaint = page.getByText('网络连接不可用，请稍后重试');
  await page.getByRole('button', { name: '请重试' }).click();
  await expect(page.getByRole('heading', { name: '指南速读' })).toBeVisible();
  await expect(complaint).toBeHidden();
  hospital.api.answerNext('cms/queryCmsHomeInfo', { status: 500 });
  await pullDown(page);
  await expect(complaint).toBeVisible();
  // Both are checked together: a failed reload must show the complaint without taking away what
  // was loaded before.
  await expect(page.getByRole('heading', { name: '指南速读' })).toBeVisible();
});

test('the career guide names six topics and the way to the rest', async ({ page, hospital }) => {
  await openAs(page, hospital);
  await page.getByRole('button', { name: '执业指南' }).click();
  await expect(page.locator('.help-topic')).toHaveCount(6);
  await expect(page.getByRole('button', { name: '查看更多' })).toBeVisible();
  await page.getByRole('button', { name: '联系客服' }).click();
  await expect(page.getByRole('button', { name: '拨打电话' })).toBeVisible();
});
