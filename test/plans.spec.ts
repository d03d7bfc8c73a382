/*
 * Drives the page for disease management plans in a real browser against a simulated hospital,
 * then compares what the doctor sees with what the hospital has stored. The tests share small
 * steps that open the page, choose the patient, add a diagnosis and answer a dialog. A failing or
 * slow answer is queued on the hospital before the tap that sends the request, since it is meant
 * for the next matching call. The simulated data is changed and read directly, so a test can play
 * the pharmacist or another phone without going through the screen.
 */
import type { Page } from '@playwright/test';
import type { Doctor } from '../hospital/data';
import type { Hospital } from '../hospital/Hospital';
import { goBack, shown, swipe, tapTwice } from './fixture';
import { count, find, signInAgain, tap } from './prescribing';
import { expect, push, start, test } from './sources';

const dialog = (page: Page) => page.getByRole('dialog');
/**
 * The exact name matters because Playwright otherwise accepts a button whose name merely contains
 * the text.
 */
const answer = (page: Page, button: string) => dialog(page).getByRole('button', { name: button, exact: true }).click();
/**
 * The label and currency sign belong to the text that is looked for. Without them 3.77 would also
 * be found within 53.77.
 */
const income = (page: Page, yuan: string) => expect(shown(page).getByText(`服务收入：¥ ${yuan}`)).toBeVisible();
const chip = (page: Page, illness: string) => shown(page).locator('.red-dot').filter({ hasText: illness });

/**
 * Also serves as a restart: called again within a test, it starts the app anew on the same
 * hospital, so what is still there afterwards must have been stored.
 */
async function openPlan(page: Page, hospital: Hospital): Promise<void> {
  // With an infinite delay the review doesn't come by itself. A prescription keeps its state until
  // the test calls reject or issue.
  hospital.data.prescriptions.reviewAfterMs = Infinity;
  await start(page, hospital);
  await push(page, '/pageIpmIllnessPlanningPage', undefined);
}

/**
 * Waiting for the patient's line at the end makes sure that the choice has reached the plan before
 * the next step builds on it.
 */
async function choosePatient(page: Page): Promise<void> {
  await tap(page, '随诊患者');
  await tap(page, /^陈思远/);
  await expect(shown(page).getByText('就诊人：陈思远（男｜35岁）')).toBeVisible();
}

/**
 * Ends with the tap on the search result. What follows differs, a dialog that offers templates, a
 * notice of a duplicate or a network error, so the caller has to deal with it.
 */
async function diagnose(page: Page, illness: string): Promise<void> {
  await tap(page, '+ 添加诊断');
  await find(page, illness);
}

/** The medicine box offers the platform's templates here; its other pages give the doctor's own. */
async function pickOwnTemplate(page: Page, id: number): Promise<void> {
  await tap(page, '使用模板');
  // The function runs inside the browser and can't see the variables of the test, so the id is
  // handed over as an argument.
  await page.evaluate(async (wanted) => {
    const { apiClientPrescriptionManager } = await window.source('/src/api_repository/index.ts');
    const { nav } = await window.source('/src/core/navigation/index.ts');
    const { data } = await apiClientPrescriptionManager.prescriptionTemplateList(1, '001');
    // Closing the top page with a template as its result is what the plan page receives as the
    // choice. If no template has the id, the result is undefined.
    nav.topPage?.close(data?.data?.find((template) => template.id === wanted));
  }, id);
}

