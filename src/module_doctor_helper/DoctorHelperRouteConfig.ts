import type { RouteTable } from '@/core/navigation';

export const DoctorHelperRouteConfig: { routes: RouteTable } = {
  routes: {},
};
