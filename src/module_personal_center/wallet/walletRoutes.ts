/*
 * Maps route names to the wallet pages, each brought in by a dynamic import through lazyPage.
 * Where a page takes props, a second function turns the route's argument into them.
 */
import type { CashDrawsDataBean, IncomeItemModel } from '@/api_repository/models';
import { lazyPage, type RouteTable } from '@/core/navigation';

/**
 * The casts check nothing at run time, so the shape is up to the code that pushes.
 * page_income_detail needs an object with a model, while page_card_manage takes a bare boolean:
 * true arrives as isSelecting: true.
 */
export const walletRoutes: RouteTable = {
  page_income_list: lazyPage(async () => (await import('./income/IncomeList')).IncomeList),
  page_income_detail: lazyPage(
    async () => (await import('./income/IncomeDetail')).IncomeDetail,
    (args) => args as { model: IncomeItemModel },
  ),
  page_purse: lazyPage(async () => (await import('./Purse')).Purse),
  page_get_cash: lazyPage(async () => (await import('./PageGetCash')).PageGetCash),
  '/cardPayDetailPage': lazyPage(
    async () => (await import('./PageCardPayDetail')).PageCardPayDetail,
    (args) => args as { cashDraws?: CashDrawsDataBean },
  ),
  '/payPasswordSettingPage': lazyPage(async () => (await import('@/base_business/money/wallet/pay_password/PayPasswordPage')).PayPasswordPage),
  page_card_manage: lazyPage(
    async () => (await import('./bank_cards/PageCardManage')).PageCardManage,
    (args) => ({ isSelecting: args as boolean }),
  ),
};
