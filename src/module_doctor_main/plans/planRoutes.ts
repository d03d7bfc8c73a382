/*
 * Maps two paths to plan pages, each behind a dynamic import that keeps its module out of this
 * one.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';

export const planRoutes: RouteTable = {
  '/pageIpmIllnessPlanningPage': lazyPage(async () => (await import('./builder/IpmIllnessPlanningPage')).IpmIllnessPlanningPage),
  '/pageIpmMoneyServiceSystemPage': lazyPage(async () => (await import('./pricing/IpmMoneyServiceSystemPage')).IpmMoneyServiceSystemPage),
};
