import type { RouteTable } from '@/core/navigation';

export const academicCentreRoutes: RouteTable = {};
