/*
 * Drives the articles a doctor writes for patients through the real pages and compares the screen
 * with the data of a simulated hospital. Most tests open the doctor's own articles, write or
 * change one, and prepare the hospital's next answers to fail, lag or get lost just before the
 * step that needs them. Since the tests hold the hospital's own objects, they can alter an article
 * behind the app's back and read later what a save made of it.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, goBack, openAs, settled, shown, tapTwice, test } from './fixture';
import { find, signInAgain, tap } from './prescribing';

/**
 * The filter copies the list but not the articles, so one taken from it shows later changes that
 * the hospital makes in place. An array also lets a test tell no article from a duplicate.
 */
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

/**
 * Returns only when the picture is in the text, so that calls in a row don't overlap.
 */
async function addPicture(page: Page): Promise<void> {
  const before = await editor(page).locator('img').count();
  // The wait starts before the tap, or the event could pass unheard.
  const chooser = page.waitForEvent('filechooser');
  await tap(page, '点击添加图片');
  await (await chooser).setFiles('test/pictures/qr-code.png');
  await expect(editor(page).locator('img')).toHaveCount(before + 1);
}

/**
 * Leaves an unsaved article with two lines of text and two pictures; saving is up to the caller.
 * The signs < and & are there to see whether they are escaped, and the bold word to see what
 * becomes of formatting.
 */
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
  // encodeURI leaves the slashes of a key alone, so the result can be compared with the address in
  // the article.
  const pictures = [...hospital.data.storage.objects.keys()].map((key) => `${hospital.url}/storage/${encodeURI(key)}`);
  expect(article).toMatchObject({ open: 1, imgUrl: pictures[0] });
  // One and the same file was added twice and still has to be stored as two pictures.
  expect(new Set(pictures).size).toBe(2);
  // Picture tags are cut down to a bare tag, as only the order of the pieces matters here. The
  // bold word comes out plain, Enter becomes a line break within the paragraph, and < becomes
  // &lt;.
  expect(article!.content.replace(/<img[^>]*>/g, '<img>')).toBe(
    '$KX$$KX$$KX$<p>血压 &lt;5 &amp; 高，每日两次\n记在本子上</p>$KX$<img>$KX$<p>\n</p>$KX$<img>$KX$<p>\n</p>$KX$',
  );

  // A copy is needed, because the save below may change the article object itself.
  const before = { ...article };
  await card(page, '在家量血压').getByRole('button', { name: '编辑' }).click();
  await expect(editor(page)).toContainText('血压 <5 & 高，每日两次');
  // Saved without a keystroke: reading the content into the editor and writing it back must give
  // the same string.
  await save(page);
  await expect(card(page, '在家量血压')).toBeVisible();
  // To be changed it is read anew, which counts as a look.
  expect(article).toEqual({ ...before, watchCount: 1 });

  await card(page, '在家量血压').getByRole('button', { name: '编辑' }).click();
  await editor(page).locator('p').first().click();
  // The click may land anywhere in the paragraph; Home brings the caret to the start of the line,
  // so 早晚 comes before 血压.
  await page.keyboard.press('Home');
  await page.keyboard.type('早晚');
  await save(page);
  await card(page, '在家量血压').getByRole('button').first().click();
  const content = shown(page).locator('.article-content');
  await expect(content).toContainText('早晚血压 <5 & 高，每日两次\n记在本子上');
  await expect(content.locator('img')).toHaveCount(2);
  expect(article!.imgUrl).toBe(before.imgUrl);
  // Three saves, yet two uploads: pictures that are already stored aren't sent again.
  expect(hospital.api.callsOf('common/upload')).toHaveLength(2);
});

