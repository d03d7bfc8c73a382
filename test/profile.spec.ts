/*
 * Fills in the pages where a doctor certifies himself or edits his profile, and checks which
 * fields reach the hospital. The simulated hospital records the forms it receives, so the tests
 * look at what was sent, including fields that must be absent, besides the messages on the screen.
 * Reloading the page stands for a restart of the app, after which unfinished input must still be
 * there.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { tapTwice } from './fixture';
import { pickPhoto } from './photo';
import { expect, openAs, push, start, test } from './sources';

/**
 * Entering this number selects 男, and the other choice then has no effect.
 */
const man = '330106199003124518';

/**
 * Exact, because the name of one button can be part of another, as with 拍摄人像面 and 删除拍摄人像面.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const hint = (page: Page, text: string) => page.getByPlaceholder(text);
const toast = (page: Page, text: string) => expect(page.getByRole('alert').getByText(text)).toBeVisible();
const sent = (hospital: Hospital) => hospital.api.callsOf('updateDoctor');

async function pickAvatar(page: Page): Promise<void> {
  await button(page, '更换头像').click();
  await pickPhoto(page, () => button(page, '从相册选择').click());
}

/**
 * The button for deleting appears once the picture is in place, so waiting for it keeps the next
 * step from running ahead of the upload.
 */
async function photograph(page: Page, side: string): Promise<void> {
  await pickPhoto(page, () => button(page, side).click());
  await expect(button(page, `删除${side}`)).toBeVisible();
}

test('a rejected certification is corrected and handed in again', async ({ page, hospital }) => {
  const doctor = await openAs(page, hospital, '13800000003');
  await button(page, '重新提交').click();
  await hint(page, '请输入身份证号').fill(man);
  await expect(page.getByRole('radio', { name: '男' })).toBeChecked();
  // The click is allowed but changes nothing, since the sex follows from the number above.
  await page.getByRole('radio', { name: '女' }).click();
  await expect(page.getByRole('radio', { name: '男' })).toBeChecked();

  await pickAvatar(page);
  await page.getByRole('tab', { name: '职业信息' }).click();
  // Leaves the third kind of prescription out, which is why the form is expected to carry 1,2,4.
  await page.getByRole('checkbox', { name: '注射液处方' }).uncheck();
  // Without its two pictures the form is refused, and the earlier ones may not slip in unnoticed.
  await button(page, '删除拍摄人像面').click();
  await button(page, '删除拍摄国徽面').click();
  await button(page, '保存').click();
  await toast(page, '请填写所有的信息');
  // Taken in the opposite order to their removal. The form must still have a separate address for
  // each side.
  await photograph(page, '拍摄国徽面');
  await photograph(page, '拍摄人像面');

  // What was begun survives a restart, and a lost answer too.
  await page.reload();
  await button(page, '重新提交').click();
  await expect(hint(page, '请输入身份证号')).toHaveValue(man);
  hospital.api.answerNext('updateDoctor', { status: 500 });
  await button(page, '保存').click();
  await toast(page, '网络连接不可用，请稍后重试');
  // A second tap 60 ms after the first must not hand the form in again.
  await tapTwice(button(page, '保存'), { delay: 60 });
  await expect(page.getByText('医生信息审核中…')).toBeVisible();

  // One call is recorded, although the button was pressed three times.
  expect(sent(hospital)).toHaveLength(1);
  const [form] = sent(hospital);
  expect(form).toMatchObject({ type: 'RESUBMIT', doctorName: '周明远', sex: 1, idCard: man, occupationType: '1,2,4' });
  expect(form!.idpUrl).not.toBe(form!.idnUrl);
  expect(doctor.approvalStatus).toBe(1);
});

