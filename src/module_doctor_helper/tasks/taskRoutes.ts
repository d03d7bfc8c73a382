/*
 * Maps the paths of the doctor's task pages to page modules that come through dynamic imports.
 * Where a page needs props, a second function makes them, usually from the arguments of the push.
 */
import type { TaskScoreDetailBodyModel, TaskShoppingMallBodyModel } from '@/api_repository/models';
import { lazyPage, type RouteTable } from '@/core/navigation';

/** What the pages of the score mall get comes under this one key. */
const valueIn = <T>(args: unknown) => (args as { '/paramPageTaskName1': T })['/paramPageTaskName1'];
/**
 * Serves the good's detail and the exchange page, which both take one good. The type is asserted
 * and not checked, so a push with other contents shows up no sooner than in the page.
 */
const goodIn = (args: unknown) => ({ good: valueIn<TaskShoppingMallBodyModel>(args) });

/**
 * The arguments come in two shapes. A score record is itself the argument, while goods and order
 * ids are unwrapped by valueIn; a push has to match the shape of its path. The purse gets fixed
 * titles, whatever is passed.
 */
export const taskRoutes: RouteTable = {
  '/pageTaskHome': lazyPage(async () => (await import('./centre/TaskHomePage')).TaskHomePage),

  '/pageTaskScoreDetail': lazyPage(async () => (await import('./ledgers/TaskScoreDetailPage')).TaskScoreDetailPage),
  '/pageTaskScoreItemDetail': lazyPage(
    async () => (await import('./ledgers/TaskScoreDetailItemPage')).TaskScoreDetailItemPage,
    (args) => ({ record: args as TaskScoreDetailBodyModel }),
  ),
  '/pageTaskIncomeDetail': lazyPage(async () => (await import('./ledgers/TaskIncomeDetailPage')).TaskIncomeDetailPage),
  '/pageTaskIncomePurse': lazyPage(
    async () => (await import('./wallet/TaskIncomePursePage')).TaskIncomePursePage,
    () => ({ titles: ['银行卡管理', '交易记录', '支付密码设置', '帮助与客服'] }),
  ),

  '/pageTaskShoppingMall': lazyPage(async () => (await import('./mall/TaskShoppingMallPage')).TaskShoppingMallPage),
  '/pageTaskShoppingGoodDetail': lazyPage(async () => (await import('./mall/TaskShoppingGoodDetail')).TaskShoppingGoodDetail, goodIn),
  '/pageTaskShoppingDetail': lazyPage(async () => (await import('./exchange/TaskShoppingDetailPage')).TaskShoppingDetailPage, goodIn),
  '/pageTaskOrderList': lazyPage(async () => (await import('./orders/TaskOrderListPage')).TaskOrderListPage),
  '/pageTaskOrderDetail': lazyPage(
    async () => (await import('./orders/TaskOrderDetailPage')).TaskOrderDetailPage,
    (args) => ({ orderId: valueIn<number>(args) }),
  ),
};
