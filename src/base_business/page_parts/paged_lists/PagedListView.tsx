import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Answer } from '@/core/ask';
import type { PagedList } from '@/core/list';
import { RefreshList } from '@/ui_kit/refresh/RefreshList';
import { PageCommonEmpty } from '../empty/PageCommonEmpty';
import { ListPlaceholder } from './ListPlaceholder';
import './PagedListView.css';

interface Props<T, A extends Answer> {
  list: PagedList<T, A>;
  /** For pages that load more than the list when it is pulled. */
  refresh?: () => Promise<boolean>;
  loadMore?: () => Promise<boolean>;
  /** The list comes whole and is loaded by its page: there is nothing to pull. */
  isWhole?: boolean;
  /** In place of an empty list. */
  placeholder?: ReactNode;
  /** Of the box around the items, in place of cards with space between them. */
  className?: string;
  /** Scrolls with the list, and stands there without one as well. */
  header?: ReactNode;
  /** Draws an item. */
  children: (item: T, position: number) => ReactNode;
}

/** A list that is pulled down to refresh and grows at its end; says so when it is empty, and offers a retry without a network. */
export const PagedListView = observer(function PagedListView<T, A extends Answer>(props: Props<T, A>) {
  const { list, refresh = list.refresh, loadMore = list.loadMore, isWhole = false, children } = props;
  const { placeholder = <PageCommonEmpty />, className = 'paged-list-items', header } = props;
  const { items, hasMore } = list;
  return (
    <RefreshList list={isWhole ? {} : { refresh, loadMore, hasMore }}>
      {header}
      {items.length > 0 && <div className={className}>{items.map(children)}</div>}
      <ListPlaceholder list={list} refresh={refresh}>
        {placeholder}
      </ListPlaceholder>
    </RefreshList>
  );
});
