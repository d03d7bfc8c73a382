/*
 * Follows herbal prescriptions and their templates from the form into the hospital's data and
 * back. The helpers fill in the form with fixed choices, and inWords turns the saved lines into
 * text that is compared with those same choices. A change in prepare therefore needs the same
 * change in whole. The last tests end the sign-in halfway and check that the unsaved herbs return,
 * but only where they belong.
 */
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import type { Line } from '../hospital/data/prescriptions';
import { goBack, shown, swipe } from './fixture';
import { choose, count, diagnose, find, openPrescribing, signInAgain, startPrescription, tap } from './prescribing';
import { expect, push, start, test } from './sources';

// Set before the tests sign in, since it is the doctor's own record that is changed.
test.beforeEach(({ hospital }) => void (hospital.data.doctors[0]!.occupationType = '1'));

const herb = (page: Page, text: string) => shown(page).locator('.red-dot').filter({ hasText: text });

async function addHerb(page: Page, name: string, amount: number, specialUsage: string): Promise<void> {
  await tap(page, '药品名');
  await find(page, name);
  // The amount begins at 1 and count adds to it: for 4g it is raised 3 times. An amount below 1
  // can't be entered this way.
  await count(page, '数量', amount - 1);
  await choose(page, '小用法', specialUsage);
  await tap(page, '添加');
  await expect(herb(page, `${name} ${amount}g （${specialUsage}）`)).toBeVisible();
}

/** Fills in what holds for all herbs. */
async function prepare(page: Page): Promise<void> {
  await choose(page, '煎制法', '遵医嘱');
  // Anchored at the start, because 小用法 contains 用法 too.
  await choose(page, /^用法/, '水煎内服');
  await choose(page, '频次', '早、晚各一次');
  // Starts from 1 as well, so raising it 4 times gives the 5副 in whole.
  await count(page, '剂数', 4);
  await shown(page).getByRole('textbox', { name: '服药周期' }).fill('10');
  // This tap and the next are saved as the boilCode and boilName that end the text in whole.
  await tap(page, '颗粒');
  await tap(page, '混合分装');
}

const whole = '遵医嘱 水煎内服 早、晚各一次 5副 10天 KL_HD 混合分装';
/**
 * One text for each line, with the fields in the order used by whole. A boilUsage other than 1
 * puts the word false into the text, so the comparison fails visibly.
 */
const inWords = (lines: Line[]) =>
  lines.map(({ drugName, drugAmount, specialUsage, boilUsage, drugUsage, frequency, perDosage, medicationCycle, boilCode, boilName }) =>
    [drugName, drugAmount, specialUsage, boilUsage === 1 && '遵医嘱', drugUsage, frequency, `${perDosage}副`, `${medicationCycle}天`, boilCode, boilName].join(' '),
  );
/**
 * Looks again at each call, so it must be called after the save that is to be checked.
 */
const newest = (hospital: Hospital) => hospital.data.prescriptions.all.at(-1)!;

