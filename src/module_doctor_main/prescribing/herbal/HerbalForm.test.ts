/*
 * Runs HerbalForm against a simulated hospital that is opened anew before each test and closed
 * after it. The tests fill the form with recipe lines, then load, add or remove, and compare its
 * lines and chosen processing with what they were before. Answers for 'baseData/queryProcessTypes'
 * can be prepared with answerNext; one prepared answer serves one request, after which the
 * hospital answers normally again.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { MedicineSearchItemModel } from '@/api_repository/models';
import { parseJson, stringifyJson, type JsonObject } from '@/core/records';
import type { Hospital } from '../../../../hospital/Hospital';
import { recipe } from '../../../../hospital/data/prescriptions';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { HerbalForm } from './HerbalForm';

let hospital: Hospital;
beforeEach(async () => void (hospital = await hospitalOfDoctor()));
afterEach(() => hospital.close());

const linesOf = (herbs: string, changes: object = {}) =>
  recipe(hospital.data.drugs, herbs).map((line) => MedicineSearchItemModel.fromJson({ ...line, ...changes }));

// The doses '半' and '3.5' must survive as text, and a cycle of 0 must come back as 0 after
// standing in a text field. 'XX_01' stays although it is not offered, because loading only sets
// processTypes and does not choose a processing.
it.each([{}, { perDosage: '半' }, { perDosage: '3.5' }, { boilCode: undefined, boilName: undefined }, { boilCode: 'XX_01' }, { medicationCycle: 0 }])(
  'gives lines back as they came, even without an answer about their processing: %o',
  async (changes) => {
    const lines = linesOf('黄芪 30 附子 9 先煎 甘草 6', changes);
    hospital.api.answerNext('baseData/queryProcessTypes', { status: 500 });
    const form = new HerbalForm(lines);
    await form.loadProcessTypes();
    expect(form.lines).toEqual(lines);
    // The failed call left processTypes unset, so this one asks again and gets the normal answer.
    await form.loadProcessTypes();
    expect(form.lines).toEqual(lines);
    expect(form.processTypes?.data).toHaveLength(1);
  },
);

it('keeps what was entered and what is listed when the server fails', async () => {
  const [chosen, ...lines] = linesOf('黄芪 30 附子 9 先煎 甘草 6');
  const form = new HerbalForm(lines);
  // This herb is already listed, so choose refuses it and herb stays undefined.
  form.choose(lines[0]!);
  expect(form.herb).toBeUndefined();
  form.choose(chosen!);
  form.set({ amount: 30, specialUsage: '后下' });
  // A failed status and a refusal inside the answer must both make add and remove return before
  // they touch the list or the entered values.
  for (const fault of [{ status: 500 }, { code: 1, msg: '系统繁忙' }]) {
    hospital.api.answerNext('baseData/queryProcessTypes', fault);
    await form.add();
    hospital.api.answerNext('baseData/queryProcessTypes', fault);
    await form.remove(form.herbs.entries[0]!.key);
    expect(form.lines).toEqual(lines);
    expect(form).toMatchObject({ herb: chosen, amount: 30, specialUsage: '后下' });
  }
  await form.add();
  // The herb's amount and special usage are its own, while perDosage comes from the form and so
  // from the lines it was opened with.
  expect(form.lines.at(-1)).toMatchObject({ drugName: '黄芪', drugAmount: 30, specialUsage: '后下', perDosage: '7' });
  expect(form).toMatchObject({ herb: undefined, amount: 1, specialUsage: '' });
});

it('keeps the chosen processing when a herb comes or goes, unless the others are never made that way', async () => {
  const form = new HerbalForm(linesOf('黄芪 30 麻黄 9 甘草 6'));
  await form.loadProcessTypes();
  form.process(form.processTypes!.data![1]!.children![1]!);
  const [astragalus, ephedra, liquorice] = form.herbs.entries;
  await form.remove(ephedra!.key);
  expect(form.boilName).toBe('混合分装');
  form.choose(ephedra!.value);
  form.set({ specialUsage: '先煎' });
  await form.add();
  expect(form.boilName).toBe('混合分装');
  await form.remove(form.herbs.entries.at(-1)!.key);
  form.process(form.processTypes!.data![3]!.children![0]!);
  // Only liquorice is left after the removal, so the server is asked about ',YP_ZJ' alone. The
  // processing chosen above is then no longer offered, and the first one on offer replaces it.
  Object.assign(liquorice!.value, { processingCode: 'YP_ZJ' });
  await form.remove(astragalus!.key);
  expect(form).toMatchObject({ boilCode: 'YP_ZJ', boilName: '自煎' });
});

it('offers what can be made of the herbs that are listed, also when they were replaced before the answer', async () => {
  const form = new HerbalForm(linesOf('黄芪 30 甘草 6'));
  const { content } = form;
  await form.loadProcessTypes();
  const { processTypes } = form;
  const reopened = new HerbalForm(linesOf('甘草 6', { processingCode: 'YP_ZJ' }));
  // Not awaited, so that fill swaps the herbs while the request is under way. The form then finds
  // other entries than it asked about and asks again within the same promise.
  const loading = reopened.loadProcessTypes();
  reopened.fill(parseJson(stringifyJson(content)) as JsonObject);
  await loading;
  expect(reopened.processTypes).toEqual(processTypes);
});
