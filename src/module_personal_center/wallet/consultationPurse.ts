/*
 * Ties a Purse to the wallet requests for consultation money: its balance, a withdrawal and the
 * list of past ones.
 */
import { walletApi } from '@/api_repository';
import { Purse } from '@/base_business/money/wallet/Purse';

/** What consultations have brought. */
export const consultationPurse = new Purse('consultations', {
  getBalance: () => walletApi.myAmount(),
  withdraw: (...withdrawal) => walletApi.withdraw(...withdrawal),
  getWithdrawals: () => walletApi.accountFlowList(),
});
