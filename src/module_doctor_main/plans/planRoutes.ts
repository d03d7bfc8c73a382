import type { RouteTable } from '@/core/navigation';

export const planRoutes: RouteTable = {};
