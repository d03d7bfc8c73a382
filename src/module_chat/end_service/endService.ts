import { orderApi } from '@/api_repository';
import type { OrderItemEntity } from '@/api_repository/models';
import { orderHasChanged } from '@/base_business/orders/LiveOrder';
import { dataOf } from '@/base_business/sent_once/dataOf';
import { moveOn } from '@/base_business/sent_once/moveOn';

/** As the server numbers them. */
export const endReason = { noResponse: 7, completed: 8, other: 9 };

interface End {
  reason: number;
  description?: string;
  isRefunded?: boolean;
}

const ended = 4;

/** True once the service has ended. */
export async function endService({ id = 0 }: OrderItemEntity, { reason, description = '', isRefunded = false }: End): Promise<boolean> {
  const hasEnded = await moveOn(
    () => orderApi.closeOrder(description, reason, isRefunded ? 1 : 0, id),
    async () => ((await dataOf(orderApi.checkServiceOrder(id)))?.state ?? 0) >= ended,
  );
  if (hasEnded) void orderHasChanged(id);
  return hasEnded;
}
