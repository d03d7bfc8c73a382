import { orderApi } from '@/api_repository';
import { ask, networkText } from '@/core/ask';
import { overlay } from '@/core/overlay';
import type { MessageFilter } from '../messages/MessageFilter';

export class CheckOrderStatus {
  /** Brings the live status of a chat's order up to date. */
  static async onlyCheckOrderStatus(filter: MessageFilter): Promise<void> {
    const answer = await ask(() => orderApi.checkServiceOrder(filter.orderItemEntity.id ?? 0), { loading: true });
    if (answer?.data) filter.setOrderStatus(answer.data);
    else if (answer) overlay.showToast(networkText);
  }
}
