import type { MedicineSearchItemModel } from '@/api_repository/models';
import { Exact } from '@/core/utils/NumberUtil';
import type { IpmIllnessPlanningBloc } from './IpmIllnessPlanningBloc';

const herbal = '002';
const zero = new Exact(0);
type Sum = typeof zero;

/** In yuan, as the page shows them. */
export interface PlanMoney {
  /** What the patient is going to pay for the drugs, with their taxes. */
  patientPayment: string;
  /** The doctor's share of the drugs. */
  drugIncome: string;
  serviceFee: string;
  income: string;
}

/** The platform pays for its own plans alone: drugs that come from elsewhere don't count. */
export function planMoney({ systemTemplate, lines, isManaged }: Pick<IpmIllnessPlanningBloc, 'systemTemplate' | 'lines' | 'isManaged'>): PlanMoney {
  const isHerbal = systemTemplate?.drugCateCode === herbal;
  const sum = (shareOf: (line: MedicineSearchItemModel) => number) =>
    systemTemplate ? lines.values.reduce((total, line) => total.plus(costOf(line, isHerbal).times(shareOf(line)).div(100)), zero) : zero;
  const drugIncome = sum(({ rewardRatio = 0 }) => rewardRatio);
  const serviceFee = new Exact(systemTemplate?.sfee ?? 0);
  return {
    patientPayment: inYuan(sum(({ salesTaxRate = 0 }) => 100 + Math.max(0, salesTaxRate))),
    drugIncome: inYuan(drugIncome),
    serviceFee: inYuan(serviceFee),
    income: inYuan(isManaged ? drugIncome.plus(serviceFee) : drugIncome),
  };
}

/** In cents. Herbs are priced by the kilogram, and `perDosage` is how often their amount is needed. */
function costOf({ drugAmount = 0, perDosage = '', price = 0 }: MedicineSearchItemModel, isHerbal: boolean): Sum {
  const cost = new Exact(price).times(drugAmount);
  return isHerbal ? cost.times(/^\d+$/.test(perDosage) ? perDosage : 1).div(1000) : cost;
}

function inYuan(cents: Sum): string {
  const yuan = cents.div(100);
  return yuan.isInteger() ? yuan.toFixed() : yuan.toFixed(2);
}
