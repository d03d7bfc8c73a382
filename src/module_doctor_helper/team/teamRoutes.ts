import type { RouteTable } from '@/core/navigation';

export const teamRoutes: RouteTable = {};
