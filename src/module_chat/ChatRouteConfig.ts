import { lazyPage, type RouteTable } from '@/core/navigation';
import type { ChatArguments } from './page/ChatController';

export const ChatRouteConfig: { routes: RouteTable } = {
  routes: {
    '/page_chat': lazyPage(
      async () => (await import('./page/ChatPage')).ChatPage,
      (args) => args as ChatArguments,
    ),
  },
};
