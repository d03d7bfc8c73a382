import { expect, test } from 'vitest';
import { CommonRpBodyItemModel, CommonSystemRpBodyItemModel, MedicineSearchItemModel, PatientEntity } from './models';
import { illnessPlan } from './prescription_manager';

const drug = (drugName: string) => new MedicineSearchItemModel({ drugName });
const patient = new PatientEntity({ patientName: '李梅', patientId: 5, patientAccountId: 6 });

test('a plan holds the added drugs, then those of the system template, then those of the own one', () => {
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
  expect(sent).toEqual(['低盐饮食', 1, 6, 5, 'ENABLE', 8, [], [a, b, c, d]]);
});

test('a plan without templates or patient ids sends zeros and lists, never nulls', () => {
  const unknown = PatientEntity.fromJson({ patientName: '李梅', idCardType: 1, sex: 2, phone: '' });
  const sent = illnessPlan({ patient: unknown, diagnoses: [], drugs: [], description: '', managed: false, saveAsTemplate: false });
  expect(sent).toEqual(['', 0, 0, 0, 'DISABLE', 0, [], []]);
});
