import type { CashDrawsListModel, PhraseBase, PurseAmountModel } from '@/api_repository/models';
import { SureCall } from '@/base_business/payments/SureCall';
import { ask } from '@/core/ask';

interface Operations {
  getBalance: () => Promise<PurseAmountModel>;
  withdraw: (bankId: number, money: number, payPwd: string) => Promise<PhraseBase>;
  getWithdrawals: () => Promise<CashDrawsListModel>;
}

/** Where a doctor's earnings stand until he withdraws them. Those of consultations and those of tasks are kept apart. */
export class Purse {
  /** The balance can't tell whether money has left, as income may arrive meanwhile. */
  readonly withdrawal = new SureCall(async () => {
    const answer = await ask(() => this.api.getWithdrawals());
    return answer && (answer.data?.total ?? 0);
  }, '上次提现已成功');

  constructor(readonly api: Operations) {}
}
