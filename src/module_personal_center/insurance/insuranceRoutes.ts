import type { RouteTable } from '@/core/navigation';

export const insuranceRoutes: RouteTable = {};
