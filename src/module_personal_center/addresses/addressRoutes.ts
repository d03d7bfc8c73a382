import { lazyPage, type RouteTable } from '@/core/navigation';

export const addressRoutes: RouteTable = {
  '/addressListPage': lazyPage(
    async () => (await import('./PageAddressList')).PageAddressList,
    (args) => args as { withSelect: boolean },
  ),
};
