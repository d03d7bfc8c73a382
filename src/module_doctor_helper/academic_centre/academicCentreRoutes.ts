/*
 * Maps a path to a page whose code loads on demand.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';

export const academicCentreRoutes: RouteTable = {
  '/pageCareerGuide': lazyPage(async () => (await import('./career_guide/PageCareerGuide')).PageCareerGuide),
};
