import type { RouteTable } from '@/core/navigation';

export const followUpRoutes: RouteTable = {};
