import type { RouteTable } from '@/core/navigation';

export const examinationRoutes: RouteTable = {};
