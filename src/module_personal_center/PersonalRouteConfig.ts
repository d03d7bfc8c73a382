/*
 * Merges the route tables of the areas below into the single table of the personal centre.
 */
import type { RouteTable } from '@/core/navigation';
import { addressRoutes } from './addresses/addressRoutes';
import { drugPurchaseRoutes } from './drug_purchases/drugPurchaseRoutes';
import { feedbackRoutes } from './feedback/feedbackRoutes';
import { insuranceRoutes } from './insurance/insuranceRoutes';
import { meRoutes } from './me/meRoutes';
import { profileRoutes } from './profile/profileRoutes';
import { scheduleRoutes } from './schedule/scheduleRoutes';
import { settingsRoutes } from './settings/settingsRoutes';
import { walletRoutes } from './wallet/walletRoutes';

/**
 * If two tables held the same path, the one spread later would silently replace the earlier, so a
 * new path has to differ from those in all the others.
 */
export const PersonalRouteConfig: { routes: RouteTable } = {
  routes: {
    ...addressRoutes,
    ...drugPurchaseRoutes,
    ...feedbackRoutes,
    ...insuranceRoutes,
    ...meRoutes,
    ...profileRoutes,
    ...scheduleRoutes,
    ...settingsRoutes,
    ...walletRoutes,
  },
};
