import type { Answer } from '@/core/ask';
import { PagedList } from '@/core/list';
import { overlay } from '@/core/overlay';

interface OrderPageAnswer<T> extends Answer {
  data?: { total: number; data?: T[] };
}

export interface Identified {
  id?: number;
}

/** Orders of one kind, ten by ten; every order list of the server answers in the same shape. */
export class OrderList<T extends Identified> extends PagedList<T, OrderPageAnswer<T>> {
  constructor(load: (page: number) => Promise<OrderPageAnswer<T>>) {
    super({
      load,
      read: ({ data }) => ({ items: data?.data ?? [], total: data?.total }),
      keyOf: ({ id }) => id,
      pageSize: 10,
    });
  }

  override fail(complaint: string): void {
    super.fail(complaint);
    if (this.status === 'failed') overlay.showToast(complaint);
  }
}
