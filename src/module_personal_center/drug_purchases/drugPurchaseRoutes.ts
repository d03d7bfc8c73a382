/*
 * Gives the purchase list a route; the detail page is opened from there.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';

export const drugPurchaseRoutes: RouteTable = {
  PatientMedicationListPage: lazyPage(async () => (await import('./PatientMedicationListPage')).PatientMedicationListPage),
};
