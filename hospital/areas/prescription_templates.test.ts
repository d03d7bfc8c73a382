/*
 * Runs the template calls of the app's API client against a hospital that is opened before and
 * closed after each test. The first test follows one template through add, edit and delete and
 * reads each step back from the list; the second checks the ways to find ready-made plans.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { apiClientPrescriptionManager as manager } from '../../src/api_repository';
import { hospitalOfDoctor } from '../../test/hospitalOfDoctor';
import type { Hospital } from '../Hospital';

let hospital: Hospital;
beforeEach(async () => void (hospital = await hospitalOfDoctor()));
afterEach(() => hospital.close());

it('keeps a template as it was sent, and takes it only for its own kind of drugs', async () => {
  // The list comes newest first, so this is the template just added, or the earlier one once that
  // is deleted.
  const first = async () => (await manager.prescriptionTemplateList(1, '002')).data!.data![0]!;
  const { id, diseaseRespList, drugTemplateRespList } = await first();
  expect((await manager.prescriptionTemplateAdd(diseaseRespList!, drugTemplateRespList!, '001')).msg).toBe('药品与模板类型不符');
  // Leaving out the first drug makes the new template differ from its source, so the comparison
  // below can tell them apart.
  await manager.prescriptionTemplateAdd(diseaseRespList!, drugTemplateRespList!.slice(1), '002');
  const added = await first();
  expect(added.drugTemplateRespList).toEqual(drugTemplateRespList!.slice(1));
  await manager.prescriptionTemplateEdit(added.id!, diseaseRespList!, drugTemplateRespList!, '002');
  expect((await first()).drugTemplateRespList).toEqual(drugTemplateRespList);
  await manager.prescriptionTemplateDelete(added.id!);
  expect((await first()).id).toBe(id);
  expect((await manager.prescriptionTemplateDelete(added.id!)).msg).toBe('模板不存在');
});

it('offers plans by category, illness, drug and own template', async () => {
  const names = (answer: Awaited<ReturnType<typeof manager.prescriptionTemplateSystemList>>) => answer.data!.data!.map(({ name }) => name);
  // toMatchObject also compares array lengths, so exactly two of the 12 plans must come back here.
  expect((await manager.prescriptionTemplateSystemList(2, '001')).data).toMatchObject({ total: 12, data: [{ drugCateCode: '001' }, {}] });
  expect(names(await manager.prescriptionTemplateSystemListByIllnessName('不寐病'))).toEqual(['不寐病养心安神方案', '不寐病酸枣仁汤加减方案']);
  const { drugId } = hospital.data.drugs.find(({ drugName }) => drugName === '稳心颗粒')!;
  expect(names(await manager.prescriptionTemplateSystemListByDrugIds([drugId]))).toEqual(['心悸病益气养阴方案']);
  expect(names(await manager.prescriptionTemplateSystemListByTemplateId(603))).toEqual(['心悸病益气养阴方案']);
});
