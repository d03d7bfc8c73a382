/*
 * Shows the loaded orders as cards in a refreshable list, or a placeholder where there are none.
 * The orders and their load status come from the observed OrderList, while loading is left to the
 * two callbacks.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { PageCommonEmpty } from '@/base_business/empty/PageCommonEmpty';
import { PageCommonRetry } from '@/base_business/empty/PageCommonRetry';
import { networkText } from '@/core/ask';
import { RefreshList } from '@/ui_kit/refresh/RefreshList';
import type { Identified, OrderList } from './OrderList';
import './orders.css';

interface Props<T extends Identified> {
  orders: OrderList<T>;
  reload: () => Promise<boolean>;
  loadMore: () => Promise<boolean>;
  /** Draws the card of an order. */
  children: (order: T) => ReactNode;
}

export const OrderTab = observer(function OrderTab<T extends Identified>({ orders, reload, loadMore, children }: Props<T>) {
  // The placeholder waits until the status has left 'initial', so an empty page doesn't show
  // before the first load.
  const { items, status, complaint, hasMore } = orders;
  // Only a network complaint offers a retry; after other complaints an empty list looks like one
  // without orders.
  const placeholder = complaint === networkText ? <PageCommonRetry onRetry={() => void reload()} /> : <PageCommonEmpty />;
  return (
    <RefreshList list={{ refresh: reload, loadMore, hasMore }}>
      {items.length > 0 && <div className="order-cards">{items.map(children)}</div>}
      {items.length === 0 && status !== 'initial' && <div className="order-placeholder">{placeholder}</div>}
    </RefreshList>
  );
});
