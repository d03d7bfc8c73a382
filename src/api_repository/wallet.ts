import {
  BankListModel,
  CashDrawsListModel,
  CheckPayPwdModel,
  IncomeModel,
  PhraseBase,
  PurseAmountModel,
} from './models';
import { double, fixed, get, int, post, service, text } from './operation';

/** Income from consultations and from tasks, and the cards that it is paid to. */
export const walletApi = service({
  /** What can be withdrawn; `sumAmount` is all that was earned. */
  myAmount: get('/myAmount', [], PurseAmountModel),
  sumAmount: get('/sumAmount', [], PurseAmountModel),
  queryDoctorServerPayList: get('/queryDoctorServerPayList', [int('pageNo'), fixed('pageSize', 20)], IncomeModel),
  accountFlowList: get('cashDraws/list', [], CashDrawsListModel),
  withdraw: post('cashDraws/withdraw', [int('bankId'), double('money'), text('payPwd')], PhraseBase),
  taskMyAmount: get('taskCashDraws/myRewardAmount', [], PurseAmountModel),
  taskCashDrawsList: get('taskCashDraws/list', [], CashDrawsListModel),
  taskWithdraw: post('taskCashDraws/withdraw', [int('bankId'), double('money'), text('payPwd')], PhraseBase),
  isPayPwd: get('isPayPwd', [], CheckPayPwdModel),
  bankCardList: get('/bankCard/list', [], BankListModel),
  bankCardAdd: post('/bankCard/add', [text('bankName'), text('cardNo'), text('idCard')], PhraseBase),
  /** `defaultCard`: 1 makes the card the default, 0 takes that back. */
  bankCardSet: post('/bankCard/set', [int('id'), int('defaultCard')], PhraseBase),
});
