/*
 * Ties the address pages to their paths through dynamic imports. Two paths share one form: the
 * first opens it empty, the second with its argument as the address to change.
 */
import type { AddressBean } from '@/api_repository/models';
import { lazyPage, type RouteTable } from '@/core/navigation';

const newAddress = async () => (await import('./PageNewAddress')).PageNewAddress;

export const addressRoutes: RouteTable = {
  '/addressListPage': lazyPage(
    async () => (await import('./PageAddressList')).PageAddressList,
    (args) => args as { withSelect: boolean },
  ),
  '/addressNewPage': lazyPage(newAddress),
  '/pageNewAddress': lazyPage(newAddress, (args) => ({ model: args as AddressBean })),
};