test('a certified doctor changes his practice, not who he is, and can let go of his changes', async ({ page, hospital }) => {
  // A short number, to see how it is masked: the first three characters and the last two stay
  // readable.
  hospital.data.profiles.get(1001)!.idCard = 'E1234';
  await start(page, hospital);
  await push(page, '/pageMyInfoSetting', false);
  await expect(page.getByText('E12************34')).toBeVisible();
  await expect(page.getByRole('radio', { name: '女' })).toBeChecked();
  await expect(page.getByRole('radio', { name: '男' })).toBeDisabled();

  const goodAt = hint(page, '请输入您的擅长');
  // Kept to compare with after the change has been thrown away.
  const before = await goodAt.inputValue();
  await goodAt.fill('心力衰竭');
  // After a restart his change stands over what the hospital has by now.
  hospital.data.profiles.get(1001)!.introduction = '心血管内科副主任';
  await page.reload();
  await push(page, '/pageMyInfoSetting', false);
  await expect(goodAt).toHaveValue('心力衰竭');
  // He didn't touch this field, so it follows the hospital even though a stored draft is open.
  await expect(hint(page, '请输入您的简介')).toHaveValue('心血管内科副主任');
  // Going back asks, and confirming drops the draft. The page opened next shows the old text
  // again.
  await button(page, '返回').click();
  await button(page, '确定').click();
  await expect(goodAt).toHaveCount(0);
  await push(page, '/pageMyInfoSetting', false);
  await expect(goodAt).toHaveValue(before);

  await page.getByRole('button', { name: '医院' }).click();
  await hint(page, '输入医院').fill('成都');
  await button(page, '成都锦江华康医院').click();
  await button(page, '保存').click();
  await expect(goodAt).toHaveCount(0);
  const [form] = sent(hospital);
  // The id only has to contain a digit. The department's code is expected to be empty after the
  // change of hospital.
  expect(form).toMatchObject({ hospitalName: '成都锦江华康医院', hospitalId: expect.stringMatching(/\d/), departmentCode: '' });
  // Who he is was settled by the certification, so these fields may not be sent at all, not even
  // unchanged.
  for (const key of ['type', 'doctorName', 'sex', 'idCard']) expect(form).not.toHaveProperty(key);
});

test('a consulting-room doctor certifies with little, and a woman stays one', async ({ page, hospital }) => {
  // The kind of tenant decides which form the doctor gets, so it is set before he signs in.
  hospital.data.tenantBusinessTypes[1] = ['WLZS'];
  hospital.data.doctors.find(({ mobile }) => mobile === '13800000002')!.agreementStatus = 2;
  const doctor = await openAs(page, hospital, '13800000002');
  await button(page, '去完善》').click();
  await hint(page, '请输入姓名').fill('白芷若');
  await page.getByRole('radio', { name: '女' }).click();
  // Saving for later works with most fields empty, whereas handing in below insists on the
  // required ones.
  await button(page, '临时保存').click();
  await toast(page, '保存成功');
  await page.reload();
  await button(page, '去完善》').click();
  await expect(hint(page, '请输入姓名')).toHaveValue('白芷若');
  await button(page, '提交').click();
  await toast(page, '请填写所有必填信息');

  await pickAvatar(page);
  await page.getByRole('button', { name: '请输入您的医院' }).click();
  await hint(page, '输入医院').fill('仁和');
  await button(page, '杭州仁和医院').click();
  await page.getByRole('button', { name: '请输入您的科室' }).click();
  await hint(page, '输入科室').fill('心血管');
  await button(page, '心血管内科').click();
  await page.getByRole('button', { name: '请输入您的职称' }).click();
  await page.getByRole('option', { name: '主治医师', exact: true }).click();
  await button(page, '提交').click();
  await expect(button(page, '工作室')).toBeVisible();
  const [form] = hospital.api.callsOf('createDoctor');
  // The identity number is empty, so the sex can come only from her own choice before the reload.
  expect(form).toMatchObject({ businessType: 'WLZS', sex: 2, idCard: '', departmentName: '心血管内科' });
  // These belong to the fuller form and must be absent here rather than empty.
  for (const key of ['occupationType', 'hospitalId', 'departmentCode']) expect(form).not.toHaveProperty(key);
  expect(doctor.approvalStatus).toBe(1);
});

test('a consulting-room profile under review can only be read', async ({ page, hospital }) => {
  hospital.data.profiles.get(1001)!.promotionAuditStatus = 1;
  await start(page, hospital);
  await push(page, '/pageConsultInfoSetting', { isLogin: false, onBackType: 'pop' });
  // The disabled field shows that the form has loaded, which gives the missing button its meaning.
  await expect(page.getByRole('textbox', { name: '姓名' })).toBeDisabled();
  await expect(button(page, '提交')).toHaveCount(0);
});

test('back on the own page goes through its web pages, then closes it', async ({ page, hospital }) => {
  await start(page, hospital);
  await push(page, 'me_detail', undefined);
  const web = page.frameLocator('iframe');
  await expect(web.getByRole('heading', { name: '林若溪' })).toBeVisible();
  // The web page has no earlier page of its own to return to, so this one step closes the frame.
  await button(page, '返回').click();
  await expect(page.locator('iframe')).toHaveCount(0);
});
