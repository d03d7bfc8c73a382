import type { RouteTable } from '@/core/navigation';

export const PatientRouteConfig: { routes: RouteTable } = {
  routes: {},
};