test('a plan from own and system templates is priced to the cent, signed and sent', async ({ page, hospital }) => {
  const template = hospital.data.managementPlans.find(({ name }) => name === '原发性高血压联合降压方案')!;
  // The figures are chosen so that rounding shows. A tenth of 1255 is 125.5, so two packs give 251
  // and three give 376.5. Rounding each pack first would give 252 and 378, and the incomes
  // expected below would be off by a cent.
  const rates = { price: 1255, rewardRatio: 10, salesTaxRate: 13, drugAmount: 1, perDosage: '0.5' };
  // Changes the hospital's own template in place, before the app loads it.
  for (const line of template.drugTemplateRespList) Object.assign(line, rates);
  await openPlan(page, hospital);
  await choosePatient(page);

  await pickOwnTemplate(page, 601);
  // Declines what the dialog offers, so the two drugs of the doctor's own template stand without a
  // plan and the income stays at 0.
  await answer(page, '关闭');
  await expect(shown(page).getByText('暂无管理计划')).toBeVisible();
  await expect(shown(page).locator('.drug-card')).toHaveCount(2);
  await income(page, '0');

  await tap(page, '使用模板');
  await shown(page).locator('.template-card').filter({ hasText: '硝苯地平' }).click();
  await answer(page, '确认');
  await expect(shown(page).getByText(template.name)).toBeVisible();
  // The service fee of 50 plus 2.51, which is a tenth of 12.55 for each of two packs.
  await income(page, '52.51');
  // Two packs at 12.55 with 13 percent tax come to 28.363, shown as 28.36. The service fee isn't
  // part of this sum.
  await expect(shown(page).getByText('患者预计支付：28.36 ')).toBeVisible();

  await tap(page, /^缬沙坦胶囊/);
  const more = dialog(page).getByRole('group', { name: '数量' }).getByRole('button', { name: '增加' });
  // Two taps take the amount from 1 to 3.
  await more.click();
  await more.click();
  await dialog(page).getByRole('button', { name: '频次' }).click();
  await page.getByRole('option', { name: '每日两次' }).click();
  // A course of zero days is refused and the dialog stays open, so the correct number can be typed
  // into the same field.
  await dialog(page).getByRole('textbox', { name: '服药周期' }).fill('00');
  await answer(page, '确认');
  await expect(page.getByText('请输入准确的服药周期')).toBeVisible();
  await dialog(page).getByRole('textbox', { name: '服药周期' }).fill('21');
  await answer(page, '确认');
  // The dialog must be gone before the swipe, which works by screen coordinates and would
  // otherwise land on it.
  await expect(dialog(page)).toHaveCount(0);
  const dropped = shown(page).locator('.adm-swipe-action').filter({ hasText: '硝苯地平' });
  // The bounding box is measured from the visible part of the page, so the row has to be scrolled
  // there before its position is read. The swipe then runs leftwards, 20 pixels below the row's
  // top edge, and uncovers the delete button.
  await dropped.scrollIntoViewIfNeeded();
  await swipe(page, 300, 100, (await dropped.boundingBox())!.y + 20);
  await dropped.getByText('删除').click();
  // One drug is left with three packs: 3 × 1.255 is 3.765, rounded to 3.77, plus the fee of 50.
  await income(page, '53.77');
  // Switching the service off takes away the 50 and leaves the share from the drugs. It is
  // switched on again below, because the plan is expected to arrive with its service enabled.
  await shown(page).getByRole('switch', { name: '管理服务' }).click();
  await income(page, '3.77');
  await shown(page).getByRole('switch', { name: '管理服务' }).click();

  await shown(page).getByRole('textbox', { name: '补充说明' }).fill('低盐饮食');
  // This box is why the drugs are looked for among the doctor's templates at the end, besides the
  // prescription itself.
  await shown(page).getByRole('checkbox', { name: '保存为' }).click();
  await tap(page, '服务收入：');
  await expect(dialog(page)).toContainText('管理计划服务费¥50管理计划推广费¥3.77');
  await answer(page, '生成管理计划');
  await expect(shown(page).getByText('低盐饮食')).toBeVisible();
  await tap(page, '处方签名');
  // The signature page is a web page in a frame, which locators of the outer page don't reach
  // into.
  const sign = page.frameLocator('iframe').getByRole('button', { name: '确认签名' });
  await expect(sign).toBeVisible();
  await sign.click();
  await page.frameLocator('iframe').getByRole('button', { name: '发送给患者' }).click();
  await expect(page.getByText('发送成功')).toBeVisible();

  const { patientId } = hospital.data.patients.named('陈思远');
  const line = { drugName: '缬沙坦胶囊', drugAmount: 3, frequency: '每日两次', perDosage: '0.5', medicationCycle: 21 };
  // Extra properties are ignored, but arrays must have the same length. The single line therefore
  // also proves that the deleted drug didn't reach the hospital.
  expect(hospital.data.prescriptions.all.at(-1)).toMatchObject({
    patientId,
    description: '低盐饮食',
    diagnosisIcdList: [{ diseaseCode: 'I10.x00' }],
    list: [line],
    plan: { planId: template.id, serveStatus: 'ENABLE', isSent: true },
  });
  expect(hospital.data.prescriptionTemplates.at(-1)).toMatchObject({ type: '001', drugTemplateRespList: [line] });
});