test('a title, a tag and a text have to be there, in this order', async ({ page, hospital }) => {
  await openOwn(page, hospital);
  await tap(page, '新增');
  // Each refusal leaves the editor open, so the next gap can be filled on the same page.
  const refused = async (text: string) => {
    await save(page);
    await expect(page.getByText(text, { exact: true })).toBeVisible();
  };
  // Four characters are one too few, while the five of the next title are just enough.
  await shown(page).getByRole('textbox', { name: '患教标题' }).fill('四个字的');
  await refused('请输入标题不少于5个字');
  await shown(page).getByRole('textbox', { name: '患教标题' }).fill('五个字标题');
  await refused('请选择标签');
  await tap(page, '添加标签');
  await find(page, '高血压');
  await refused('请填写内容');
  await goBack(page);
  // Going back raises a question; 取消 stays in the editor with title and tag kept.
  await page.getByRole('button', { name: '取消' }).click();
  // A picture without a word of text is enough as content.
  await addPicture(page);
  await save(page);
  await expect(card(page, '五个字标题')).toBeVisible();
});

test('nothing is lost or written twice when pictures or answers fail on their way', async ({ page, hospital }) => {
  await openOwn(page, hospital);
  await write(page, '在家量血压');

  // Prepared answers are used up in order, and an empty one changes nothing: one of the two
  // pictures gets through, the other is refused with code 1.
  hospital.api.answerNext('common/upload', {});
  hospital.api.answerNext('common/upload', { code: 1 });
  await save(page);
  await expect(page.getByText('图片上传失败')).toBeVisible();
  hospital.api.answerNext('common/upload', { status: 500 });
  await save(page);
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // The article itself isn't sent before its pictures are stored.
  expect(articleNamed(hospital, '在家量血压')).toHaveLength(0);

  // The hospital takes the article, but neither its answer nor the list arrives.
  hospital.api.answerNext('cms/addEdu', { isAnswerLost: true });
  hospital.api.answerNext('cms/queryMyEduList', {});
  hospital.api.answerNext('cms/queryMyEduList', { status: 500 });
  await save(page);
  // Polled, as the article reaches the hospital some time after the tap.
  await expect.poll(() => articleNamed(hospital, '在家量血压')).toHaveLength(1);
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // A reload clears what the page held in memory, so the text and pictures below must come from a
  // stored draft.
  await page.reload();
  await openArticles(page);
  await tap(page, '我的患教');
  await tap(page, '新增');
  await expect(editor(page)).toContainText('记在本子上');
  await expect(editor(page).locator('img')).toHaveCount(2);
  await editor(page).locator('p').first().click();
  await page.keyboard.type('补充');
  await save(page);
  // The hospital already has the article from the save whose answer was lost. 替换 overwrites that
  // one, so the count stays at 1 in the list and in the data.
  await page.getByRole('dialog').getByRole('button', { name: '替换' }).click();
  await expect(card(page, '在家量血压')).toHaveCount(1);
  expect(articleNamed(hospital, '在家量血压')).toHaveLength(1);
  const [article] = articleNamed(hospital, '在家量血压');
  expect(article!.content).toContain('补充');

  // A change that arrived without an answer is nobody else's, also where it brought a picture.
  const edit = () => card(page, '在家量血压').getByRole('button', { name: '编辑' }).click();
  await edit();
  await addPicture(page);
  // The update is carried out, only its answer is missing, so the stored draft and the hospital's
  // article now hold the same change.
  hospital.api.answerNext('cms/updateEdu', { isAnswerLost: true });
  await save(page);
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await page.reload();
  await openArticles(page);
  await tap(page, '我的患教');
  await edit();
  // Two pictures from before and the one just added; no question about a foreign change comes up
  // on the way.
  await expect(editor(page).locator('img')).toHaveCount(3);
  await save(page);
  await expect(card(page, '在家量血压')).toBeVisible();
  // No new lookup is needed: this is still the hospital's own object, changed in place by the
  // update.
  expect(article!.content.match(/<img/g)).toHaveLength(3);
});

