/*
 * Supplies the appointment pages with their counts and their paged lists, both from
 * VideoManagerRepository.
 */
import type { OrderItemEntity } from '@/api_repository/models';
import { VideoManagerRepository } from '@/api_repository/video_manager';
import { OrderTabStatus } from '@/base_business/enumerations';
import { RecordList } from '@/core/list';
import { CountsBloc } from '../CountsBloc';

const appointment = 1;
/**
 * Order states by tab. Cancelled (5) and refused (10) appointments are asked for only by the tab
 * of all orders.
 */
const states = {
  [OrderTabStatus.tabCreate]: [9],
  [OrderTabStatus.tabProcessing]: [2, 3],
  [OrderTabStatus.tabComplete]: [4],
  [OrderTabStatus.tabAll]: [2, 3, 4, 5, 6, 7, 8, 9, 10],
};

export class VideoHomeParentBloc extends CountsBloc {
  constructor() {
    super(() => new VideoManagerRepository().queryDoctorServerProductInfoCount(appointment));
  }
}

export class VideoHomeBloc extends RecordList<OrderItemEntity> {
  constructor(tab: OrderTabStatus) {
    // RecordList supplies the page; the tab is fixed for the life of the list, so another tab
    // needs its own instance.
    super((page) => new VideoManagerRepository().getOrderList(page, states[tab], tab === OrderTabStatus.tabAll ? 1 : 2));
  }
}