test('no failure costs the doctor what he has put together', async ({ page, hospital }) => {
  await openPlan(page, hospital);
  // The page checks one thing after another: first the patient, then, further down, whether there
  // is a template or a drug.
  await tap(page, '生成管理计划');
  await expect(page.getByText('请选择患者')).toBeVisible();
  await choosePatient(page);
  // Adding a diagnosis asks the hospital for matching plans. When that request fails the diagnosis
  // isn't added, so trying again doesn't count as a duplicate.
  hospital.api.answerNext('cdm/list', { status: 500 });
  await diagnose(page, '原发性高血压');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await expect(chip(page, '原发性高血压')).toHaveCount(0);
  await diagnose(page, '原发性高血压');
  // Closing the offer of templates keeps the diagnosis but brings no drugs, which the check for
  // drugs below relies on.
  await answer(page, '关闭');
  await expect(chip(page, '原发性高血压')).toBeVisible();
  await diagnose(page, '原发性高血压');
  await expect(page.getByText('诊断重复')).toBeVisible();
  await tap(page, '生成管理计划');
  await expect(page.getByText('请添加模板或药品')).toBeVisible();

  await diagnose(page, '高脂血症');
  // Taking the offered template puts its diagnosis in place of the one that was there.
  await answer(page, '选择');
  await expect(chip(page, '原发性高血压')).toHaveCount(0);
  hospital.api.answerNext('cdm/create', { status: 500 });
  await tap(page, '生成管理计划');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // The hospital has no list that would tell whether it has the plan.
  hospital.api.answerNext('cdm/create', { code: 1, msg: '药品库存不足' });
  // The failed attempt before this one may have reached the hospital, so the app asks before it
  // sends again. The queued refusal answers the request that follows the confirmation.
  await tap(page, '生成管理计划');
  await expect(dialog(page)).toContainText('可能已经成功');
  await answer(page, '确定');
  await expect(page.getByText('药品库存不足')).toBeVisible();
  // A success without data leaves nothing to sign. The answer is given by the browser's route, so
  // this request doesn't reach the simulated hospital, and it applies once.
  await page.route('**/cdm/create', (route) => route.fulfill({ json: { code: 0, msg: '', data: null } }), { times: 1 });
  await tap(page, '生成管理计划');
  await expect(page.getByText('暂时无法签名，请稍后重试')).toBeVisible();
  await expect(chip(page, '高脂血症')).toBeVisible();
  const before = hospital.data.prescriptions.all.length;
  // The delay keeps the first request under way while the second tap comes 30 ms later. The count
  // at the end shows that the two taps made one prescription.
  hospital.api.answerNext('cdm/create', { delayMs: 300 });
  await tapTwice(shown(page).getByRole('button', { name: '生成管理计划' }), { delay: 30 });
  await expect(shown(page).getByRole('button', { name: '处方签名' })).toBeVisible();
  await goBack(page);
  await expect(chip(page, '高脂血症')).toBeVisible();
  expect(hospital.data.prescriptions.all).toHaveLength(before + 1);
});

