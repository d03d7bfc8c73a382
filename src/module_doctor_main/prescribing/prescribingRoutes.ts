import type { RouteTable } from '@/core/navigation';

export const prescribingRoutes: RouteTable = {};
