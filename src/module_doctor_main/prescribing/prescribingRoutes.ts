import type { PrescriptionType } from '@/base_business/enumerations';
import { lazyPage, type RouteTable } from '@/core/navigation';

export const prescribingRoutes: RouteTable = {
  '/page_medicine_search': lazyPage(
    async () => (await import('./search/MedicineSearchPage')).MedicineSearchPage,
    (args) => ({ type: args as PrescriptionType }),
  ),
  '/pageMedicineChineseSearch': lazyPage(async () => (await import('./search/MedicineSearchChinesePage')).MedicineSearchChinesePage),
  '/page_illness_search': lazyPage(async () => (await import('./search/IllnessSearchPage')).IllnessSearchPage),
};
