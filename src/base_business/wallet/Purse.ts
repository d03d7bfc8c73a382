import type { CashDrawsListModel, PhraseBase, PurseAmountModel } from '@/api_repository/models';

/** Where a doctor's earnings stand until he withdraws them. Those of consultations and those of tasks are kept apart. */
export interface Purse {
  getBalance: () => Promise<PurseAmountModel>;
  withdraw: (bankId: number, money: number, payPwd: string) => Promise<PhraseBase>;
  getWithdrawals: () => Promise<CashDrawsListModel>;
}
