import { acceptOrder } from '@/base_business/care/orders/acceptOrder';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import type { Identified, RecordList } from '@/core/list';
import { useBlocListener } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import type { CountsBloc } from './CountsBloc';

/** A tab's orders, in step with the counts of its page. */
export function useOrders<T extends Identified>(create: () => RecordList<T>, counts: CountsBloc) {
  const page = useRoute();
  const orders = useRecordList(create);
  useBlocListener(counts, ({ hasChanged, asker }) => {
    if (hasChanged && asker !== orders) void orders.refresh();
  });

  const refresh = () => {
    void counts.refresh(orders);
    return orders.refresh();
  };
  /** For a doctor who comes back from an order: he keeps his place in the list. */
  const reload = () => {
    void counts.refresh(orders);
    return orders.reload();
  };
  const loadMore = () => {
    // Without an asker: an order that has come or gone shifts the pages, so this list starts anew as well.
    void counts.refresh();
    return orders.loadMore();
  };
  /** See `acceptOrder`. An order that couldn't be taken on may be cancelled, or accepted after all: the list tells. */
  const accept = async (order: T, options?: { checksFace?: boolean }) => {
    const isAccepted = await acceptOrder(order.id, page, options);
    if (!isAccepted && page.isOpen) void reload();
    return isAccepted;
  };
  return { orders, refresh, reload, loadMore, accept };
}
