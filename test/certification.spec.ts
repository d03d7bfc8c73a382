/*
 * Drives the doctor certification form in a browser and checks both what the page shows and what
 * the hospital behind it has recorded. A test arranges the hospital's data, opens the app and
 * walks to the form with the helpers at the top. Single requests are steered with answerNext,
 * which has to be called before the action that sends the request. Doctor records and profiles are
 * shared objects: tests change them to set a scene and read them again to see what a submission
 * did.
 */
import type { Page } from '@playwright/test';
import type { Doctor } from '../hospital/data';
import type { Hospital } from '../hospital/Hospital';
import { expect, openAs, tapTwice, test } from './fixture';
import { pickPhoto } from './photo';

/**
 * The seventeenth digit, here 6, is even, which in a mainland identity number stands for a woman.
 * The tests rely on it: they expect the radio 女 and sex 2 without choosing either.
 */
const idCard = '330106199003124567';

/**
 * Whole names are needed because some labels contain others: without exact, 相册 would also find
 * 从相册选择, and 保存 would find 临时保存.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const hint = (page: Page, text: string) => page.getByPlaceholder(text);
const toast = (page: Page, text: string) => expect(page.getByRole('alert').getByText(text)).toBeVisible();

/** A doctor who has never been certified, at a tenant with online treatment only. */
function openAsNewcomer(page: Page, hospital: Hospital): Promise<Doctor> {
  // Set before the page opens, so the app cannot have read an earlier value. The record returned
  // below is the one the hospital goes on changing, so tests can read the outcome of a submission
  // from it.
  hospital.data.tenantBusinessTypes[1] = ['ZXZL'];
  return openAs(page, hospital, '13800000002');
}

async function openForm(page: Page): Promise<void> {
  await button(page, '去完善》').click();
  await expect(page.getByRole('heading', { name: '医生认证' })).toBeVisible();
}

