/*
 * Checks the drug catalogue, the searches and the herb processing types, mostly through the app's
 * own API client against a running hospital. Each test gets a new hospital, closed afterwards, so
 * no test sees another's changes.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { apiClientPrescriptionManager as manager, prescriptionApi } from '../../src/api_repository';
import { hospitalOfDoctor } from '../../test/hospitalOfDoctor';
import type { Hospital } from '../Hospital';

let hospital: Hospital;
// void drops the assigned value, so the hook resolves to nothing instead of handing the hospital
// to the test runner.
beforeEach(async () => void (hospital = await hospitalOfDoctor()));
afterEach(() => hospital.close());

it('has a full and sound shelf of each category', async () => {
  const { drugs, diagnoses } = hospital.data;
  // A set drops duplicates, so a smaller size than the list's means that an id occurs twice.
  for (const ids of [drugs.map(({ drugId }) => String(drugId)), diagnoses.map(({ id }) => id)]) expect(new Set(ids).size).toBe(ids.length);
  const isSound = ({ drugName, genericName, useUnit, price }: (typeof drugs)[0]) => !!drugName && !!genericName && !!useUnit && price > 0;
  expect(drugs.filter((drug) => !isSound(drug))).toEqual([]);
  for (const code of ['001', '002', '003', '004']) {
    const { data } = (await manager.drugTemplateList(1, code)).data!;
    // Needs at least ten drugs in each category, or the first page would be short.
    expect(data).toHaveLength(10);
    expect(data!.every(({ categoryCode }) => categoryCode === code)).toBe(true);
  }
});

it('finds drugs within their category, guides and diagnoses', async () => {
  const found = async (category: string) => (await prescriptionApi.searchDrugInfo('丹参', '1', category)).data!.map(({ drugName }) => drugName);
  expect(await found('002')).toEqual(['丹参']);
  expect(await found('004')).toContain('复方丹参片');
  // The name matches drugs, but no drug has this category, so nothing may come back.
  expect(await found('0000')).toEqual([]);
  expect((await prescriptionApi.searchMdDrug('片')).data!.data).toHaveLength(15);
  expect((await prescriptionApi.searchIllnessInfo('高血压')).data![0]).toMatchObject({ id: 'I10.x00', name: '原发性高血压' });
});

it('offers what can be made of all herbs together', async () => {
  const types = async (codes: string) => (await manager.queryProcessTypes(codes)).data!.map(({ desc }) => desc);
  expect(await types('')).toEqual([]);
  expect(await types(',GF_MG')).toEqual(['饮片', '颗粒', '丸剂', '膏方']);
  // The herb with the shortest reach decides: GF alone allows all four, KL just the first two. The
  // outer commas are ignored.
  expect(await types(',GF_MG,KL_DD,')).toEqual(['饮片', '颗粒']);
  expect(await types(',YP_ZJ,GF_MG')).toEqual(['饮片']);
});
