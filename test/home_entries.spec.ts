/*
 * Goes through the home tab's entries one after another in a single test, so they share one page
 * and one hospital: each is tapped by its label, and the heading of what opens is held against the
 * expected title.
 */
import { expect, goBack, openAs, pages, shown, test } from './fixture';

/** What the home tab offers, with the title of the page behind it. */
const entries: [entry: string, title: string][] = [
  ['在线问诊', '在线问诊'],
  ['视频问诊', '预约问诊'],
  ['患者随访', '患者随访'],
  ['我的药箱', '我的药箱'],
  ['用药申请', '用药申请'],
  ['检测服务', '检测服务'],
  ['报告解读', '报告解读'],
  ['会诊管理', '会诊管理'],
  ['用药指导', '用药指导'],
  ['患教资料', '患教资料'],
  ['住院提醒', '住院提醒'],
  ['复诊提醒', '复诊提醒'],
  ['申请订单', '申请订单'],
  ['团队管理', '团队管理'],
  ['营销管理', '营销管理'],
  ['任务管理', '任务管理'],
  ['服务设置', '服务设置'],
  ['处方待处理', '处方服务'],
  ['疾病管理计划', '制定疾病管理计划'],
];

test('each entry of the home tab opens its page, and back returns', async ({ page, hospital }) => {
  await openAs(page, hospital);
  await page.getByRole('button', { name: '查看更多' }).click();
  for (const [entry, title] of entries) {
    await test.step(entry, async () => {
      await pages(page).getByRole('button', { name: entry }).click();
      await expect(shown(page).getByRole('heading', { name: title, level: 1 })).toBeVisible();
      await goBack(page);
      // One page left means the opened one is gone, so the next tap can't land while two are
      // stacked.
      await expect(pages(page)).toHaveCount(1);
    });
  }
});
