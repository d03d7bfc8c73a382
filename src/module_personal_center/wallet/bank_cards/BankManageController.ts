import { walletApi } from '@/api_repository';
import type { BankDataBean } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { RecordList } from '@/core/list';
import { overlay } from '@/core/overlay';

/** The doctor's bank cards. */
export class BankManageController extends RecordList<BankDataBean> {
  constructor() {
    super(() => walletApi.bankCardList());
  }

  /** Makes a card the default one, or takes that back. */
  async defaultBankSet({ id, defaultCard }: BankDataBean): Promise<void> {
    const answer = await ask(() => walletApi.bankCardSet(id, defaultCard === 1 ? 0 : 1));
    if (!answer) return;
    await this.refresh();
    // The second half of a double tap would turn the switch back.
    overlay.settle();
  }
}
