import type { RouteTable } from '@/core/navigation';

export const taskRoutes: RouteTable = {};
