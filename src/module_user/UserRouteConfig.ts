/*
 * Holds a route table without entries.
 */
import type { RouteTable } from '@/core/navigation';

export const UserRouteConfig: { routes: RouteTable } = {
  routes: {},
};
