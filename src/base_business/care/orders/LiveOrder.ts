import { action, makeObservable, observableRef } from 'mobx';
import { orderApi } from '@/api_repository';
import { CheckServiceOrderModel, OrderItemEntity } from '@/api_repository/models';
import { ask, networkText } from '@/core/ask';
import { newest } from '@/core/list';
import { overlay } from '@/core/overlay';

const openOrders = new Set<LiveOrder>();

/**
 * For whoever has changed an order at the server, by a prescription, a medical record or its end: all that show this order
 * ask how it stands now.
 */
export async function orderHasChanged(serviceOrderId = 0): Promise<void> {
  const concerned = [...openOrders].filter(({ record }) => (record.id ?? 0) === serviceOrderId);
  await Promise.all(concerned.map((order) => order.onlyCheckOrderStatus()));
}

/**
 * An order as a page shows it. The page owns it; components that observe `record` and `status` follow every change, and
 * nobody writes into the records themselves.
 */
export class LiveOrder {
  record: OrderItemEntity;
  /** Empty until the first answer. */
  status = new CheckServiceOrderModel({});
  readonly #ask = newest(() => ask(() => orderApi.checkServiceOrder(this.record.id ?? 0), { loading: true }));

  constructor(record: OrderItemEntity) {
    this.record = record;
    makeObservable<this, 'take'>(this, { record: observableRef, status: observableRef, take: action });
    openOrders.add(this);
  }

  /** True when the answer is there; else the doctor has been told. A server without a status fails unless one is given. */
  async onlyCheckOrderStatus(withoutStatus?: CheckServiceOrderModel): Promise<boolean> {
    const answer = await this.#ask();
    const status = answer && (answer.data ?? withoutStatus);
    if (status) this.take(status);
    else if (answer) overlay.showToast(networkText);
    return !!status;
  }

  close(): void {
    openOrders.delete(this);
  }

  private take(status: CheckServiceOrderModel): void {
    this.status = status;
    this.record = new OrderItemEntity({ ...this.record, state: status.state ?? 0 });
  }
}
