/*
 * Joins three route tables into one; if two tables held the same path, the one spread later would
 * win.
 */
import type { RouteTable } from '@/core/navigation';
import { detailRoutes } from './detail/detailRoutes';
import { healthDataRoutes } from './health_data/healthDataRoutes';
import { myPatientsRoutes } from './my_patients/myPatientsRoutes';

export const PatientRouteConfig: { routes: RouteTable } = {
  routes: {
    ...myPatientsRoutes,
    ...detailRoutes,
    ...healthDataRoutes,
  },
};
