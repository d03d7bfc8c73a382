import type { CashDrawsListModel, PhraseBase, PurseAmountModel } from '@/api_repository/models';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { tellFormer } from '@/base_business/forms/sent_once/tellFormer';

interface Operations {
  getBalance: () => Promise<PurseAmountModel>;
  withdraw: (bankId: number, money: number, payPwd: string) => Promise<PhraseBase>;
  getWithdrawals: () => Promise<CashDrawsListModel>;
}

interface Withdrawal {
  bankId: number;
  money: number;
}

const refusedByBank = 2;

/** Where a doctor's earnings stand until he withdraws them. Those of consultations and those of tasks are kept apart. */
export class Purse {
  constructor(
    private readonly name: string,
    readonly api: Operations,
  ) {}

  private get withdrawal() {
    return {
      name: `withdrawal from ${this.name}`,
      find: async ({ money }: Withdrawal) => {
        const withdrawals = await everyRecord(() => this.api.getWithdrawals());
        // What the bank has refused is back in the purse.
        return withdrawals.filter((one) => one.money === money && one.status !== refusedByBank).map(({ id }) => id);
      },
      title: ({ money }: Withdrawal) => `提现${money}元`,
      outlivesSignOut: true,
    };
  }

  /** True when the money is on its way. */
  async withdraw({ bankId, money }: Withdrawal, payPwd: string): Promise<boolean> {
    const send = () => this.api.withdraw(bankId, money, payPwd);
    return !!(await sendOnce({ ...this.withdrawal, content: { bankId, money }, send }));
  }

  /** For a doctor who comes back after a withdrawal that nobody could tell of. */
  tellFormer(): Promise<void> {
    return tellFormer(this.withdrawal, ({ money }) => ({
      done: `上次提现${money}元已成功`,
      missing: `没有查到上次提现${money}元的记录，请核对交易记录后再操作`,
    }));
  }
}
