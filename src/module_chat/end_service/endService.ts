import { orderApi } from '@/api_repository';
import type { OrderItemEntity } from '@/api_repository/models';
import { orderHasChanged } from '@/base_business/care/orders/LiveOrder';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';

/** As the server numbers them. */
export const endReason = { noResponse: 7, completed: 8, other: 9 };

interface End {
  reason: number;
  description?: string;
  isRefunded?: boolean;
}

const completed = 4;
/** As it is numbered once it has happened. */
const refunded = 5;

/** True once the service has ended in this way. */
export async function endService({ id = 0 }: OrderItemEntity, { reason, description = '', isRefunded = false }: End): Promise<boolean> {
  const sent = await sendOnce({
    name: `end of order ${id}`,
    content: { reason, description, isRefunded },
    send: () => orderApi.closeOrder(description, reason, isRefunded ? 1 : 0, id),
    // The patient and the clock can end it too.
    find: async (end) => {
      const { state = 0, endReasonType } = (await dataOf(orderApi.getOne(id))) ?? {};
      const isThisEnd = endReasonType === end.reason || (end.isRefunded && endReasonType === refunded);
      return state >= completed && isThisEnd ? [id] : [];
    },
    // The patient has paid, or has his money back.
    finalText: '服务已按上次提交的内容结束，不能再修改',
  });
  // It may have ended otherwise.
  void orderHasChanged(id);
  return !!sent;
}
