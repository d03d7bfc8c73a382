/*
 * Merges the route tables of the features into one and turns a route name with its arguments into
 * a page. It pulls in the tables of all these features, which is why the main page's work imports
 * it separately.
 */
import { CommonRouteConfig } from '@/base_business/CommonRouteConfig';
import type { RouteTable } from '@/core/navigation';
import { ChatRouteConfig } from '@/module_chat/ChatRouteConfig';
import { DoctorHelperRouteConfig } from '@/module_doctor_helper/DoctorHelperRouteConfig';
import { DoctorMainRouteConfig } from '@/module_doctor_main/DoctorMainRouteConfig';
import { PatientRouteConfig } from '@/module_patient/PatientRouteConfig';
import { PersonalRouteConfig } from '@/module_personal_center/PersonalRouteConfig';
import { MissingPage } from '../MissingPage';

/** A later table wins on an equal name. */
const routes: RouteTable = {
  ...PatientRouteConfig.routes,
  ...DoctorHelperRouteConfig.routes,
  ...PersonalRouteConfig.routes,
  ...DoctorMainRouteConfig.routes,
  ...ChatRouteConfig.routes,
  ...CommonRouteConfig.routes,
};

/** A feature's page by its route name. */
export function FeaturePage({ name, args }: { name: string; args: unknown }) {
  // An unknown name and a builder that returns nothing both end at the missing page.
  return routes[name]?.(args) ?? <MissingPage />;
}
