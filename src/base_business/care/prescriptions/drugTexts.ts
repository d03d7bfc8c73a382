import type { MedicineSearchItemModel } from '@/api_repository/models';

type Line = MedicineSearchItemModel;

/** The only way of decocting that is prescribed. */
export const decoctedAsOrdered = 1;

/** Of herbs both names are the same. */
export const drugName = ({ drugName = '', genericName }: Pick<Line, 'drugName' | 'genericName'>, [open, close] = '()'): string =>
  genericName && genericName !== drugName ? `${drugName}${open}${genericName}${close}` : drugName;

/** A herb as prescribed: 30g （先煎）. */
export const herbAmount = ({ drugAmount, useUnit = '', specialUsage }: Line, [open, close] = '（）'): string =>
  `${drugAmount ?? ''}${useUnit}${specialUsage ? ` ${open}${specialUsage}${close}` : ''}`;

export const herbText = (herb: Line): string => `${herb.drugName ?? ''} ${herbAmount(herb)}`;

export const decoctionText = (line: Pick<Line, 'boilUsage'> | undefined): string => (line?.boilUsage === decoctedAsOrdered ? '遵医嘱' : '无');

/** A line of a prescription in one sentence. The dose of herbs counts packets. */
export const lineText = (line: Line): string => {
  const { specification, manufacturer, drugAmount, packAgeUnit, perDosage, useUnit, frequency, drugUsage, medicationCycle, categoryCode, boilName } = line;
  const amount = withUnit(drugAmount, packAgeUnit);
  const dose = withUnit(perDosage, useUnit);
  const parts = categoryCode === '002'
    ? [herbText(line), withUnit(perDosage, '副'), boilName]
    : [drugName(line), specification, manufacturer, amount && `共${amount}`, dose && `每次${dose}`];
  return [...parts, frequency, drugUsage, withUnit(medicationCycle, '天')].filter(Boolean).join('，');
};

/** A unit or a word behind a value; nothing where there is no value. */
export const withUnit = (value: string | number | undefined, unit: string | undefined): string =>
  value === undefined || value === '' ? '' : `${value}${unit ?? ''}`;
