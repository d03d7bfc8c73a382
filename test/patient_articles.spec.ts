import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, openAs, test } from './fixture';
import { find, shown, tap } from './prescribing';

const articleNamed = (hospital: Hospital, title: string) => hospital.data.articles.filter((article) => article.title === title);
const card = (page: Page, title: string) => shown(page).getByRole('article').filter({ hasText: title });
const editor = (page: Page) => shown(page).getByRole('textbox', { name: '患教内容' });
const save = (page: Page) => tap(page, '下一步');

async function openArticles(page: Page): Promise<void> {
  await page.getByRole('button', { name: '查看更多' }).click();
  await tap(page, '患教资料');
}

async function openOwn(page: Page, hospital: Hospital): Promise<void> {
  await openAs(page, hospital);
  await openArticles(page);
  await tap(page, '我的患教');
}

async function addPicture(page: Page): Promise<void> {
  const before = await editor(page).locator('img').count();
  const chooser = page.waitForEvent('filechooser');
  await tap(page, '点击添加图片');
  await (await chooser).setFiles('test/pictures/qr-code.png');
  await expect(editor(page).locator('img')).toHaveCount(before + 1);
}

async function write(page: Page, title: string): Promise<void> {
  await tap(page, '新增');
  await shown(page).getByRole('textbox', { name: '患教标题' }).fill(title);
  await tap(page, '添加标签');
  await find(page, '高血压');
  await editor(page).click();
  await page.keyboard.type('血压 <5 & 高，');
  await page.keyboard.press('Control+b');
  await page.keyboard.type('每日');
  await page.keyboard.press('Control+b');
  await page.keyboard.type('两次');
  await page.keyboard.press('Enter');
  await page.keyboard.type('记在本子上');
  await addPicture(page);
  await addPicture(page);
}

test('an article with pictures and bold words stays what it was, however often it is edited', async ({ page, hospital }) => {
  await openOwn(page, hospital);
  await write(page, '在家量血压');
  await save(page);
  await expect(card(page, '在家量血压')).toBeVisible();

  const [article] = articleNamed(hospital, '在家量血压');
  const pictures = [...hospital.data.storage.objects.keys()].map((key) => `${hospital.url}/storage/${encodeURI(key)}`);
  expect(article).toMatchObject({ open: 1, imgUrl: pictures[0] });
  expect(new Set(pictures).size).toBe(2);
  expect(article!.content.replace(/<img[^>]*>/g, '<img>')).toBe(
    '$KX$$KX$$KX$<p>血压 &lt;5 &amp; 高，每日两次\n记在本子上</p>$KX$<img>$KX$<p>\n</p>$KX$<img>$KX$<p>\n</p>$KX$',
  );

  const before = { ...article };
  await card(page, '在家量血压').getByRole('button', { name: '编辑' }).click();
  await expect(editor(page)).toContainText('血压 <5 & 高，每日两次');
  await save(page);
  await expect(card(page, '在家量血压')).toBeVisible();
  expect(article).toEqual(before);

  await card(page, '在家量血压').getByRole('button', { name: '编辑' }).click();
  await editor(page).locator('p').first().click();
  await page.keyboard.press('Home');
  await page.keyboard.type('早晚');
  await save(page);
  await card(page, '在家量血压').getByRole('button').first().click();
  const content = shown(page).locator('.article-content');
  await expect(content).toContainText('早晚血压 <5 & 高，每日两次\n记在本子上');
  await expect(content.locator('img')).toHaveCount(2);
  expect(article!.imgUrl).toBe(before.imgUrl);
  expect(hospital.api.callsOf('common/upload')).toHaveLength(2);
});