test('an article that an expired sign-in interrupts is there again afterwards', async ({ page, hospital }) => {
  await openOwn(page, hospital);
  await write(page, '在家量血压');
  // With another token at the hospital, the one the app holds no longer counts, and the save ends
  // at the sign-in.
  hospital.data.doctors[0]!.token = '';
  await save(page);
  await signInAgain(page, hospital);
  await openArticles(page);
  await tap(page, '我的患教');
  await tap(page, '新增');
  // The draft has to outlast the sign-in, pictures included.
  await expect(editor(page).locator('img')).toHaveCount(2);
  await save(page);
  await expect(card(page, '在家量血压')).toBeVisible();

  // On another phone he has rewritten what he changes here.
  const [article] = articleNamed(hospital, '在家量血压');
  const edit = () => card(page, '在家量血压').getByRole('button', { name: '编辑' }).click();
  await edit();
  await editor(page).locator('p').first().click();
  await page.keyboard.type('旧稿');
  // Leaves 旧稿 behind as an unsaved draft, made from the content as it was before the next change.
  await page.reload();
  await openArticles(page);
  await tap(page, '我的患教');
  // Changed after the draft was begun, so draft and article now disagree and the editor has to
  // ask.
  article!.content = article!.content.replace('记在本子上', '记在手机上');
  await edit();
  await page.getByRole('dialog').getByRole('button', { name: '别处修改的' }).click();
  await expect(editor(page)).toContainText('记在手机上');
  await expect(editor(page)).not.toContainText('旧稿');
  // The draft was turned down, so no message may claim that it was restored.
  await expect(page.getByText('已恢复上次未提交的内容')).toHaveCount(0);
  await goBack(page);

  // A locator is looked up anew at each use, so this one serves before the article is open and
  // again after the sign-in.
  const comment = shown(page).getByRole('textbox', { name: '评论' });
  await card(page, '在家量血压').getByRole('button').first().click();
  await comment.fill('早晚各量一次');
  hospital.data.doctors[0]!.token = '';
  await settled(page);
  await comment.press('Enter');
  await signInAgain(page, hospital);
  await openArticles(page);
  // Opened from the general list this time: the unsent comment belongs to the article, not to the
  // way there.
  await card(page, '在家量血压').getByRole('button').first().click();
  await expect(comment).toHaveValue('早晚各量一次');
});

test('of an article from elsewhere the editor takes texts and pictures, line by line', async ({ page, hospital }) => {
  const [article] = articleNamed(hospital, '夜里睡不好，血压也会高');
  // Headings, divs, bold, a script and a relative picture address are things the editor's own
  // articles don't contain.
  article!.content =
    '<h2>第一节</h2>\n<div>睡前<b>一小时</b>&nbsp;关灯<br/>血压 &lt;140</div><script>alert(1)</script>$KX$<img src="/photos/heart.svg"/>$KX$<p>完</p>';
  await openOwn(page, hospital);
  await card(page, article!.title).getByRole('button', { name: '编辑' }).click();
  await editor(page).locator('p').last().click();
  // Puts the caret behind 完, wherever the click landed.
  await page.keyboard.press('Control+End');
  await page.keyboard.type('。');
  await save(page);
  await expect(card(page, article!.title)).toBeVisible();
  // Heading and div become lines of one paragraph, the br a line break and &nbsp; the character
  // itself. The script is gone along with its text, and the picture's address now starts with the
  // hospital's.
  expect(article!.content).toBe(
    `$KX$$KX$<p>第一节\n睡前一小时\u00a0关灯\n血压 &lt;140\n</p>$KX$<img src="${hospital.url}/photos/heart.svg">$KX$<p>完。\n</p>$KX$`,
  );
});

