import type { ReactNode } from 'react';
import { CommonRouteConfig } from '@/base_business/CommonRouteConfig';
import { isWaitingConsultant } from '@/base_business/doctor_profile/isWaitingConsultant';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { lazyPage, type RouteTable } from '@/core/navigation';
import { ChatRouteConfig } from '@/module_chat/ChatRouteConfig';
import { DoctorHelperRouteConfig } from '@/module_doctor_helper/DoctorHelperRouteConfig';
import { DoctorMainRouteConfig } from '@/module_doctor_main/DoctorMainRouteConfig';
import { PatientRouteConfig } from '@/module_patient/PatientRouteConfig';
import { PersonalRouteConfig } from '@/module_personal_center/PersonalRouteConfig';
import { UserRouteConfig } from '@/module_user/UserRouteConfig';
import { MissingPage } from './MissingPage';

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
  static readonly mainRoutes: RouteTable = {
    '/': lazyPage(async () => (await import('./main/MainPage')).MainPage),
    '/page_welcome_guide': lazyPage(async () => (await import('./welcome/WelcomeGuidePage')).WelcomeGuidePage),
    '/page_welcome_main': lazyPage(async () => (await import('./welcome/WelcomeMainPage')).WelcomeMainPage),
    '/page_welcome_main_back': lazyPage(async () => (await import('./welcome/WelcomeMainGuideBack')).WelcomeMainGuideBack),
    '/page_welcome_main_money': lazyPage(async () => (await import('./welcome/WelcomeMainGuideMoney')).WelcomeMainGuideMoney),
  };

  /** A later table wins on an equal name. */
  static readonly routes: RouteTable = {
    ...UserRouteConfig.routes,
    ...PatientRouteConfig.routes,
    ...DoctorHelperRouteConfig.routes,
    ...PersonalRouteConfig.routes,
    ...DoctorMainRouteConfig.routes,
    ...ChatRouteConfig.routes,
    ...CommonRouteConfig.routes,
    ...RouteConfig.mainRoutes,
  };

  /** The page for a route, after the guard; the route itself keeps the name and arguments that were asked for. */
  static generateRoute(this: void, name: string, args: unknown): ReactNode {
    const build = RouteConfig.routes[RouteConfig.guard(name)];
    return build ? build(args) : <MissingPage />;
  }

  static guard(name: string): string {
    const doctor = ConfigGlobal.currentUser;
    if (!doctor) {
      if (name === '/') return NvrSharePreference.getBoolCache('welcome_main_guide_show') ? '/login' : '/page_welcome_main';
      return publicRoutes.includes(name) ? name : '/login';
    }
    return name === '/' && isWaitingConsultant(doctor) ? '/login' : name;
  }
}
