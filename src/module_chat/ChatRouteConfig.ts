import type { RouteTable } from '@/core/navigation';

export const ChatRouteConfig: { routes: RouteTable } = {
  routes: {},
};
