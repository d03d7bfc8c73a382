/*
 * Maps route names to the settings pages, each brought in by its own dynamic import through
 * lazyPage.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';

/**
 * The names don't share one pattern: the service list has a leading slash, the service detail has
 * none. ServiceSettingList pushes the detail by exactly this name, so the two must change
 * together.
 */
export const settingsRoutes: RouteTable = {
  '/setting': lazyPage(async () => (await import('./Setting')).Setting),
  '/about': lazyPage(async () => (await import('./about/About')).About),
  '/page_me_service_setting_list': lazyPage(async () => (await import('./services/ServiceSettingList')).ServiceSettingList),
  page_me_service_setting_detail: lazyPage(async () => (await import('./services/ServiceSettingDetail')).ServiceSettingDetail),
  '/pageMeAccountList': lazyPage(async () => (await import('./accounts/MeChangeAccountListPage')).MeChangeAccountListPage),
  '/pageCloseAccountTip': lazyPage(async () => (await import('./close_account/PageCloseAccountTip')).PageCloseAccountTip),
  '/pageCloseAccountDone': lazyPage(async () => (await import('./close_account/PageCloseAccountDone')).PageCloseAccountDone),
};
