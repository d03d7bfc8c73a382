/*
 * Signs doctors in by SMS code and by password, and covers the branches on the way: captcha,
 * forgotten password, choice of tenant, missing password, certification, refusals and lost
 * answers. Most tests start with openSignIn, which lands on the SMS page; the password pages are
 * reached from there. Codes and captchas are read from the hospital's data, as no message is
 * really delivered. Success is judged by the doctor in localStorage, since that decides who is
 * signed in after the next start.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, openAs, storePreferences, test } from './fixture';

const doctor = '13800000001';

async function openSignIn(page: Page, known: Record<string, boolean> = {}): Promise<void> {
  // The preferences stand for an app that has been used before, so no agreement or guide gets in
  // the way. What the caller passes comes last and wins.
  await storePreferences(page, { user_agreement: true, welcome_main_guide_show: true, welcome_guide_show: true, ...known });
  await page.goto('/');
  await expect(page.getByRole('heading', { name: '欢迎登录Nuvarel' })).toBeVisible();
}

const phoneField = (page: Page) => page.getByRole('textbox', { name: '手机号码' });
/**
 * Pages further down stay in the document with fields of the same hint, so the hidden ones are
 * left out.
 */
const passwordField = (page: Page, hint = '请输入密码') => page.getByPlaceholder(hint).filter({ visible: true });
const agree = (page: Page) => page.getByRole('checkbox').check();

/**
 * Works as long as no captcha is demanded. The number stays in the field, so the caller can go on
 * to sign in with it.
 */
async function requestCode(page: Page, hospital: Hospital, phone: string): Promise<string> {
  await phoneField(page).fill(phone);
  await page.getByText('获取验证码').click();
  await expect(page.getByText('已发送(')).toBeVisible();
  await expect.poll(() => hospital.data.signIn.codes.get(phone)).toBeTruthy();
  return hospital.data.signIn.codes.get(phone)!;
}

async function signInByCode(page: Page, hospital: Hospital, phone: string): Promise<void> {
  // The argument is evaluated first: the number is filled in and the code sent before anything is
  // typed into the code field.
  await page.getByPlaceholder('请输入验证码').fill(await requestCode(page, hospital, phone));
  await agree(page);
  await page.getByRole('button', { name: '登录', exact: true }).click();
}

async function openPasswordLogin(page: Page): Promise<void> {
  await page.getByRole('button', { name: '密码登录' }).click();
  // Both pages have a field for the number. Waiting until the first is hidden keeps the next step
  // from meeting the wrong one.
  await expect(page.getByRole('heading', { name: '欢迎登录Nuvarel' })).toBeHidden();
}

async function openForgottenPassword(page: Page): Promise<void> {
  await openPasswordLogin(page);
  await page.getByRole('button', { name: '忘记密码？' }).click();
  await expect(page.getByRole('heading', { name: '密码登录' })).toBeHidden();
}

/**
 * Has to start on the SMS page, where the button to the password page is.
 */
async function signInByPassword(page: Page, phone: string, password: string): Promise<void> {
  await openPasswordLogin(page);
  await phoneField(page).fill(phone);
  await passwordField(page).fill(password);
  await agree(page);
  await page.getByRole('button', { name: '立即登录' }).click();
}

/** The doctor whom the phone knows after its next start. */
const storedDoctor = (page: Page) =>
  page.evaluate(() => {
    // The value is JSON within JSON: the first parse gives a string, the second the doctor. A
    // missing key and a signed-out doctor both give undefined.
    const stored = JSON.parse(localStorage.getItem('CapacitorStorage.user_info') ?? '""') as string;
    return stored ? (JSON.parse(stored) as { id: number; tenantName: string }) : undefined;
  });

/**
 * Polls, because the doctor is stored some time after the tap; until then the id is undefined and
 * the check goes on.
 */
const isSignedInAs = (page: Page, id: number) => expect.poll(async () => (await storedDoctor(page))?.id).toBe(id);

/**
 * Asks for the page to be removed, not just covered, so that going back can't lead to it.
 */
const signInIsGone = (page: Page) => expect(page.getByRole('heading', { name: '欢迎登录Nuvarel' })).toHaveCount(0);

