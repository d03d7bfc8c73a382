/*
 * Ties three paths to the document pages. Each page is imported inside a function, so building the
 * table loads none of them, and the type imports vanish when compiled. The casts check nothing at
 * run time: whoever pushes a path must pass the matching arguments.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { ContractArguments } from './files/documents/PageContract';
import type { OnePictureArguments } from './files/documents/PageOnePicView';
import type { DocumentArguments } from './files/documents/PagePdfToPicsView';

export const CommonRouteConfig: { routes: RouteTable } = {
  routes: {
    '/page_pic_view': lazyPage(
      async () => (await import('./files/documents/PageOnePicView')).PageOnePicView,
      (args) => args as OnePictureArguments,
    ),
    '/pagePdfToPicsView': lazyPage(
      async () => (await import('./files/documents/PagePdfToPicsView')).PagePdfToPicsView,
      (args) => args as DocumentArguments,
    ),
    '/pageContract': lazyPage(
      async () => (await import('./files/documents/PageContract')).PageContract,
      (args) => args as ContractArguments,
    ),
  },
};