test('a plan survives the back key, a restart and an expired sign-in', async ({ page, hospital }) => {
  await openPlan(page, hospital);
  await diagnose(page, '感冒病');
  await answer(page, '选择');
  const herbs = shown(page).locator('.adm-swipe-action');
  // The edit button lies behind the row and has to be swiped into view each time, since the page
  // is opened anew in between.
  const editHerbs = async () => {
    await herbs.scrollIntoViewIfNeeded();
    await swipe(page, 300, 100, (await herbs.boundingBox())!.y + 20);
    await herbs.getByText('编辑').click();
  };
  await editHerbs();
  // A locator is looked up again at each use, so this one also serves for the editors opened
  // later.
  const doses = shown(page).getByRole('group', { name: '剂数' });
  await expect(doses).toContainText('5');
  // Two more than the template's 5, left unconfirmed, so the 7 after the restart can only come
  // from a stored draft.
  await count(page, '剂数', 2);
  await openPlan(page, hospital);
  await editHerbs();
  await expect(doses).toContainText('7');

  // Half-changed herbs are for this patient alone.
  await openPlan(page, hospital);
  await choosePatient(page);
  await editHerbs();
  await expect(doses).toContainText('5');
  await goBack(page);
  await expect(chip(page, '感冒病')).toBeVisible();
  // The button stays in the document when the row slides back, so the check is whether it can be
  // seen, not whether it exists.
  await expect(herbs.getByText('编辑')).not.toBeInViewport();

  // What was written for one patient goes to another only when the doctor says so.
  const turnTo = async (name: RegExp, choice: string) => {
    await tap(page, '随诊患者');
    await tap(page, name);
    await answer(page, choice);
    await expect(shown(page).getByText(name)).toBeVisible();
  };
  await shown(page).getByRole('textbox', { name: '补充说明' }).fill('肾功能差，剂量减半');
  await turnTo(/曹娟/, '保留');
  await expect(chip(page, '感冒病')).toBeVisible();
  await turnTo(/陈思远/, '清空');
  await expect(chip(page, '感冒病')).toHaveCount(0);
  await expect(shown(page).getByRole('textbox', { name: '补充说明' })).toHaveValue('');
  await diagnose(page, '感冒病');
  await answer(page, '选择');

  // While the swiped row still moves back, the key is meant for it.
  await expect(async () => {
    // A single press may be used up by the row that is still closing, so the press is repeated
    // until the dialog appears. The short timeout keeps the attempts quick.
    await page.goBack();
    await expect(dialog(page)).toBeVisible({ timeout: 500 });
  }).toPass();
  await answer(page, '取消');
  // This code stands for an expired sign-in: the doctor lands on the sign-in page and the plan
  // must wait for him there.
  hospital.api.answerNext('cdm/create', { code: 1008 });
  await tap(page, '生成管理计划');
  await signInAgain(page, hospital);
  await push(page, '/pageIpmIllnessPlanningPage', undefined);
  await expect(chip(page, '感冒病')).toBeVisible();
  await tap(page, '生成管理计划');
  await expect(shown(page).getByRole('button', { name: '处方签名' })).toBeVisible();
  // The first step leaves the page for signing and the second leaves the plan page. No question
  // may come up now, because the plan is already with the hospital.
  await goBack(page);
  await goBack(page);
  await expect(page.getByRole('heading', { name: '制定疾病管理计划' })).toHaveCount(0);
});

test('a slow plan is signed when the doctor comes back for it, not over what he has gone to meanwhile', async ({ page, hospital }) => {
  await openPlan(page, hospital);
  await choosePatient(page);
  await diagnose(page, '高脂血症');
  await answer(page, '选择');
  // Long enough to reach the settings page before the answer is back.
  hospital.api.answerNext('cdm/create', { delayMs: 800 });
  await tap(page, '生成管理计划');
  await push(page, '/setting', undefined);
  await expect.poll(() => hospital.data.prescriptions.all.at(-1)!.plan).toBeTruthy();
  // Gives a signature page that opened too late time to appear. Checked at once, the settings page
  // would be in sight either way.
  await page.waitForTimeout(500);
  await expect(shown(page).getByText('退出当前账号')).toBeVisible();
  await goBack(page);
  await expect(shown(page).getByText('陈思远的处方待签名')).toBeVisible();
});

