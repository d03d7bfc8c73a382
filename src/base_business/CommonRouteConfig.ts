import type { RouteTable } from '@/core/navigation';

export const CommonRouteConfig: { routes: RouteTable } = {
  routes: {},
};