test('a herbal prescription with its processing comes out of every save as it was written', async ({ page, hospital }) => {
  await startPrescription(page, hospital);
  await addHerb(page, '黄芪', 4, '先煎');
  await addHerb(page, '麻黄', 2, '后下');
  await addHerb(page, '甘草', 3, '冲服');
  await prepare(page);
  await herb(page, '麻黄').getByRole('button', { name: '删除' }).click();
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
  await expect(herb(page, '麻黄')).toHaveCount(0);

  // A herb that was chosen but not added isn't dropped without a word.
  await tap(page, '药品名');
  await find(page, '当归');
  await tap(page, '提交');
  await expect(page.getByText('当归尚未添加，确定提交？')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();

  // 麻黄 was deleted and 当归 never added, so neither may have been saved.
  const lines = [`黄芪 4 先煎 ${whole}`, `甘草 3 冲服 ${whole}`];
  // Waits for the page that follows the save, as the check of the hospital's data below doesn't
  // retry.
  await expect(shown(page).getByText('5副')).toBeVisible();
  expect(inWords(newest(hospital).list)).toEqual(lines);
  await diagnose(page, '不寐病');
  // Leaves, saves and reopens the draft twice with the same status. The second round starts from
  // what the first one wrote, so a field lost in reading or in writing is noticed.
  for (const status of [0, 0]) {
    await goBack(page);
    await page.getByRole('dialog').getByRole('button', { name: '确定' }).click();
    await shown(page).getByRole('button', { name: '继续编辑' }).last().click();
    await expect(herb(page, '甘草 3g')).toBeVisible();
    expect(newest(hospital)).toMatchObject({ status, diagnosisIcdList: [{ diseaseDesc: '不寐病' }] });
    expect(inWords(newest(hospital).list)).toEqual(lines);
  }
});

test('a template is made, changed, used and removed', async ({ page, hospital }) => {
  // The type of herbal templates, the same value that opens their form as cateCode further down.
  const templates = () => hospital.data.prescriptionTemplates.filter(({ type }) => type === '002');
  const cards = shown(page).locator('.template-card');
  // The swipe is given numbers and not a card, so the card with 薄荷 has to lie where it passes. The
  // action is then looked for on that card alone.
  const reveal = async (action: string) => {
    await swipe(page, 300, 100, 200);
    await shown(page).locator('.adm-swipe-action').filter({ hasText: '薄荷' }).getByText(action).click();
  };
  await start(page, hospital);
  await push(page, '/pageMyMedicineHome', { selectedTabIndex: 1 });
  await expect(cards).toHaveCount(1);
  await tap(page, '添加常用处方');
  await diagnose(page, '感冒病');
  await tap(page, '添加用药信息');
  await addHerb(page, '薄荷', 2, '后下');
  await addHerb(page, '连翘', 3, '包煎');
  await prepare(page);
  // Closes the herbs and returns to the template; the next tap on the same label sends the
  // template itself.
  await tap(page, '保存');
  hospital.api.answerNext('prescriptionTemplate/add', { status: 500 });
  await tap(page, '保存');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // Kept although its answer gets lost, it isn't made twice.
  hospital.api.answerNext('prescriptionTemplate/add', { isAnswerLost: true });
  await tap(page, '保存');
  // One card was there before. A third would mean that the try with the lost answer was repeated.
  await expect(cards).toHaveCount(2);
  const lines = [`薄荷 2 后下 ${whole}`, `连翘 3 包煎 ${whole}`];
  expect(inWords(templates().at(-1)!.drugTemplateRespList)).toEqual(lines);

  // Without the server's list of processing types nothing is lost either.
  await reveal('编辑');
  hospital.api.answerNext('baseData/queryProcessTypes', { status: 500 });
  await tap(page, '添加用药信息');
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  // Goes on from the saved 5副, so one step makes 6副.
  await count(page, '剂数', 1);
  await tap(page, '保存');
  await expect(shown(page).getByText('6副')).toBeVisible();
  await tap(page, '保存');
  await expect(page.getByText('保存成功')).toBeVisible();
  // Only the number of doses may differ. The processing has to stay although the list of its types
  // failed to load.
  const changed = lines.map((line) => line.replace('5副', '6副'));
  expect(inWords(templates().at(-1)!.drugTemplateRespList)).toEqual(changed);

  await goBack(page);
  await startPrescription(page, hospital);
  await tap(page, '常用处方');
  await cards.filter({ hasText: '薄荷' }).getByRole('button', { name: '加入处方笺' }).click();
  await expect(herb(page, '连翘 3g （包煎）')).toBeVisible();
  // The prescription takes over the template's lines as they were last changed, with 6副.
  expect(inWords(newest(hospital).list)).toEqual(changed);
  await page.goBack();
  await expect(shown(page).getByRole('button', { name: '更多' })).toBeVisible();

  await push(page, '/pageMyMedicineHome', { selectedTabIndex: 1 });
  await reveal('删除');
  await expect(cards).toHaveCount(1);
  expect(templates()).toHaveLength(1);
});

test('herbs outlive an expired sign-in', async ({ page, hospital }) => {
  await startPrescription(page, hospital);
  await addHerb(page, '黄芪', 2, '先煎');
  await tap(page, '药品名');
  await find(page, '当归');
  await choose(page, '小用法', '后下');
  // The sign-in ends while 当归 is being added: it is chosen, but not yet among the herbs.
  hospital.api.answerNext('baseData/queryProcessTypes', { code: 1008 });
  await tap(page, '添加');

  await signInAgain(page, hospital);
  const other = hospital.data.orders.find(({ patientName }) => patientName === '李秀英')!;
  await push(page, '/page_medicine_suggest', { patientEntity: { patientId: other.patientId, serviceOrderId: other.id }, orderItemEntity: other });
  // Shows that the other patient's form is there, as the missing 黄芪 below would prove nothing on
  // an empty page.
  await expect(shown(page).getByRole('button', { name: '药品名' }).first()).toBeVisible();
  await expect(shown(page).getByText('黄芪')).toHaveCount(0);
  await openPrescribing(page, hospital);
  await expect(herb(page, '黄芪 2g （先煎）')).toBeVisible();
  // The herb that was only chosen comes back along with the one that was added.
  await expect(shown(page).getByText('当归')).toBeVisible();
});

test('the herbs of a template outlive an expired sign-in, for their own doctor only', async ({ page, hospital }) => {
  const openHerbs = async () => {
    await push(page, '/pageAddCommonRp', { cateCode: '002' });
    await tap(page, '添加用药信息');
  };
  await start(page, hospital);
  await openHerbs();
  await addHerb(page, '黄芪', 2, '先煎');
  await tap(page, '药品名');
  // Ends the sign-in by a search for a drug, so it needs the page with the search box to be open.
  const expire = async () => {
    hospital.api.answerNext('masterData/queryDrugFreqInfo', { code: 1008 });
    await shown(page).getByRole('searchbox').fill('当归');
  };
  await expire();
  // Changes the colleague in the hospital's data and gives that same object to signInAgain.
  const colleague = Object.assign(hospital.data.doctors.find(({ id }) => id === 1004)!, { approvalStatus: 2 });
  await signInAgain(page, hospital, colleague);
  await openHerbs();
  await tap(page, '药品名');
  await expect(shown(page).getByRole('searchbox')).toBeVisible();
  // What the first doctor had entered must not show up for another one on the same device.
  await expect(page.getByText('黄芪')).toHaveCount(0);
  await expire();
  await signInAgain(page, hospital);
  await openHerbs();
  await expect(herb(page, '黄芪 2g （先煎）')).toBeVisible();
});
