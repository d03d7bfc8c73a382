/*
 * Maps the paths of the interpretation pages to components that are fetched when needed. The
 * pages' argument types come in through import type, which leaves no import at run time, so that
 * the table does not pull the pages in early.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { EntryArguments } from './entry/DetectionReportCommitPage';
import type { ReportArguments } from './report/DetectionReportDetailPage';
import type { ResultArguments } from './result/DetectionReportCommitResultPage';

/**
 * The second function turns what was pushed into props; its casts check nothing at run time. The
 * order page expects a bare number, the others an object. Report and result may be opened without
 * arguments, but the entry page reads data.id and needs its object.
 */
export const interpretationRoutes: RouteTable = {
  '/pageDetectionReportList': lazyPage(async () => (await import('./order_list/DetectionReportListPage')).DetectionReportListPage),
  '/pageDetectionReportOrderDetail': lazyPage(
    async () => (await import('./order_detail/ReportOrderDetailPage')).ReportOrderDetailPage,
    (args) => ({ orderId: args as number }),
  ),
  '/pageDetectionReportDetail': lazyPage(
    async () => (await import('./report/DetectionReportDetailPage')).DetectionReportDetailPage,
    (args) => (args ?? {}) as ReportArguments,
  ),
  '/pageDetectionReportCommit': lazyPage(
    async () => (await import('./entry/DetectionReportCommitPage')).DetectionReportCommitPage,
    (args) => args as EntryArguments,
  ),
  '/pageDetectionReportCommitResult': lazyPage(
    async () => (await import('./result/DetectionReportCommitResultPage')).DetectionReportCommitResultPage,
    (args) => (args ?? {}) as ResultArguments,
  ),
  '/pageDetectionReportTemplateList': lazyPage(
    async () => (await import('./templates/DetectionReportTemplateListPage')).DetectionReportTemplateListPage,
  ),
};
