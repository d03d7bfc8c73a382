import type { MedicineSearchItemModel } from '@/api_repository/models';

type Drug = Pick<MedicineSearchItemModel, 'drugId'>;

/** A drug that came without an id has 0: it is like no other. */
export const isSameDrug = (one: Drug, other: Drug): boolean => !!one.drugId && one.drugId === other.drugId;
