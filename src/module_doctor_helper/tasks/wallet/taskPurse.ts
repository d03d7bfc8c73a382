/*
 * Ties the shared purse pages to the wallet requests for task money: balance, withdrawal and the
 * list of withdrawals.
 */
import { walletApi } from '@/api_repository';
import { Purse } from '@/base_business/money/wallet/Purse';

/** What tasks have brought in money. */
export const taskPurse = new Purse('tasks', {
  getBalance: () => walletApi.taskMyAmount(),
  withdraw: (...withdrawal) => walletApi.taskWithdraw(...withdrawal),
  getWithdrawals: () => walletApi.taskCashDrawsList(),
});
