import type { RouteTable } from '@/core/navigation';
import { myPatientsRoutes } from './my_patients/myPatientsRoutes';

export const PatientRouteConfig: { routes: RouteTable } = {
  routes: {
    ...myPatientsRoutes,
  },
};
