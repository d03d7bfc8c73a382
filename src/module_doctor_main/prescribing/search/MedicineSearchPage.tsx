/*
 * Finds the category code that belongs to a prescription type and opens the drug search with it.
 */
import { prescriptionKinds } from '@/base_business/doctor/profile/prescriptionKinds';
import { PrescriptionType } from '@/base_business/enumerations';
import { DrugSearch } from './DrugSearch';

/** Herbs have a search of their own. */
const noCategory = '0000';

export function MedicineSearchPage({ type }: { type: PrescriptionType }) {
  // Chinese medicine is ruled out here, so it falls back to '0000' just as an unknown type does.
  const kind = prescriptionKinds.find((one) => one.type === type && type !== PrescriptionType.chinese_medicine);
  return <DrugSearch categoryCode={kind?.categoryCode ?? noCategory} />;
}
