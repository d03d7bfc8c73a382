/*
 * Edits and creates delivery addresses while answers come late, fail or get lost. Both tests start
 * from the address list, act through the page, and finish by comparing `hospital.data.addresses`
 * with what the doctor entered. The order of the queued answers matters, because they are used up
 * by the requests that the following taps cause.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { shown, swipe, tapTwice } from './fixture';
import { expect, push, start, test } from './sources';

const button = (page: Page, name: string | RegExp) => shown(page).getByRole('button', { name });
const inSheet = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true });

async function openAddresses(page: Page, hospital: Hospital): Promise<void> {
  await start(page, hospital);
  await push(page, '/addressListPage', { withSelect: false });
  await expect(shown(page).getByText('文三路268号')).toBeVisible();
}

test('an address moves to another province as a whole, whichever answer comes last', async ({ page, hospital }) => {
  await openAddresses(page, hospital);
  const { y } = (await shown(page).getByText('文三路268号').boundingBox())!;
  // The swipe runs at the height of the address found above, so that it is this row's edit button
  // that the next step taps.
  await swipe(page, 300, 150, y);
  await button(page, '编辑').first().click();
  await button(page, /所在地区/).click();
  await inSheet(page, '浙江省').click();
  await inSheet(page, '宁波市').click();
  await expect(inSheet(page, '余姚市')).toBeVisible();

  const idOf = (name: string) => hospital.data.regions.find((region) => region.name === name)!.id;
  // The wait starts before the tap, or the response could be missed. It is told apart by the
  // province's id, and the delay queued next holds it back for 1.5 seconds, long enough for
  // another province to be chosen first.
  const late = page.waitForResponse((response) => new URL(response.url()).searchParams.get('value') === idOf('四川省'));
  hospital.api.answerNext('masterData/queryMdSearching', { delayMs: 1500 });
  await inSheet(page, '四川省').click();
  // The former province's cities and counties must be gone at once, while the new answer is still
  // on its way; otherwise 四川省 could be saved with 宁波市.
  await expect(inSheet(page, '宁波市')).toHaveCount(0);
  await expect(inSheet(page, '余姚市')).toHaveCount(0);
  await inSheet(page, '广东省').click();
  await inSheet(page, '深圳市').click();
  // 四川省's answer has arrived in full by now, after 深圳市 was chosen. If it replaced the newer lists,
  // 南山区 couldn't be tapped in the next step.
  await (await late).finished();
  await inSheet(page, '南山区').click();
  await expect(button(page, /所在地区/)).toContainText('广东省 深圳市 南山区');
  await button(page, '确定').click();

  await expect(shown(page).getByRole('heading', { name: '地址管理' })).toBeVisible();
  await expect(shown(page).getByText('广东省 深圳市 南山区')).toBeVisible();
  const codes = { provinceCode: idOf('广东省'), cityCode: idOf('深圳市'), countyCode: idOf('南山区') };
  expect(hospital.data.addresses[0]).toMatchObject({ id: 601, ...codes });
});

test('a new address is kept once, also when the answer got lost and it was changed since', async ({ page, hospital }) => {
  await openAddresses(page, hospital);
  await button(page, '新建收货地址').click();
  const fill = (hint: string, text: string) => shown(page).getByPlaceholder(hint).fill(text);
  const refused = async (complaint: string) => {
    await button(page, '确定').click();
    await expect(page.getByText(complaint, { exact: true })).toBeVisible();
  };
  await refused('请填写收件人姓名');
  await fill('请填写收件人姓名', '林小雨');
  await refused('请填写收件人手机号码');
  // Eleven digits, but a leading 2 is refused. The number below begins with 1 and passes with its
  // spaces, as the next complaint is about the address.
  await fill('请填写收件人手机号码', '23900001234');
  await refused('手机号格式不正确');
  await fill('请填写收件人手机号码', '139 0000 1234');
  await refused('请填写详细地址');
  await fill('街道、楼牌号等', '解放路1号');

  hospital.api.answerNext('delivery/create', { isAnswerLost: true });
  // The addresses are read before it is sent, and after it.
  hospital.api.answerNext('delivery/queryList', {});
  // The empty answer above takes the turn of the first read, so this failure falls on the read
  // that follows the lost answer.
  hospital.api.answerNext('delivery/queryList', { code: 1, msg: '系统繁忙' });
  await refused('网络连接不可用，请稍后重试');
  await fill('街道、楼牌号等', '解放路2号');
  // Whether it is there already can't be told.
  hospital.api.answerNext('delivery/queryList', { code: 1, msg: '系统繁忙' });
  await refused('暂时无法确认提交结果，请稍后重试');
  await tapTwice(button(page, '确定'));
  await page.getByRole('dialog').getByRole('button', { name: '替换' }).click();
  await expect(shown(page).getByRole('heading', { name: '地址管理' })).toBeVisible();
  await expect(shown(page).getByText('解放路2号')).toBeVisible();
  // The first two addresses are skipped. Exactly one may follow, with the later street: a second
  // entry or a leftover 解放路1号 would fail here.
  expect(hospital.data.addresses.map(({ address }) => address).slice(2)).toEqual(['解放路2号']);
});
