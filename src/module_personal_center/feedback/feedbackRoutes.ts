/*
 * Ties the help and feedback pages to their paths through dynamic imports. A bare number given to
 * the help list becomes its `type`, while the detail page takes an object as its props. The casts
 * check nothing at run time, so callers must pass the right shape.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';

export const feedbackRoutes: RouteTable = {
  '/pageHelpCenter': lazyPage(async () => (await import('./help_centre/PageHelpCenter')).PageHelpCenter),
  '/pageHelpCenterHome': lazyPage(
    async () => (await import('./help_centre/HelpCenterListPage')).HelpCenterListPage,
    (args) => ({ type: args as number }),
  ),
  '/pageHelpCenterDetail': lazyPage(
    async () => (await import('./help_centre/HelpCenterDetailPage')).HelpCenterDetailPage,
    (args) => args as { type?: number; menuId?: number },
  ),
  '/helpPage': lazyPage(async () => (await import('./help_centre/PageHelp')).PageHelp),
  '/pageFeedBackList': lazyPage(async () => (await import('./ticket_list/FeedBackListPage')).FeedBackListPage),
};
