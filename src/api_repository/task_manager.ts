/*
 * Declares the calls for the doctor's tasks, for the score and money earned with them, and for the
 * mall. Pages reach them through the repository class, which gives three of them other names.
 */
import {
  CommonApiModel,
  TaskGoodPayModel,
  TaskHomeModel,
  TaskMoneyDetailModel,
  TaskMoneyTotalModel,
  TaskOrderDetailModel,
  TaskOrderListModel,
  TaskScoreDetailModel,
  TaskScoreTotalModel,
  TaskShoppingMallModel,
} from './models';
import { fixed, get, int, post, repository, service, whole } from './operation';

/**
 * `taskGet` and `payGood` take a finished string as their whole body, so the caller has to turn
 * the values into JSON first; the other calls take plain values and are put together here. The
 * score and order lists are fetched ten entries at a time, while `getTaskSumList` takes no page at
 * all.
 */
export const apiClientTaskManager = service({
  getTaskHomeData: get('/doctorTask/home', [], TaskHomeModel),
  taskSignIn: post('/signin/signIn', [], CommonApiModel, { as: 'form' }),
  /** The JSON text of `taskCode`. */
  taskGet: post('/doctorTask/receive', [whole<string>()], CommonApiModel),
  getScoreListCount: get('/scoresFlow/count', [], TaskScoreTotalModel),
  getScoreListDetail: get('/scoresFlow/list', [int('pageNo'), fixed('pageSize', 10)], TaskScoreDetailModel),
  getTaskSumList: get('/rewardFlow/list', [], TaskMoneyDetailModel),
  getTaskSumAmount: get('/rewardFlow/sumAmount', [], TaskMoneyTotalModel),
  getShoppingMall: get('/shoppingMall/goods', [], TaskShoppingMallModel),
  /** The JSON text of `deliveryId`, `goodId` and `goodNum`. */
  payGood: post('/shoppingMall/pay', [whole<string>()], TaskGoodPayModel),
  getOrderList: get('/shoppingMall/orders', [int('status'), int('pageNo'), fixed('pageSize', 10)], TaskOrderListModel),
  getOrderDetail: get('/shoppingMall/orderDetails', [int('orderId')], TaskOrderDetailModel),
  getGoodReceive: get('/shoppingMall/receive', [int('orderId')], CommonApiModel),
});

/** Tasks, the score and the money that they bring, and the mall where the score is spent. */
export class TaskManagerRepository extends repository(apiClientTaskManager, {
  singIn: 'taskSignIn',
  getMoneyDetail: 'getTaskSumList',
  getMoneyTotal: 'getTaskSumAmount',
}) {}
