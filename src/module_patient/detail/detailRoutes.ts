/*
 * Maps three paths to pages that load on first use, each with a function that turns the route's
 * arguments into props.
 */
import type { PatientEntity, PatientTestItemModel } from '@/api_repository/models';
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { ArchiveArguments } from './archives/PatientTabHealthArchives';

/**
 * The casts check nothing at run time, so callers must push the right shape. The archive page
 * takes its arguments wrapped in one prop, and only the test detail copes with none.
 */
export const detailRoutes: RouteTable = {
  '/patientDetailPage': lazyPage(
    async () => (await import('./PatientDetailPage')).PatientDetailPage,
    (args) => args as { patientEntity: PatientEntity; type: number },
  ),
  '/healthDocumentPage': lazyPage(
    async () => (await import('./archives/PatientTabHealthArchives')).PatientTabHealthArchives,
    (args) => ({ arguments: args as ArchiveArguments }),
  ),
  '/patientTestDetail': lazyPage(
    async () => (await import('./tests/PatientTestDetail')).PatientTestDetail,
    (args) => (args ?? {}) as { testResult?: PatientTestItemModel },
  ),
};
