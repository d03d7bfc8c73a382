/*
 * Checks which stored values survive being opened in a form, and that the form works on copies.
 */
import { expect, it } from 'vitest';
import { MedicineSearchItemModel } from '@/api_repository/models';
import { DrugLineForm } from './DrugLineForm';

const line = (values: Partial<MedicineSearchItemModel>) => new MedicineSearchItemModel({ drugName: '华法林钠片', ...values });

it.each([
  [{ perDosage: '0.5', drugAmount: 12000, medicationCycle: 1000 }, { perDosage: '0.5', drugAmount: 12000, medicationCycle: 1000 }],
  [{ perDosage: '1-2片', drugAmount: 2 }, { perDosage: '1-2片', drugAmount: 2 }],
  [{}, { perDosage: '1', drugAmount: 1, medicationCycle: undefined }],
  [{ perDosage: '0', drugAmount: -2, medicationCycle: 0 }, { perDosage: '1', drugAmount: 1, medicationCycle: 0 }],
])('opens a line with %o and gives back %o', (stored, returned) => {
  expect(new DrugLineForm(line(stored)).line).toMatchObject(returned);
});

it('changes neither the line nor the drug that it was given', () => {
  const [former, drug] = [line({ perDosage: '2' }), line({ drugId: 7, perDosage: '3' })];
  const form = new DrugLineForm(former);
  form.set({ amount: 5, dose: '4', method: '饭后服药' });
  // No dose is passed here, so the '4' becomes '1', while amount and method stay as set.
  form.choose(drug);
  expect(form.line).toMatchObject({ drugId: 7, perDosage: '1', drugAmount: 5, drugUsage: '饭后服药' });
  expect([former, drug]).toEqual([line({ perDosage: '2' }), line({ drugId: 7, perDosage: '3' })]);
});
