import type { RouteTable } from '@/core/navigation';

export const addressRoutes: RouteTable = {};