test('a newer version is offered once the doctor has stopped typing, and takes none of it', async ({ page, hospital }) => {
  hospital.data.newestVersion = { version: '9.0.0', updateLog: '修复已知问题', resourceUrl: '', isForceUpdate: 0 };
  // Queued before the page opens, because the app asks for the version as it starts.
  hospital.api.answerNext('version', { delayMs: 1500 });
  await openSignIn(page);
  // Six digits at 500 ms each take about three seconds, so the answer arrives in the middle of the
  // typing. The offer must wait until the field is left.
  await phoneField(page).pressSequentially('138000', { delay: 500 });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await phoneField(page).pressSequentially('00001');
  await phoneField(page).blur();
  await expect(page.getByRole('dialog')).toHaveText(/版本更新/);
  await page.getByRole('button', { name: '取消' }).click();
  // The six digits and the five that followed are all there. The spaces are optional since the
  // field may group the number.
  await expect(phoneField(page)).toHaveValue(/^138 ?0000 ?0001$/);
});

test('a doctor signs in with an SMS code, and is still signed in after the next start', async ({ page, hospital }) => {
  await openSignIn(page);
  await signInByCode(page, hospital, doctor);
  await signInIsGone(page);
  await isSignedInAs(page, 1001);
  // Comparing the whole list also proves that one login was sent, not two.
  expect(hospital.api.callsOf('user/login')).toEqual([expect.objectContaining({ phone: doctor, inviteCode: '' })]);
  expect(hospital.api.callsOf('contract/400002')).not.toHaveLength(0);

  await page.reload();
  // The sign-in page counts as absent only once something has been drawn, as an empty page would
  // lack it as well.
  await expect(page.locator('.route').first()).toBeVisible();
  await signInIsGone(page);
});

test('the first sign-in shows the guide before the main page', async ({ page, hospital }) => {
  await openSignIn(page, { welcome_guide_show: false });
  await signInByCode(page, hospital, doctor);
  await isSignedInAs(page, 1001);
  // The guide starts out as unseen; the flag turns to true once it has been shown.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('CapacitorStorage.welcome_guide_show'))).toBe('true');
});

test('a captcha is asked for after too many codes, and a wrong answer brings a new picture', async ({ page, hospital }) => {
  // With no free codes left, the first request already needs a captcha.
  hospital.data.signIn.codesWithoutCaptcha = 0;
  await openSignIn(page);
  await phoneField(page).fill(doctor);
  const send = page.getByRole('button', { name: '获取验证码' });
  const answer = page.getByPlaceholder('请输入图形验证码');
  await send.click();
  await expect(page.getByRole('alert')).toHaveText('请输入图形验证码');

  // Nothing was sent, so there is nothing to wait for.
  const firstPicture = await captchaOf(hospital);
  await answer.fill('0000');
  await send.click();
  await expect(page.getByRole('alert')).toHaveText('图形验证码错误');
  // The wrong answer is cleared along with its picture, as it can't fit the new one.
  await expect(answer).toHaveValue('');

  const secondPicture = await captchaOf(hospital);
  expect(secondPicture).not.toBe(firstPicture);
  await answer.fill(secondPicture);
  await send.click();
  await expect(page.getByText('已发送(')).toBeVisible();
  await expect.poll(() => hospital.data.signIn.codes.get(doctor)).toBeTruthy();
  // Three requests went out: without a captcha, with the wrong one, which is skipped here, and
  // with the right one.
  const [first, , third] = hospital.api.callsOf('user/sendSMS');
  expect(first).toEqual({ mobile: doctor });
  expect(third).toEqual({ mobile: doctor, imgCode: secondPicture });
});

async function captchaOf(hospital: Hospital): Promise<string> {
  // The captcha is made on request, so it may take a moment to be there. What is stored at that
  // time is returned, so after a wrong answer wait for the refusal before asking again.
  await expect.poll(() => hospital.data.signIn.captchas.get(doctor)).toBeTruthy();
  return hospital.data.signIn.captchas.get(doctor)!;
}