test('a plan is found again until its patient has it, and not made twice without a question', async ({ page, hospital }) => {
  const make = async () => {
    await choosePatient(page);
    await diagnose(page, '高脂血症');
    await answer(page, '选择');
    await tap(page, '生成管理计划');
  };
  // Puts together a whole second plan and then declines to create it, so the number of
  // prescriptions must stay the same. The last part of the test counts them.
  const isAskedAboutAnother = async () => {
    await make();
    await expect(dialog(page)).toContainText('陈思远已有未发送的处方，仍要另外生成？');
    await answer(page, '取消');
  };
  const send = () => page.frameLocator('iframe').getByRole('button', { name: '发送给患者' }).click();
  // Signs out, makes sure that the patient's name is gone from the browser's storage, and signs in
  // as the given doctor. The wait for the plan page at the end matters to callers who then expect
  // a notice to be absent.
  const changeDoctor = async (next: Doctor) => {
    await push(page, '/setting', undefined);
    await tap(page, '退出当前账号');
    await answer(page, '确定');
    await expect(page.getByRole('heading', { name: '欢迎登录Nuvarel' })).toBeVisible();
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('陈思远');
    await signInAgain(page, hospital, next);
    await push(page, '/pageIpmIllnessPlanningPage', undefined);
    await expect(shown(page).getByRole('button', { name: '随诊患者' })).toBeVisible();
  };
  await openPlan(page, hospital);
  await make();
  await expect(shown(page).getByRole('button', { name: '处方签名' })).toBeVisible();
  // This is the hospital's own array and not a copy, so it shows later prescriptions too. The
  // length is a plain number and stays as it was after the first plan.
  const { all } = hospital.data.prescriptions;
  const before = all.length;

  await openPlan(page, hospital);
  await expect(chip(page, '高脂血症')).toHaveCount(0);
  await isAskedAboutAnother();
  // One empty answer makes the prescription look expired. Its notice must stay on the page,
  // because the same tap is repeated right after it and succeeds.
  await page.route('**/getPrescriptionOrder*', (route) => route.fulfill({ json: { code: 0, msg: '', data: null } }), { times: 1 });
  await tap(page, /陈思远的处方待签名/);
  await expect(page.getByText('处方已失效')).toBeVisible();
  await tap(page, /陈思远的处方待签名/);
  await tap(page, '处方签名');
  await page.frameLocator('iframe').getByRole('button', { name: '确认签名' }).click();
  await expect(page.frameLocator('iframe').getByText('签署成功')).toBeVisible();
  // Leaving after the signature but before sending must turn the notice from waiting to be signed
  // into waiting to be sent.
  await openPlan(page, hospital);
  await expect(shown(page).getByText('陈思远的处方待发送')).toBeVisible();

  const [first, , , other] = hospital.data.doctors;
  await changeDoctor(other!);
  await expect(shown(page).getByText('处方待发送')).toHaveCount(0);
  // The verdict falls while another doctor is signed in, so the first one can learn of it only
  // from the hospital when he returns.
  hospital.data.prescriptions.reject(all.at(-1)!, '剂量过大');
  await changeDoctor(first!);
  await expect(shown(page).getByText('陈思远的处方被驳回')).toBeVisible();
  hospital.data.prescriptions.issue(all.at(-1)!);
  await isAskedAboutAnother();
  // The hospital carries out the sending and only its answer is lost. The app can't tell this from
  // a failure, so the second attempt asks first.
  hospital.api.answerNext('cdm/sendRpMsg', { isAnswerLost: true });
  await tap(page, /陈思远的处方待发送/);
  await send();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await goBack(page);
  await tap(page, /陈思远的处方待发送/);
  await send();
  await expect(dialog(page)).toContainText('可能已经成功');
  await answer(page, '确定');
  await expect(page.getByText('发送成功')).toBeVisible();
  expect(all).toHaveLength(before);
  expect(all.at(-1)!.plan!.isSent).toBe(true);

  await push(page, '/pageIpmIllnessPlanningPage', undefined);
  // Waits until the page is there, because a missing list proves nothing while the page is still
  // loading.
  await expect(shown(page).getByRole('button', { name: '随诊患者' })).toBeVisible();
  await expect(shown(page).locator('.unsent-plans')).toHaveCount(0);
});
