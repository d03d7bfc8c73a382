import { lazyPage, type RouteTable } from '@/core/navigation';

export const examinationRoutes: RouteTable = {
  '/page_medicine_search_for_guide': lazyPage(
    async () => (await import('./medicine_guide/MedicineSearchForGuidePage')).MedicineSearchForGuidePage,
  ),
};
