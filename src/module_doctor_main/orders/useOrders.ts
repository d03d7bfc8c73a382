import { useEffect } from 'react';
import { useBlocListener, useOwned } from '@/core/bloc';
import type { CountsBloc } from './CountsBloc';
import type { Identified, OrderList } from './OrderList';

/** A tab's orders, in step with the counts of its page. */
export function useOrders<T extends Identified>(create: () => OrderList<T>, counts: CountsBloc) {
  const orders = useOwned(create);
  useEffect(() => void orders.refresh(), [orders]);
  useBlocListener(counts, ({ hasChanged, asker }) => {
    if (hasChanged && asker !== orders) void orders.refresh();
  });

  const reload = () => {
    void counts.refresh(orders);
    return orders.refresh();
  };
  const loadMore = () => {
    // Without an asker: an order that has come or gone shifts the pages, so this list starts anew as well.
    void counts.refresh();
    return orders.loadMore();
  };
  return { orders, reload, loadMore };
}
