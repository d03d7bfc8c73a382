import type { RouteTable } from '@/core/navigation';

export const interpretationRoutes: RouteTable = {};
