import type { RouteTable } from '@/core/navigation';

export const drugPurchaseRoutes: RouteTable = {};
