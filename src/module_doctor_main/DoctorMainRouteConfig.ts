/*
 * Joins the route tables for prescribing, plans and medical records with further pages of the main
 * module, such as orders, web views and the scanner. Those pages are reached through dynamic
 * imports, and the argument types through type-only imports, so this table adds no static import
 * of a page it lists itself.
 */
import type { OrderItemEntity, OrderServiceRecordDataBean } from '@/api_repository/models';
import type { SigningArguments } from '@/base_business/web/signing/signing';
import { lazyPage, type RouteTable } from '@/core/navigation';
import { medicalRecordRoutes } from './medical_records/medicalRecordRoutes';
import { planRoutes } from './plans/planRoutes';
import { prescribingRoutes } from './prescribing/prescribingRoutes';
import type { RichTextArguments } from './web_pages/PageCommonRichText';
import type { WebPageArguments } from './web_pages/WebViewPage';
import type { AttachmentArguments } from './web_pages/WebViewPageToReport';

/**
 * The three spreads come first, so a path repeated below them would silently replace theirs.
 * Arguments are cast and not checked, which leaves it to the caller to push the right shape: the
 * service list expects a bare array, which is wrapped as services here, while the appointment
 * detail expects an object with orderItemEntity. When the home page is opened through its route,
 * it gets an onSelectTab that does nothing.
 */
export const DoctorMainRouteConfig: { routes: RouteTable } = {
  routes: {
    ...prescribingRoutes,
    ...planRoutes,
    ...medicalRecordRoutes,
    '/pageCommonRichText': lazyPage(
      async () => (await import('./web_pages/PageCommonRichText')).PageCommonRichText,
      (args) => args as RichTextArguments,
    ),
    '/pageMainHome': lazyPage(async () => (await import('./home/HomePage')).HomePage, () => ({ onSelectTab: () => undefined })),
    // Pages that others open directly stand under the names of their components.
    PageAppointmentDetail: lazyPage(
      async () => (await import('./orders/appointment_detail/PageAppointmentDetail')).PageAppointmentDetail,
      (args) => args as { orderItemEntity: OrderItemEntity },
    ),
    '/pageVideoHome': lazyPage(async () => (await import('./orders/appointments/VideoHomeView')).VideoHomeView),
    page_me_service_list: lazyPage(
      async () => (await import('./orders/service_records/PageServiceListView')).PageServiceListView,
      (args) => ({ services: args as OrderServiceRecordDataBean[] }),
    ),
    '/onlineConsultingNewPage': lazyPage(
      async () => (await import('./orders/consulting/ShopConsultingMainView')).ShopConsultingMainView,
    ),
    '/online_consulting_page': lazyPage(
      async () => (await import('./orders/inquiries/OnlineConsultingPage')).OnlineConsultingPage,
    ),
    '/page_web_view_sign_page': lazyPage(
      async () => (await import('./web_pages/WebViewSignPage')).WebViewSignPage,
      (args) => args as SigningArguments,
    ),
    '/page_web_view': lazyPage(
      async () => (await import('./web_pages/WebViewPage')).WebViewPage,
      (args) => args as WebPageArguments,
    ),
    '/page_inapp_web_view': lazyPage(
      async () => (await import('./web_pages/InAppWebViewPage')).InAppWebViewPage,
      (args) => args as WebPageArguments,
    ),
    '/pageWebViewToReport': lazyPage(
      async () => (await import('./web_pages/WebViewPageToReport')).WebViewPageToReport,
      (args) => args as AttachmentArguments,
    ),
    '/page_test_proxy': lazyPage(async () => (await import('./developer/TestProxyConfigPage')).TestProxyConfigPage),
    '/page_qrcode_scan': lazyPage(async () => (await import('./qr_scan/QRCodeScan')).QRCodeScan),
  },
};
