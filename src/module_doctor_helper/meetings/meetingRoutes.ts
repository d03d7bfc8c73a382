import type { RouteTable } from '@/core/navigation';

export const meetingRoutes: RouteTable = {};
