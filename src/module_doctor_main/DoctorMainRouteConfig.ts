import type { RouteTable } from '@/core/navigation';

export const DoctorMainRouteConfig: { routes: RouteTable } = {
  routes: {},
};
