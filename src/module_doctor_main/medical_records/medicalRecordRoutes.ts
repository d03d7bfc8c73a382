import type { RouteTable } from '@/core/navigation';

export const medicalRecordRoutes: RouteTable = {};
