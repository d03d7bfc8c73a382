/*
 * Decides which page opens for a route name. `generateRoute` first lets `guard` replace the name
 * according to who is signed in, then looks the result up in the tables loaded at start, and
 * leaves names not found there to `FeaturePage`. Pages are imported when needed, which keeps their
 * code out of the start.
 */
import type { ReactNode } from 'react';
import { isWaitingConsultant } from '@/base_business/doctor/profile/isWaitingConsultant';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { lazyComponent } from '@/core/lazyComponent';
import { lazyPage, type RouteTable } from '@/core/navigation';
import { UserRouteConfig } from '@/module_user/UserRouteConfig';

const FeaturePage = lazyComponent(async () => (await import('./features/FeaturePage')).FeaturePage);

/** What opens without a sign-in. */
const publicRoutes = [
  '/login',
  '/message_validate',
  '/login_password',
  '/password_forget',
  '/password_setting',
  '/page_welcome_guide',
  '/page_welcome_main',
  '/page_welcome_main_back',
  '/page_welcome_main_money',
  '/pageContract',
];

export class RouteConfig {
  /**
   * Has to stand before `firstRoutes`: static fields are set in order, and that one spreads this
   * table. Being spread last, an entry here wins over one of the same name in the user routes.
   */
  static readonly mainRoutes: RouteTable = {
    '/': lazyPage(async () => (await import('./main/MainPage')).MainPage),
    '/page_welcome_guide': lazyPage(async () => (await import('./welcome/WelcomeGuidePage')).WelcomeGuidePage),
    '/page_welcome_main': lazyPage(async () => (await import('./welcome/WelcomeMainPage')).WelcomeMainPage),
    '/page_welcome_main_back': lazyPage(async () => (await import('./welcome/WelcomeMainGuideBack')).WelcomeMainGuideBack),
    '/page_welcome_main_money': lazyPage(async () => (await import('./welcome/WelcomeMainGuideMoney')).WelcomeMainGuideMoney),
  };

  /** Where the app can start. The features' tables are fetched with the first of their pages. */
  static readonly firstRoutes: RouteTable = { ...UserRouteConfig.routes, ...RouteConfig.mainRoutes };

  /** The page for a route, after the guard; the route itself keeps the name and arguments that were asked for. */
  static generateRoute(this: void, name: string, args: unknown): ReactNode {
    const allowed = RouteConfig.guard(name);
    // Looks up the guarded name, not the one asked for; using `name` here would open pages without
    // a sign-in.
    return RouteConfig.firstRoutes[allowed]?.(args) ?? <FeaturePage name={allowed} args={args} />;
  }

  /**
   * Gives the name of the route that may open. Signed out, '/pageContract' stays as it is, while a
   * name outside `publicRoutes` becomes '/login'.
   */
  static guard(name: string): string {
    const doctor = ConfigGlobal.currentUser;
    if (!doctor) {
      // '/' isn't public, yet it leads to the welcome page until the cached flag is set, and to
      // the sign-in from then on.
      if (name === '/') return NvrSharePreference.getBoolCache('welcome_main_guide_show') ? '/login' : '/page_welcome_main';
      return publicRoutes.includes(name) ? name : '/login';
    }
    // A doctor for whom `isWaitingConsultant` holds is kept from the main page only; other names
    // pass unchanged, so he can still open the pages he is led to.
    return name === '/' && isWaitingConsultant(doctor) ? '/login' : name;
  }
}
