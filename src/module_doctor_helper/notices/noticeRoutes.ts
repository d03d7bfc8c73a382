import type { RouteTable } from '@/core/navigation';

export const noticeRoutes: RouteTable = {};
