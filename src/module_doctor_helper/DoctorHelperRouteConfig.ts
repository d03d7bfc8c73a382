/*
 * Merges the route tables of the module's areas into a single one for the navigation. Each area
 * keeps its own paths, and a new area is reachable through this table only once it is spread in
 * here.
 */
import type { RouteTable } from '@/core/navigation';
import { academicCentreRoutes } from './academic_centre/academicCentreRoutes';
import { educationRoutes } from './education/educationRoutes';
import { examinationRoutes } from './examinations/examinationRoutes';
import { followUpRoutes } from './follow_up/followUpRoutes';
import { interpretationRoutes } from './interpretation/interpretationRoutes';
import { marketingRoutes } from './marketing/marketingRoutes';
import { meetingRoutes } from './meetings/meetingRoutes';
import { noticeRoutes } from './notices/noticeRoutes';
import { taskRoutes } from './tasks/taskRoutes';
import { teamRoutes } from './team/teamRoutes';

/**
 * Paths must differ between the areas: where two tables hold the same one, the later spread
 * silently wins.
 */
export const DoctorHelperRouteConfig: { routes: RouteTable } = {
  routes: {
    ...academicCentreRoutes,
    ...educationRoutes,
    ...examinationRoutes,
    ...followUpRoutes,
    ...interpretationRoutes,
    ...marketingRoutes,
    ...meetingRoutes,
    ...noticeRoutes,
    ...taskRoutes,
    ...teamRoutes,
  },
};
