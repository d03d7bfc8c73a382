import type { RouteTable } from '@/core/navigation';

export const feedbackRoutes: RouteTable = {};