test('a forgotten password is replaced, and the new one signs in', async ({ page, hospital }) => {
  await openSignIn(page);
  await openForgottenPassword(page);
  // Set before the first request, so that the reset page has to ask for a captcha too.
  hospital.data.signIn.codesWithoutCaptcha = 0;
  await phoneField(page).fill(doctor);
  await page.getByRole('button', { name: '获取验证码' }).click();
  await page.getByPlaceholder('请输入图形验证码').fill(await captchaOf(hospital));
  await page.getByRole('button', { name: '获取验证码' }).click();
  await expect(page.getByText('短信验证码已发送至尾号0001的手机')).toBeVisible();

  // No button is pressed: the sixth digit sends the code. The full name keeps the captcha field
  // out.
  await page.getByRole('textbox', { name: '验证码', exact: true }).fill('000000');
  await expect(page.getByRole('alert')).toHaveText('验证码错误或已过期');
  // A wrong try doesn't use up the code that was sent, so it still opens the next page.
  await page.getByRole('textbox', { name: '验证码', exact: true }).fill(hospital.data.signIn.codes.get(doctor)!);

  await expect(page.getByRole('heading', { name: '设置登录密码' })).toBeVisible();
  await passwordField(page).fill('Renhe2026');
  // The two entries differ in the last digit, which the page must notice before it goes on.
  await passwordField(page, '请再次输入密码').fill('Renhe2027');
  await page.getByRole('button', { name: '立即登录' }).click();
  await expect(page.getByRole('alert')).toHaveText('密码不一致，请重新输入！');
  await passwordField(page, '请再次输入密码').fill('Renhe2026');
  await page.getByRole('button', { name: '立即登录' }).click();

  // The new password signs him in at once, without a way back through the password page.
  await isSignedInAs(page, 1001);
  expect(hospital.data.doctors[0]!.password).toBe('Renhe2026');
});

test('a doctor whose new password was taken without an answer hears that it may count', async ({ page, hospital }) => {
  await openSignIn(page);
  await openForgottenPassword(page);
  await phoneField(page).fill(doctor);
  await page.getByRole('button', { name: '获取验证码' }).click();
  await expect.poll(() => hospital.data.signIn.codes.get(doctor)).toBeTruthy();
  await page.getByRole('textbox', { name: '验证码', exact: true }).fill(hospital.data.signIn.codes.get(doctor)!);
  for (const hint of ['请输入密码', '请再次输入密码']) await passwordField(page, hint).fill('Renhe2026');
  // The hospital takes the password but its answer gets lost, so the app can't know whether the
  // change counts.
  hospital.api.answerNext('user/changePwd', { isAnswerLost: true });
  await page.getByRole('button', { name: '立即登录' }).click();
  await expect(page.getByRole('alert')).toHaveText('网络连接不可用，请稍后重试');
  await page.getByRole('button', { name: '立即登录' }).click();
  // The second try can't simply be called a failure, because the first may have worked. The doctor
  // is told so instead of being left with the old password in mind.
  await expect(page.getByText('登录密码可能已经修改')).toBeVisible();
});

test('a reset code is sent again only after a minute', async ({ page, hospital }) => {
  // Must come before the page loads, so that the countdown runs on this clock and a minute can be
  // skipped.
  await page.clock.install();
  await openSignIn(page);
  await openForgottenPassword(page);
  await phoneField(page).fill(doctor);
  await page.getByRole('button', { name: '获取验证码' }).click();
  const sendAgain = page.getByRole('button', { name: '重新获取' });
  await sendAgain.click();
  // The tap during the countdown has sent nothing.
  expect(hospital.api.callsOf('user/sendSMS')).toHaveLength(1);

  await page.clock.fastForward(61_000);
  // White space at the ends is ignored in this comparison, so the text has to stand without the
  // seconds in brackets.
  await expect(sendAgain).toHaveText('重新获取 ');
  // From here on the hospital wants a captcha, which the page learns from the refusal of the next
  // request.
  hospital.data.signIn.codesWithoutCaptcha = 0;
  await sendAgain.click();
  await page.getByPlaceholder('请输入图形验证码').fill(await captchaOf(hospital));
  await sendAgain.click();
  // The countdown starts again once a code has really been sent.
  await expect(sendAgain).toHaveText(/\(\d+\)/);
  await expect(page.getByPlaceholder('请输入图形验证码')).toHaveCount(0);
  // The reset page sends an empty imgCode where it has no captcha, while the SMS page leaves the
  // field out.
  expect(hospital.api.callsOf('user/sendSMS')[1]).toEqual({ mobile: doctor, imgCode: '' });
});

