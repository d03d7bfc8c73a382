import type { RouteTable } from '@/core/navigation';

export const settingsRoutes: RouteTable = {};
