import type { RouteTable } from '@/core/navigation';

export const scheduleRoutes: RouteTable = {};
