import type { SigningArguments } from '@/base_business/signing/signing';
import { lazyPage, type RouteTable } from '@/core/navigation';

export const DoctorMainRouteConfig: { routes: RouteTable } = {
  routes: {
    '/pageMainHome': lazyPage(async () => (await import('./home/HomePage')).HomePage, () => ({ onSelectTab: () => undefined })),
    '/page_web_view_sign_page': lazyPage(
      async () => (await import('./web_pages/WebViewSignPage')).WebViewSignPage,
      (args) => args as SigningArguments,
    ),
  },
};
