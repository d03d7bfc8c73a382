import { walletApi } from '@/api_repository';
import type { IncomeItemModel, PurseAmountModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { Cubit } from '@/core/bloc';
import { newest } from '@/core/list';

export interface PurseState {
  /** All that was earned. */
  readonly total?: PurseAmountModel;
  /** What can be withdrawn. */
  readonly balance?: PurseAmountModel;
  readonly incomeList: readonly IncomeItemModel[];
}

/** The doctor's income from consultations. What a failed load would have replaced stays. */
export class PurseCubit extends Cubit<PurseState> {
  private readonly load = newest((page: number) => ask(() => walletApi.queryDoctorServerPayList(page), { loading: true }));

  constructor() {
    super({ incomeList: [] });
  }

  async sumAmount(): Promise<void> {
    const total = await ask(() => walletApi.sumAmount(), { loading: true });
    if (total) this.emit({ ...this.state, total });
  }

  async myAmountCheck({ loading = true } = {}): Promise<void> {
    const balance = await ask(() => walletApi.myAmount(), { loading });
    if (balance) this.emit({ ...this.state, balance });
  }

  /**
   * Page 0 replaces the list, later ones are added. Resolves with whether the page is in the list, so that the caller
   * asks for the same one again when it isn't.
   */
  async queryDoctorServerPayList(page: number): Promise<boolean> {
    const answer = await this.load(page);
    if (!answer) return false;
    const records = answer.data?.data ?? [];
    this.emit({ ...this.state, incomeList: page === 0 ? records : [...this.state.incomeList, ...records] });
    return true;
  }
}