test('an article is found, sent to patients, and deleted', async ({ page, hospital }) => {
  const patient = hospital.data.patients.named('王建国');
  // Leaves this doctor a single patient, as the click on the patient row below needs exactly one
  // match.
  for (const other of hospital.data.patients.all) if (other !== patient) other.doctorAccountId = null;
  await openOwn(page, hospital);
  await shown(page).getByRole('searchbox').fill('低盐');
  await expect(shown(page).getByRole('article')).toHaveCount(1);
  await tap(page, '发送给患者');
  // Code 1 is a clear refusal, shown in the hospital's own words. Status 500 leaves open whether
  // the message went out, so the third attempt first warns of that and sends only after 确定.
  hospital.api.answerNext('cms/sendEduMsg', { code: 1, msg: '发送太频繁' });
  await shown(page).locator('.patient-row').click();
  await tap(page, '确定');
  await expect(page.getByText('发送太频繁')).toBeVisible();
  hospital.api.answerNext('cms/sendEduMsg', { status: 500 });
  await tap(page, '确定');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await tap(page, '确定');
  await expect(page.getByText('可能已经成功')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await expect(card(page, '低盐')).toBeVisible();
  const received = hospital.data.orders
    .filter(({ patientId }) => patientId === patient.patientId)
    .flatMap(({ roomId }) => hospital.data.rooms.messagesOf(roomId))
    .filter(({ messageType }) => messageType === 801);
  // The lengths must agree too, so this also proves that the failed attempts left no second
  // message.
  expect(received).toMatchObject([{ eduId: 12 }]);

  await tap(page, '删除');
  await page.getByRole('button', { name: '确认' }).click();
  // The search for 低盐 is still in force and had a single match, so the list is empty now.
  await expect(shown(page).getByRole('article')).toHaveCount(0);
  await expect(shown(page).getByText('暂无内容')).toBeVisible();
  expect(hospital.data.articles.some(({ id }) => id === 12)).toBe(false);
});

test('every page of a search keeps to what was typed', async ({ page, hospital }) => {
  const [sample] = hospital.data.articles;
  // The id comes after the spread, or all fifteen copies would share that of the sample.
  for (let id = 100; id < 115; id++) hospital.data.articles.push({ ...sample!, id, title: `痛风饮食 ${id}` });
  await openAs(page, hospital);
  await openArticles(page);
  await shown(page).getByRole('searchbox').fill('痛风');
  await expect(card(page, '痛风饮食')).toHaveCount(10);
  // Both counts must agree: ten cards with the name among ten in all means that no other article
  // slipped in.
  await expect(shown(page).getByRole('article')).toHaveCount(10);
  // Bringing the last card into view loads the remaining five of the fifteen.
  await shown(page).getByRole('article').last().scrollIntoViewIfNeeded();
  await expect(card(page, '痛风饮食')).toHaveCount(15);
  await expect(shown(page).getByRole('article')).toHaveCount(15);
});

test('a like counts once however quickly it is tapped, and a comment joins the others', async ({ page, hospital }) => {
  await openOwn(page, hospital);
  await card(page, '低盐').getByRole('button').first().click();
  const like = shown(page).getByRole('button', { name: '点赞' });
  await expect(like).toHaveText('176');
  await settled(page);
  // The first tap's answer is there before the second tap.
  await tapTwice(like, { delay: 120 });
  // Two quick taps give 177, neither 178 nor 176 again.
  await expect(like).toHaveText('177');
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  await settled(page);
  // Taking the like back stays unanswered for two seconds, so the click after it meets an open
  // request and sends nothing.
  hospital.api.answerNext('cms/doLike', { delayMs: 2000 });
  await like.click();
  await settled(page);
  await like.click();
  await expect(like).toHaveText('176');
  // Four taps, two requests: type 1 gives the like, type 0 takes it back.
  expect(hospital.api.callsOf('cms/doLike')).toEqual([
    { eduId: 12, type: 1 },
    { eduId: 12, type: 0 },
  ]);

  const comments = shown(page).locator('.article-comment');
  await expect(comments).toHaveCount(3);
  const field = shown(page).getByRole('textbox', { name: '评论' });
  hospital.api.answerNext('cms/doComment', { code: 1, msg: '评论过长' });
  await field.fill('可以用低钠盐');
  await field.press('Enter');
  await expect(page.getByText('评论过长')).toBeVisible();
  // A refused comment stays in the field, so it can be sent again without retyping.
  await expect(field).toHaveValue('可以用低钠盐');
  await settled(page);
  await field.press('Enter');
  await expect(comments).toHaveCount(4);
  // The new comment goes to the top, and the field empties only now that it was accepted.
  await expect(comments.first()).toContainText('可以用低钠盐');
  await expect(field).toHaveValue('');

  // A like whose answer is lost counts all the same, and the next tap takes it back.
  hospital.api.answerNext('cms/doLike', { isAnswerLost: true });
  await like.click();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  await expect(like).toHaveText('177');
});
