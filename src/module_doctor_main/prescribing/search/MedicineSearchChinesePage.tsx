/*
 * Opens the shared drug search fixed to the herbs' category, '002'.
 */
import { DrugSearch } from './DrugSearch';

export function MedicineSearchChinesePage() {
  return <DrugSearch categoryCode="002" />;
}
