/*
 * Maps route names to pages that are loaded by dynamic import, and turns the route's arguments
 * into props.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { ConsultInfoArguments } from './consult_info/PageConsultInfoSetting';

/**
 * Only the exact value `true` opens the profile as a resubmission; anything else, even no
 * argument, means an ordinary change.
 */
export const profileRoutes: RouteTable = {
  '/pageConsultInfoSetting': lazyPage(
    async () => (await import('./consult_info/PageConsultInfoSetting')).PageConsultInfoSetting,
    (args) => args as ConsultInfoArguments,
  ),
  '/pageMyInfoSetting': lazyPage(
    async () => (await import('./my_info/PageMyInfoSetting')).PageMyInfoSetting,
    (args) => ({ isResubmission: args === true }),
  ),
  me_detail: lazyPage(async () => (await import('./my_detail/MyDetailPage')).MyDetailPage),
};