test('a doctor of two tenants chooses one; a refused choice leaves nobody signed in', async ({ page, hospital }) => {
  await openSignIn(page);
  await signInByPassword(page, '13800000005', 'Doctor123');
  await expect(page.getByRole('radio', { name: '仁和互联网医院' })).toBeChecked();
  await page.getByRole('radio', { name: '康宁互联网医院' }).click();
  hospital.api.answerNext('user/submitLogin', { code: 500, msg: '该机构已停用' });
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByRole('alert')).toHaveText('该机构已停用');
  expect(await storedDoctor(page)).toBeUndefined();
  // A refusal closes the choice, so he has to sign in again to get another. After a lost answer
  // below, the choice stays open.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByRole('button', { name: '立即登录' }).click();
  await page.getByRole('radio', { name: '康宁互联网医院' }).click();
  // Where the answer got lost, he chooses again: he may have come with a code that counts once.
  hospital.api.answerNext('user/submitLogin', { isAnswerLost: true });
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await page.getByRole('radio', { name: '康宁互联网医院' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  // 1006 is his account at the second tenant, so his choice counted and not the one that was
  // marked at first.
  await isSignedInAs(page, 1006);
  await signInIsGone(page);
});

test('a chosen account is known only once the server has accepted it, also to the next start', async ({ page, hospital }) => {
  await openSignIn(page);
  await signInByPassword(page, '13800000005', 'Doctor123');
  hospital.api.answerNext('user/submitLogin', { code: 1009, msg: '该机构已停用' });
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByRole('alert')).toHaveText('该机构已停用');

  await page.getByRole('button', { name: '立即登录' }).click();
  // Held back for a minute, so that the reload happens while the choice is still unanswered.
  hospital.api.answerNext('user/submitLogin', { delayMs: 60_000 });
  // Waiting begins before the tap, or the request could be gone before anybody listens.
  const asked = page.waitForRequest(/submitLogin/);
  await page.getByRole('button', { name: '确定' }).click();
  // The choice is sent with the token of the account that was marked, though that account isn't
  // stored yet. If it were, the reload would find a doctor whom the server hasn't accepted.
  expect((await asked).headers().token).toBe(hospital.data.doctors.find(({ id }) => id === 1005)!.token);
  await page.reload();
  await expect(phoneField(page)).toBeVisible();
  expect(await storedDoctor(page)).toBeUndefined();
});

test('a doctor in review who signs in with a closed account hears that, and stays known', async ({ page, hospital }) => {
  // He is known to the phone but may not enter yet, so the app shows him the sign-in page.
  Object.assign(hospital.data.doctors[0]!, { businessType: 'WLZS', approvalStatus: 1 });
  await openAs(page, hospital);
  hospital.api.answerNext('user/login', { code: 1009, msg: '账号已停用' });
  await signInByPassword(page, '13900000000', 'Doctor123');
  await expect(page.getByText('您尚未开通工作室，请联系所属机构或致电')).toBeVisible();
  // The refusal concerns the other number, so it must not remove the doctor who was stored before.
  await isSignedInAs(page, 1001);
});

test('a new doctor whose businesses can\'t be told enters the main page, which offers them again', async ({ page, hospital }) => {
  await openSignIn(page);
  // The failure must not block the sign-in itself; the businesses are asked for again from the
  // main page.
  hospital.api.answerNext('tenant/businessType', { status: 500 });
  await signInByCode(page, hospital, '13800000002');
  await page.getByRole('button', { name: '去完善》' }).click();
  await expect(page.getByRole('heading', { name: '在线诊疗业务' })).toBeVisible();
});

test('a doctor without a password is sent to the SMS code with his number, and sets a password then', async ({ page, hospital }) => {
  await openSignIn(page);
  // What he types as a password doesn't matter, since the hospital has none for him.
  await signInByPassword(page, '13800000006', 'whatever');
  await expect(page.getByText('为保证账户安全，首次登录请使用验证码登录')).toBeVisible();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByRole('heading', { name: '密码登录' })).toHaveCount(0);
  // The number typed on the password page comes along, so he needn't enter it twice.
  await expect(phoneField(page)).toHaveValue('13800000006');

  await signInByCode(page, hospital, '13800000006');
  await passwordField(page).fill('Renhe2026');
  await passwordField(page, '请再次输入密码').fill('Renhe2026');
  await page.getByRole('button', { name: '立即登录' }).click();
  await signInIsGone(page);
  // 0 means that the password is set, so the next sign-in can use it.
  expect(hospital.data.doctors.find((one) => one.id === 1007)?.isPwd).toBe(0);
});