async function choose(page: Page, row: string, option: string): Promise<void> {
  await page.getByRole('button', { name: row }).click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

/**
 * Fills in enough for the form to be accepted. The prescription boxes keep their defaults and the
 * practice certificate is left out, so a test that cares about those sets them itself.
 */
async function fillForm(page: Page): Promise<void> {
  await hint(page, '请输入您的姓名').fill('白芷若');
  await hint(page, '请输入身份证号').fill(idCard);
  await hint(page, '请输入您的擅长').fill('高血压与冠心病的长期管理');
  await hint(page, '请输入您的简介').fill('从事心血管内科临床工作十年');
  await choose(page, '请输入您的职称', '主治医师');
  await choose(page, '请输入您的学历', '硕士研究生');

  await page.getByRole('button', { name: '请输入您的医院' }).click();
  await hint(page, '输入医院').fill('仁和');
  await button(page, '杭州仁和医院').click();
  await page.getByRole('button', { name: '请输入您的科室' }).click();
  await hint(page, '输入科室').fill('心血管');
  await button(page, '心血管内科').click();

  await button(page, '上传头像').click();
  await pickPhoto(page, () => button(page, '从相册选择').click());
  await expect(button(page, '删除上传头像')).toBeVisible();
  for (const side of ['拍摄人像面', '拍摄国徽面']) {
    await pickPhoto(page, () => button(page, side).click());
    await expect(button(page, `删除${side}`)).toBeVisible();
  }
}

test('a new doctor certifies with photos of his papers and enters the app', async ({ page, hospital }) => {
  const doctor = await openAsNewcomer(page, hospital);
  await openForm(page);
  await button(page, '提交').click();
  await toast(page, '请填写所有信息');

  await fillForm(page);
  // Clearing this one box leaves the occupationType 1,2,4 that is expected below, with 3 missing.
  await page.getByRole('checkbox', { name: '注射液处方' }).uncheck();
  await button(page, '上传医师执业证').click();
  await pickPhoto(page, () => button(page, '相册').click());
  await expect(button(page, '查看医师执业证1')).toBeVisible();

  await hint(page, '请输入身份证号').fill(hospital.data.profiles.get(1001)!.idCard);
  await button(page, '提交').click();
  await toast(page, '该身份证号已被其他医生使用，请核对后重试');

  await hint(page, '请输入身份证号').fill(idCard);
  // The hospital stores the form, but its answer does not reach the page. The page has to find out
  // by itself that the form arrived, instead of reporting a failure.
  hospital.api.answerNext('createDoctor', { isAnswerLost: true });
  await button(page, '提交').click();
  await expect(page.getByText('您的注册医生信息已提交，请耐心等待审核')).toBeVisible();
  expect(doctor).toMatchObject({ approvalStatus: 1, doctorName: '白芷若', hospitalName: '杭州仁和医院', occupationType: '1,2,4' });
  const sent = hospital.api.callsOf('createDoctor').at(-1)!;
  expect(sent).toMatchObject({ businessType: 'ZXZL', sex: 2, departmentName: '心血管内科', qualificationUrls: '' });
  const kept = await page.request.get(String(sent.practiceCertificateUrls));
  expect(kept.headers()['content-type']).toBe('image/jpeg');

  await button(page, '确定').click();
  await expect(page.getByText('医生信息审核中…')).toBeVisible();
});

test('a saved form comes back for its own doctor only', async ({ page, hospital }) => {
  const doctor = await openAsNewcomer(page, hospital);
  await openForm(page);
  await hint(page, '请输入身份证号').fill(idCard);
  await page.getByRole('checkbox', { name: '西药处方' }).uncheck();
  await button(page, '临时保存').click();
  await toast(page, '保存成功');

  await page.reload();
  await openForm(page);
  await expect(hint(page, '请输入身份证号')).toHaveValue(idCard);
  await expect(page.getByRole('radio', { name: '女' })).toBeChecked();
  await expect(page.getByRole('checkbox', { name: '西药处方' })).not.toBeChecked();

  const other = { ...doctor, id: 1099, token: 'token-1099', mobile: '13800000099' };
  hospital.data.doctors.push(other);
  // Encoded twice because the stored value is a JSON string that itself holds the user's JSON.
  // Swapping the user here avoids a sign-out, which might clear the draft and hide whether it is
  // tied to its owner.
  await page.evaluate((user) => localStorage.setItem('CapacitorStorage.user_info', JSON.stringify(JSON.stringify(user))), other);
  await page.reload();
  await openForm(page);
  await expect(hint(page, '请输入身份证号')).toHaveValue('');
  await expect(page.getByRole('checkbox', { name: '西药处方' })).toBeChecked();
});

test('neither the back arrow nor an expired sign-in costs what was filled in', async ({ page, hospital }) => {
  await openAsNewcomer(page, hospital);
  await openForm(page);
  await hint(page, '请输入您的姓名').fill('白芷若');
  await button(page, '返回').click();
  await openForm(page);
  await expect(hint(page, '请输入您的姓名')).toHaveValue('白芷若');

  await hint(page, '请输入您的简介').fill('从事心血管内科临床工作十年');
  // Code 2010 makes the app ask for a new sign-in. It must be queued before the hospital name is
  // typed, because typing sends the search.
  hospital.api.answerNext('masterData/queryMdSearching', { code: 2010 });
  await page.getByRole('button', { name: '请输入您的医院' }).click();
  await hint(page, '输入医院').fill('仁和');
  await page.getByRole('textbox', { name: '手机号码' }).fill('13800000002');
  await page.getByText('获取验证码').click();
  await expect.poll(() => hospital.data.signIn.codes.get('13800000002')).toBeTruthy();
  await hint(page, '请输入验证码').fill(hospital.data.signIn.codes.get('13800000002')!);
  await page.getByRole('checkbox').check();
  await button(page, '登录').click();
  await expect(hint(page, '请输入您的简介')).toHaveValue('从事心血管内科临床工作十年');
});

test('a form that is being handed in can be neither changed nor sent twice', async ({ page, hospital }) => {
  await openAsNewcomer(page, hospital);
  await openForm(page);
  await fillForm(page);
  // The delay leaves 1.5 seconds to tap and type while the form is locked; the error then ends the
  // attempt and has to unlock it.
  hospital.api.answerNext('createDoctor', { delayMs: 1500, code: 500, msg: '系统繁忙' });
  await tapTwice(button(page, '提交'));
  // A forced click skips Playwright's checks that the field can be clicked, and the keyboard types
  // wherever the focus is. Using fill would wait until the field is editable and prove nothing
  // about the lock.
  await hint(page, '请输入您的姓名').click({ force: true });
  await page.keyboard.type('改');
  await toast(page, '系统繁忙');
  await expect(hint(page, '请输入您的姓名')).toHaveValue('白芷若');
  expect(hospital.api.callsOf('createDoctor')).toHaveLength(1);
  await hint(page, '请输入您的姓名').fill('白芷');
  await button(page, '提交').click();
  await expect(page.getByText('您的注册医生信息已提交，请耐心等待审核')).toBeVisible();
  expect(hospital.api.callsOf('createDoctor').at(-1)).toMatchObject({ doctorName: '白芷' });
});

test('a correction that comes after the server has the form is not called submitted', async ({ page, hospital }) => {
  const doctor = await openAsNewcomer(page, hospital);
  await openForm(page);
  await fillForm(page);
  hospital.api.answerNext('createDoctor', { isAnswerLost: true });
  // It is asked before the form leaves, and afterwards what became of it.
  hospital.api.answerNext('getDoctorAccountInfo', {});
  // Queued answers are used in order: the empty one lets the first question pass normally and this
  // one makes the second fail, so the page cannot learn that its form arrived.
  hospital.api.answerNext('getDoctorAccountInfo', { status: 500 });
  await button(page, '提交').click();
  await toast(page, '网络连接不可用，请稍后重试');
  await hint(page, '请输入您的姓名').fill('白芷');
  await button(page, '提交').click();
  await toast(page, '上次提交的认证资料已经送达，现在不能修改');
  expect(doctor.doctorName).toBe('白芷若');
  // With the delivered name back in place, the form no longer differs from what the hospital
  // holds, and submitting it counts as done.
  await hint(page, '请输入您的姓名').fill('白芷若');
  await button(page, '提交').click();
  await expect(page.getByText('您的注册医生信息已提交，请耐心等待审核')).toBeVisible();
});

test('a saved upgrade comes back until it is handed in, and none starts without the profile', async ({ page, hospital }) => {
  hospital.data.doctors[0]!.showPromotionBtn = true;
  await openAs(page, hospital);
  hospital.api.answerNext('getDoctorAccountInfo', { status: 500 });
  await button(page, '升级认证').click();
  // A success without a profile in it, given once. The first retry therefore still has nothing to
  // show, and the second one gets the real profile.
  await page.route('**/getDoctorAccountInfo', (route) => route.fulfill({ json: { code: 0, msg: '' } }), { times: 1 });
  await button(page, '请重试').click();
  await button(page, '请重试').click();
  const goodAt = hint(page, '请输入您的擅长');
  await expect(goodAt).not.toHaveValue('');
  await goodAt.fill('心力衰竭');
  await button(page, '临时保存').click();
  await toast(page, '保存成功');
  await page.reload();

  await button(page, '升级认证').click();
  await expect(goodAt).toHaveValue('心力衰竭');
  await button(page, '提交').click();
  await expect(page.getByRole('heading', { name: '医生认证' })).toHaveCount(0);

  // The profile now says 高血压 while the draft said 心力衰竭, so the next opening shows which one is
  // used. A draft that outlived its submission would bring back the old text.
  Object.assign(hospital.data.profiles.get(1001)!, { promotionAuditStatus: 3, goodAt: '高血压' });
  await button(page, '升级认证').click();
  await expect(goodAt).toHaveValue('高血压');
});

test('a hospital that is missing is added, and never with a district of another province', async ({ page, hospital }) => {
  await openAsNewcomer(page, hospital);
  await openForm(page);
  await page.getByRole('button', { name: '请输入您的医院' }).click();
  await hint(page, '输入医院').fill('临湖');
  await button(page, '请添加医院名称').click();
  await button(page, '保存').click();
  await toast(page, '请输入医院名称');

  // Placeholders match by substring, so 请输入 can find several fields; the one for the new name is
  // the last.
  await hint(page, '请输入').last().fill('余姚临湖医院');
  await page.getByRole('button', { name: '医院地址' }).click();
  await button(page, '江苏省').click();
  await button(page, '苏州市').click();
  await expect(button(page, '昆山市')).toBeVisible();
  // Another province is chosen while the districts of 苏州市 are on show. They have to vanish, or 昆山市
  // could be saved under 浙江省.
  await button(page, '浙江省').click();
  await expect(button(page, '昆山市')).toHaveCount(0);
  await button(page, '宁波市').click();
  await button(page, '余姚市').click();
  await expect(page.getByText('浙江省 宁波市 余姚市')).toBeVisible();
  hospital.api.answerNext('masterData/masterDataReport', { isAnswerLost: true });
  await button(page, '保存').click();
  await expect(page.getByRole('button', { name: '余姚临湖医院' })).toBeVisible();
  expect(hospital.data.institutions.at(-1)).toMatchObject({ name: '余姚临湖医院' });
});

test('the hospitals shown are those of the newest text, whichever answer comes last', async ({ page, hospital }) => {
  await openAsNewcomer(page, hospital);
  await openForm(page);
  await page.getByRole('button', { name: '请输入您的医院' }).click();
  // The search for 上海 is held back by 800 ms and the one for 成都 is not, so the older answer comes
  // in last.
  hospital.api.answerNext('masterData/queryMdSearching', { delayMs: 800 });
  await hint(page, '输入医院').fill('上海');
  await hint(page, '输入医院').fill('成都');
  await expect(button(page, '成都锦江华康医院')).toBeVisible();
  await expect(page.getByText('加载中...')).toHaveCount(0);
  // Looked for again, because the first look can succeed before the delayed answer has come.
  await expect(button(page, '成都锦江华康医院')).toBeVisible();
});

test('a certified doctor hands in the certificate that is missing, then asks for an upgrade and waits', async ({ page, hospital }) => {
  hospital.data.doctors[0]!.showPromotionBtn = true;
  hospital.data.profiles.get(1001)!.qualificationUrls = '';
  const doctor = await openAs(page, hospital);
  hospital.api.answerNext('getDoctorAccountInfo', { status: 500 });
  await button(page, '去补充').click();
  await button(page, '请重试').click();
  await expect(button(page, '查看医师执业证1')).toBeVisible();
  await button(page, '提交').click();
  await toast(page, '请上传所有的证件');
  await button(page, '上传医师资格证').click();
  await pickPhoto(page, () => button(page, '相册').click());
  await expect(button(page, '查看医师资格证1')).toBeVisible();
  await button(page, '返回').click();
  await button(page, '取消').click();
  await button(page, '提交').click();
  await expect(page.getByText('补充资料')).toHaveCount(0);
  expect(hospital.data.profiles.get(doctor.id)!.qualificationUrls).toContain('/storage/');

  await button(page, '升级认证').click();
  await expect(hint(page, '请输入您的姓名')).toHaveValue(doctor.doctorName);
  await button(page, '提交').click();
  await expect(page.getByRole('heading', { name: '医生认证' })).toHaveCount(0);
  // The whole list is compared, so this also proves that the certificate handed in earlier did not
  // go through updateDoctor.
  expect(hospital.api.callsOf('updateDoctor')).toEqual([expect.objectContaining({ type: 'PROMOTION', hospitalId: '', departmentCode: '' })]);

  await button(page, '升级认证').click();
  await expect(page.getByText('医生信息审核中', { exact: true })).toBeVisible();
  await expect(button(page, '提交')).toHaveCount(0);
  await expect(page.getByRole('textbox', { name: '姓名' })).toBeDisabled();
});
