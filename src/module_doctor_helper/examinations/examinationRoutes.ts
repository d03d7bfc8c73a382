/*
 * Maps route names to the examination pages. Each page is imported inside a function, so its code
 * can load apart from this table. Where lazyPage gets a second function, that one turns the single
 * value given to nav.push into the page's props. The names are the very strings that callers push,
 * some with a leading slash and some without, so a name changed here must be changed there too.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { ProductArguments } from './products/PageExamineDetail';
import type { FormArguments } from './report_detail/PageExamineServiceForm';

/**
 * Wraps the bare value as a prop: nav.push('ApplyOrderDetailPage', 7) gives the page { id: 7 }.
 * The cast checks nothing at run time, so the caller must pass a number.
 */
const toId = (id: unknown) => ({ id: id as number });
const toOrderId = (orderId: unknown) => ({ orderId: orderId as number });

export const examinationRoutes: RouteTable = {
  '/pageApplyOrderList': lazyPage(async () => (await import('./apply_orders/ApplyOrderListPage')).ApplyOrderListPage),
  ApplyOrderDetailPage: lazyPage(async () => (await import('./apply_orders/ApplyOrderDetailPage')).ApplyOrderDetailPage, toId),
  '/pageMedicationList': lazyPage(async () => (await import('./medication_requests/MedicationListPage')).MedicationListPage),
  '/page_medicine_search_for_guide': lazyPage(
    async () => (await import('./medicine_guide/MedicineSearchForGuidePage')).MedicineSearchForGuidePage,
  ),
  '/pageExamineList': lazyPage(async () => (await import('./products/PageExamineList')).PageExamineList, toOrderId),
  '/pageExamineDetail': lazyPage(
    async () => (await import('./products/PageExamineDetail')).PageExamineDetail,
    (args) => args as ProductArguments,
  ),
  '/pageExamineServiceList': lazyPage(async () => (await import('./orders/PageExamineServiceList')).PageExamineServiceList),
  '/pageExamineOrderDetail': lazyPage(
    async () => (await import('./order_detail/PageExamineServiceOrderDetail')).PageExamineServiceOrderDetail,
    toId,
  ),
  PageExamineServiceUpload: lazyPage(async () => (await import('./report_upload/PageExamineServiceUpload')).PageExamineServiceUpload, toOrderId),
  '/pageExamineServiceDetail': lazyPage(async () => (await import('./report_detail/PageExamineServiceDetail')).PageExamineServiceDetail, toId),
  PageExamineServiceForm: lazyPage(
    async () => (await import('./report_detail/PageExamineServiceForm')).PageExamineServiceForm,
    (args) => args as FormArguments,
  ),
};
