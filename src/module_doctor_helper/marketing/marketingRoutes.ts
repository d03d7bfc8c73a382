/*
 * Maps the paths of the questionnaire and task pages to loaders that import each page on demand.
 * The last route wraps its bare string argument as activeId for the page.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';

export const marketingRoutes: RouteTable = {
  '/pageMarketingList': lazyPage(async () => (await import('./MarketingListMainPage')).MarketingListMainPage),
  '/pageMyMarketingList': lazyPage(async () => (await import('./my_questionnaires/MyMarketingPage')).MyMarketingPage),
  /** The id of the questionnaire. */
  '/pageMyMarketingOneQaList': lazyPage(
    async () => (await import('./my_questionnaires/MyMarketingOneQaListPage')).MyMarketingOneQaListPage,
    (args) => ({ activeId: args as string }),
  ),
};
