/*
 * Checks the plan that `illnessPlan` builds from a filled form and from a nearly empty one. Both
 * tests compare the whole object, so a wrong flag, id or order of drugs fails them. Nothing is
 * sent: the function under test only builds the argument for `cdmCreate`.
 */
import { expect, test } from 'vitest';
import { CommonRpBodyItemModel, CommonSystemRpBodyItemModel, MedicineSearchItemModel, PatientEntity } from './models';
import { illnessPlan } from './prescription_manager';

const drug = (drugName: string) => new MedicineSearchItemModel({ drugName });
/**
 * The two ids differ, so that mixing up patient and account would show in the result.
 */
const patient = new PatientEntity({ patientName: '李梅', patientId: 5, patientAccountId: 6 });

test('a plan holds the added drugs, then those of the system template, then those of the own one', () => {
  // Four different names make the order visible; with equal drugs `toEqual` couldn't tell one list
  // from another.
  const [a, b, c, d] = [drug('A'), drug('B'), drug('C'), drug('D')] as const;
  const sent = illnessPlan({
    patient,
    diagnoses: [],
    drugs: [a, b],
    systemTemplate: new CommonSystemRpBodyItemModel({ id: 8, drugTemplateRespList: [c] }),
    ownTemplate: new CommonRpBodyItemModel({ drugTemplateRespList: [d] }),
    description: '低盐饮食',
    managed: true,
    saveAsTemplate: true,
  });
  expect(sent).toEqual({
    description: '低盐饮食',
    isSaveRpTemplate: 1,
    patientAccountId: 6,
    patientId: 5,
    serveStatus: 'ENABLE',
    planId: 8,
    diseaseList: [],
    drugTemplateList: [a, b, c, d],
  });
});

test('a plan without templates or patient ids sends zeros and lists, never nulls', () => {
  // This JSON carries neither `patientId` nor `patientAccountId`, so both have to come out as 0.
  const unknown = PatientEntity.fromJson({ patientName: '李梅', idCardType: 1, sex: 2, phone: '' });
  const sent = illnessPlan({ patient: unknown, diagnoses: [], drugs: [], description: '', managed: false, saveAsTemplate: false });
  expect(sent).toEqual({
    description: '',
    isSaveRpTemplate: 0,
    patientAccountId: 0,
    patientId: 0,
    serveStatus: 'DISABLE',
    planId: 0,
    diseaseList: [],
    drugTemplateList: [],
  });
});
