/*
 * Maps the paths of the team's list, search and log pages to dynamically imported modules; none of
 * them takes props from its route.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';

export const teamRoutes: RouteTable = {
  '/pageTeamManagerList': lazyPage(async () => (await import('./members/TeamManageListPage')).TeamManageListPage),
  '/pageTeamManagerAdd': lazyPage(async () => (await import('./new_member/TeamManageAddPagePage')).TeamManageAddPagePage),
  '/pageTeamManagerRecord': lazyPage(async () => (await import('./log/TeamManageRecordPage')).TeamManageRecordPage),
};
