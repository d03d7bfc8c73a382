/*
 * Supplies the inquiry pages with their counts and their paged lists.
 */
import { homeApi, orderApi } from '@/api_repository';
import type { OrderItemEntity } from '@/api_repository/models';
import { OrderTabStatus } from '@/base_business/enumerations';
import { RecordList } from '@/core/list';
import { CountsBloc } from '../CountsBloc';

/**
 * Order states by tab. The tab of all orders passes undefined instead of a list of states, unlike
 * the tables for appointments and consultations, so no states are named in its request.
 */
const states = {
  [OrderTabStatus.tabCreate]: [2],
  [OrderTabStatus.tabProcessing]: [3],
  [OrderTabStatus.tabComplete]: [4],
  [OrderTabStatus.tabAll]: undefined,
};

export class OnlineConsultingParentBloc extends CountsBloc {
  constructor() {
    super(() => homeApi.queryDoctorServerProductInfoCount());
  }
}

export class CommonWidgetRpOrderListBloc extends RecordList<OrderItemEntity> {
  constructor(tab: OrderTabStatus) {
    super((page) => orderApi.queryDoctorServerTWWZ(page, states[tab], tab === OrderTabStatus.tabAll ? 1 : 2));
  }
}
