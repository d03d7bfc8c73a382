import type { RouteTable } from '@/core/navigation';

export const marketingRoutes: RouteTable = {};
