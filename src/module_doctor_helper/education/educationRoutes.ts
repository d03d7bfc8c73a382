import type { RouteTable } from '@/core/navigation';

export const educationRoutes: RouteTable = {};
