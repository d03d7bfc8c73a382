/*
 * Ties three route names to their pages, which load through dynamic imports; the static imports
 * bring in types alone, so the page code stays out of this module. The record's form and sheet
 * turn missing arguments into an empty object, whereas the phrase page needs its arguments, as its
 * draft is named after one.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { PastHistoryArguments } from './past_history/PageIllnessSuggest';
import type { RecordDetailArguments } from './record_detail/PageIllnessHistoryDetailResult';
import type { RecordFormArguments } from './record_form/IllnessHistoryCreateView';

export const medicalRecordRoutes: RouteTable = {
  '/page_illness_history': lazyPage(
    async () => (await import('./record_form/IllnessHistoryCreateView')).IllnessHistoryCreateView,
    (args) => (args ?? {}) as RecordFormArguments,
  ),
  '/pageIllnessHistoryDetailHistory': lazyPage(
    async () => (await import('./record_detail/PageIllnessHistoryDetailResult')).PageIllnessHistoryDetailResult,
    (args) => (args ?? {}) as RecordDetailArguments,
  ),
  '/page_illness_suggest': lazyPage(
    async () => (await import('./past_history/PageIllnessSuggest')).PageIllnessSuggest,
    (args) => args as PastHistoryArguments,
  ),
};
