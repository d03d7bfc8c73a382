import { lazyPage, type RouteTable } from '@/core/navigation';
import type { ContractArguments } from './documents/PageContract';
import type { OnePictureArguments } from './documents/PageOnePicView';
import type { DocumentArguments } from './documents/PagePdfToPicsView';

export const CommonRouteConfig: { routes: RouteTable } = {
  routes: {
    '/page_pic_view': lazyPage(
      async () => (await import('./documents/PageOnePicView')).PageOnePicView,
      (args) => args as OnePictureArguments,
    ),
    '/pagePdfToPicsView': lazyPage(
      async () => (await import('./documents/PagePdfToPicsView')).PagePdfToPicsView,
      (args) => args as DocumentArguments,
    ),
    '/pageContract': lazyPage(
      async () => (await import('./documents/PageContract')).PageContract,
      (args) => args as ContractArguments,
    ),
  },
};
