/*
 * Maps the paths of the chat pages to loaders. Each page sits behind a dynamic import, and the
 * argument types are imported as types only, so loading this table pulls in no page.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { VideoCallingArguments } from './calls/VideoCallingController';
import type { ChatArguments } from './page/ChatController';

/**
 * The casts check nothing at run time; whoever opens such a path must pass matching arguments.
 */
export const ChatRouteConfig: { routes: RouteTable } = {
  routes: {
    '/add_phrase': lazyPage(async () => (await import('./phrases/AddPhrasePage')).AddPhrasePage),
    '/page_chat': lazyPage(
      async () => (await import('./page/ChatPage')).ChatPage,
      (args) => args as ChatArguments,
    ),
    '/pageVideoCalling': lazyPage(
      async () => (await import('./calls/VideoCallingPage')).VideoCallingPage,
      (args) => args as VideoCallingArguments,
    ),
    '/pageTestMe': lazyPage(async () => (await import('./calls/TestMe')).TestMe),
  },
};
