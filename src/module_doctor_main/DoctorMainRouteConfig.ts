import { lazyPage, type RouteTable } from '@/core/navigation';

export const DoctorMainRouteConfig: { routes: RouteTable } = {
  routes: {
    '/pageMainHome': lazyPage(async () => (await import('./home/HomePage')).HomePage, () => ({ onSelectTab: () => undefined })),
  },
};
