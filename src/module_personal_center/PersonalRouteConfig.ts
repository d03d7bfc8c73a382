import type { RouteTable } from '@/core/navigation';

export const PersonalRouteConfig: { routes: RouteTable } = {
  routes: {},
};
