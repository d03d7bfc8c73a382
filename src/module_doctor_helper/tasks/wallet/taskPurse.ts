import { walletApi } from '@/api_repository';
import type { Purse } from '@/base_business/wallet/Purse';

/** What tasks have brought in money. */
export const taskPurse: Purse = {
  getBalance: () => walletApi.taskMyAmount(),
  withdraw: (...withdrawal) => walletApi.taskWithdraw(...withdrawal),
  getWithdrawals: () => walletApi.taskCashDrawsList(),
};
