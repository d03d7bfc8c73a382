import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { networkText, type Answer } from '@/core/ask';
import type { PagedList } from '@/core/list';
import { LoadingBox, overlay } from '@/core/overlay';
import { PageCommonRetry } from '../empty/PageCommonRetry';
import './PagedListView.css';

interface Props<T, A extends Answer> {
  list: PagedList<T, A>;
  refresh?: () => Promise<boolean>;
  /** Says that there is nothing. */
  children: ReactNode;
}

/** What stands where a list has no items: that it is loading, a retry without a network, or that there is nothing. */
export const ListPlaceholder = observer(function ListPlaceholder<T, A extends Answer>({ list, refresh = list.refresh, children }: Props<T, A>) {
  const { items, status, complaint, isAwaited } = list;
  return (
    <>
      {isAwaited && overlay.loadings.length === 0 && <LoadingBox isLate />}
      {items.length === 0 && status !== 'initial' && (
        <div className="paged-list-placeholder">{complaint === networkText ? <PageCommonRetry onRetry={() => void refresh()} /> : children}</div>
      )}
    </>
  );
});