test('a new doctor chooses among the businesses that his tenant offers', async ({ page, hospital }) => {
  await openSignIn(page);
  await signInByCode(page, hospital, '13800000002');
  await expect(page.getByRole('heading', { name: '在线诊疗业务' })).toBeVisible();
  await expect(page.getByRole('heading', { name: '网络诊室业务' })).toBeVisible();
  // Each business has its own buttons, so the first is taken. Reading about it and returning must
  // leave the choice open.
  await page.getByRole('button', { name: '了解更多' }).first().click();
  await expect(page.getByRole('heading', { name: '在线诊疗业务' })).toBeHidden();
  await page.getByRole('button', { name: '返回' }).click();
  await page.getByRole('button', { name: '去开通' }).first().click();
  await expect(page.getByRole('heading', { name: '在线诊疗业务' })).toBeHidden();
});

for (const [approvalStatus, words] of [
  [1, '您的注册医生信息已提交，请耐心等待审核'],
  [3, '医生信息审核不通过：证件照片不清晰'],
] as const) {
  test(`a consulting-room doctor who may not enter yet hears why: ${words}`, async ({ page, hospital }) => {
    // The reason is set in both cases but appears for status 3 alone, added to the end of the
    // message.
    Object.assign(hospital.data.doctors[0]!, { businessType: 'WLZS', approvalStatus, auditReason: '证件照片不清晰' });
    await openSignIn(page, { welcome_guide_show: false });
    await signInByPassword(page, doctor, 'Doctor123');
    await expect(page.getByText(words)).toBeVisible();
    await page.getByRole('button', { name: '确定' }).click();
    await expect(phoneField(page)).toBeVisible();
  });
}

test('what is missing is said before anything is sent', async ({ page, hospital }) => {
  await openSignIn(page);
  // The name must match in full, as 密码登录 contains it.
  const signIn = page.getByRole('button', { name: '登录', exact: true });
  const says = async (text: string) => {
    await signIn.click();
    await expect(page.getByRole('alert')).toHaveText(text);
  };
  // The checks run in a fixed order: agreement, number, code. Each step below mends one fault and
  // meets the next.
  await says('请先同意《用户协议》《隐私政策》');
  await agree(page);
  // One number has ten digits instead of eleven, the other has eleven but begins with 2.
  for (const phone of ['1380000000', '23800000001']) {
    await phoneField(page).fill(phone);
    await says('请输入正确的手机号');
  }
  await phoneField(page).fill(doctor);
  await says('请输入验证码');
  expect(hospital.api.callsOf('user/login')).toHaveLength(0);
});

// A wrong password and an unknown number get different words, and neither may leave a doctor
// stored.
for (const [phone, password, words] of [
  [doctor, 'Wrong1234', '手机号或密码错误'],
  ['13900000000', 'Doctor123', '您尚未开通工作室，请联系所属机构或致电'],
] as const) {
  test(`the server refuses ${phone} in words: ${words}`, async ({ page }) => {
    await openSignIn(page);
    await signInByPassword(page, phone, password);
    await expect(page.getByText(words)).toBeVisible();
    expect(await storedDoctor(page)).toBeUndefined();
  });
}

test('without a network the doctor hears it, and can sign in once it is back', async ({ page, hospital }) => {
  await openSignIn(page);
  // The code is fetched while the hospital can be reached, so the sign-in is the one step that
  // fails.
  const code = await requestCode(page, hospital, doctor);
  await page.getByPlaceholder('请输入验证码').fill(code);
  await agree(page);
  hospital.setUnreachable(true);
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await expect(page.getByRole('alert')).toHaveText('网络连接不可用，请稍后重试');

  hospital.setUnreachable(false);
  // The fields and the agreement are still filled in, and the code wasn't used up, so one tap is
  // enough.
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await isSignedInAs(page, 1001);
});

test('nobody signs in before the privacy policy is accepted once', async ({ page }) => {
  // user_agreement is left out here, unlike in openSignIn, so the policy comes up at the start.
  await storePreferences(page, { welcome_main_guide_show: true });
  await page.goto('/');
  // Refusing leads to a second question, and from there back to the policy; there is no way around
  // it.
  await page.getByRole('button', { name: '不同意' }).click();
  await page.getByRole('button', { name: '查看协议' }).click();
  // Needs the full name, because 不同意 contains 同意.
  await page.getByRole('button', { name: '同意', exact: true }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The consent has to be stored, so the next start goes straight to the sign-in page.
  await page.reload();
  await expect(phoneField(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
