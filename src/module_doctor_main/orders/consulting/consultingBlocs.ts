/*
 * Supplies the consultation pages with their counts and their paged lists, using the same order
 * type for both requests.
 */
import { CommonManagerRepository } from '@/api_repository/common_manager';
import type { ConsultingOrderItemEntity } from '@/api_repository/models';
import { VideoManagerRepository } from '@/api_repository/video_manager';
import { OrderTabStatus } from '@/base_business/enumerations';
import { RecordList } from '@/core/list';
import { CountsBloc } from '../CountsBloc';

const consulting = 7;
/**
 * Order states by tab; here 4 and 5 both count as ended.
 */
const states = {
  [OrderTabStatus.tabCreate]: [2],
  [OrderTabStatus.tabProcessing]: [3],
  [OrderTabStatus.tabComplete]: [4, 5],
  [OrderTabStatus.tabAll]: [2, 3, 4, 5],
};

export class ShopConsultingMainBloc extends CountsBloc {
  constructor() {
    super(() => new VideoManagerRepository().queryDoctorServerProductInfoCount(consulting));
  }

  /** Says nothing, and rather shows no count than an old one. */
  protected override fail(): void {
    // Leaving counts out makes the tab labels fall back to their bare names. The next good answer
    // then has nothing to be compared with and reports no change.
    this.emit({ hasChanged: false });
  }
}

export class ShopConsultingListBloc extends RecordList<ConsultingOrderItemEntity> {
  constructor(tab: OrderTabStatus) {
    super((page) => new CommonManagerRepository().consultOrderList(page, states[tab], [consulting]));
  }
}
