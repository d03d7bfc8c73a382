import type { WeightListRespModel } from '@/api_repository/models';
import { withDecimals } from '@/core/utils/withDecimals';

/** How a weight stands in its result card. */
export const weightResult = (record: WeightListRespModel) => ({
  record,
  gauge: { caption: 'BMI', value: Math.min(record.bmi, 40), max: 40 },
  values: [
    ['身高/cm', record.height],
    ['体重/kg', record.weight],
    ['BMI', withDecimals(record.bmi)],
  ] as const,
});
