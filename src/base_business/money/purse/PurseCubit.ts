import { walletApi } from '@/api_repository';
import type { PurseAmountModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { Cubit } from '@/core/bloc';

export interface PurseState {
  /** All that was earned. */
  readonly total?: PurseAmountModel;
  /** What can be withdrawn. */
  readonly balance?: PurseAmountModel;
}

/** The doctor's income from consultations, in sum. What a failed load would have replaced stays. */
export class PurseCubit extends Cubit<PurseState> {
  constructor() {
    super({});
  }

  async sumAmount(): Promise<void> {
    const total = await ask(() => walletApi.sumAmount(), { loading: true });
    if (total) this.emit({ ...this.state, total });
  }

  async myAmountCheck({ loading = true } = {}): Promise<void> {
    const balance = await ask(() => walletApi.myAmount(), { loading });
    if (balance) this.emit({ ...this.state, balance });
  }
}
