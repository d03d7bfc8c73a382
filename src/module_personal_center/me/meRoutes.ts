import type { RouteTable } from '@/core/navigation';

export const meRoutes: RouteTable = {};
