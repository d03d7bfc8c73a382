/*
 * Maps the two insurance routes to their pages, each imported inside a function so that its module
 * is loaded when that function is called.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';

export const insuranceRoutes: RouteTable = {
  '/pageInsuranceHome': lazyPage(async () => (await import('./InsuranceHomePage')).InsuranceHomePage),
  '/pageInsuranceDetail': lazyPage(async () => (await import('./InsuranceDetailPage')).InsuranceDetailPage),
};
