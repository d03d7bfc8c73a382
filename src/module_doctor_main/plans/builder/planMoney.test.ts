/*
 * Checks the amounts that planMoney derives from a planning bloc. Each row builds drug lines,
 * applies them as a system template and compares the formatted yuan; the same bloc is then
 * switched to unmanaged and at last to an own template, so every row also covers those two cases.
 */
import { expect, it } from 'vitest';
import { CommonSystemRpBodyItemModel, MedicineSearchItemModel } from '@/api_repository/models';
import { IpmIllnessPlanningBloc } from './IpmIllnessPlanningBloc';
import { planMoney } from './planMoney';

type Line = Partial<MedicineSearchItemModel>;
/**
 * Prices are in cents: 2 × 1250 = 2500, with 13% tax 2825, shown as 28.25; the 10% share is 250,
 * and an sfee of 1000 lifts the income to 12.50.
 */
const pills = { drugAmount: 2, price: 1250, rewardRatio: 10, salesTaxRate: 13 };
/**
 * As herbs, 3000 × 10 × 7 / 1000 = 210 cents, or 2.10 yuan.
 */
const herb = { drugAmount: 10, perDosage: '7', price: 3000, rewardRatio: 10, salesTaxRate: 0 };

it.each<[name: string, lines: Line[], template: Partial<CommonSystemRpBodyItemModel>, payment: string, drugs: string, income: string]>([
  ['a drug with its tax', [pills], { sfee: 1000 }, '28.25', '2.50', '12.50'],
  ['herbs by their doses', [herb], { drugCateCode: '002' }, '2.10', '0.21', '0.21'],
  ['herbs without a number of doses', [{ ...herb, perDosage: '遵医嘱' }], { drugCateCode: '002' }, '0.30', '0.03', '0.03'],
  ['each drug taxed by itself', [pills, { ...pills, salesTaxRate: 0 }], {}, '53.25', '5', '5'],
  ['negative rates', [pills, { ...pills, salesTaxRate: -5, rewardRatio: -4 }], {}, '53.25', '1.50', '1.50'],
  ['half a cent', [{ drugAmount: 1, price: 100.5 }], {}, '1.01', '0', '0'],
  ['sums that a double misses', [{ drugAmount: 3, price: 10, rewardRatio: 100 }], { sfee: 70 }, '0.30', '0.30', '1'],
  ['nothing known of the drug', [{}], {}, '0', '0', '0'],
])('counts %s', (_, lines, template, patientPayment, drugIncome, income) => {
  // The steps build on each other: applyOwnTemplate takes the template that applySystemTemplate
  // has set.
  const plan = new IpmIllnessPlanningBloc();
  const drugTemplateRespList = lines.map((line) => new MedicineSearchItemModel(line));
  plan.applySystemTemplate(new CommonSystemRpBodyItemModel({ ...template, drugTemplateRespList }));
  expect(planMoney(plan)).toMatchObject({ patientPayment, drugIncome, income });
  plan.set({ isManaged: false });
  expect(planMoney(plan).income).toBe(drugIncome);
  plan.applyOwnTemplate(plan.systemTemplate!);
  expect(planMoney(plan)).toEqual({ patientPayment: '0', drugIncome: '0', serviceFee: '0', income: '0' });
});
