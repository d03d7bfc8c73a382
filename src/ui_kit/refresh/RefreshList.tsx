import { observer } from 'mobx-react-lite';
import { useEffect, useImperativeHandle, useRef, useState, type CSSProperties, type ReactNode, type Ref } from 'react';
import { logger } from '@/core/log/logger';
import { NvrAppBar } from '../bars/NvrAppBar';
import type { RefreshPhase } from './indicators';
import { followPullDown } from './pullDown';
import './refresh.css';

/** What a list that grows page by page offers; every `PagedList` does. An answer of `false` means that it failed. */
interface Refreshable {
  /** Without it the list can't be pulled. */
  refresh?: () => Promise<unknown>;
  loadMore?: () => Promise<unknown>;
  hasMore?: boolean;
}

interface Props {
  list: Refreshable;
  children: ReactNode;
  className?: string;
  style?: CSSProperties;
  /**
   * For a list whose newest entry is its last: it opens there, stays there while entries arrive, and a pull brings older
   * ones without moving what is in sight. Its `scrollTop` counts from the end, downwards from 0.
   */
  standsOnEnd?: boolean;
  /** The element that scrolls. */
  ref?: Ref<HTMLDivElement>;
}

const headerHeight = 80;
const completedMs = 600;
/** The next page is asked for before the doctor reaches the end, of a long list in its last quarter. */
const loadAheadPx = 300;
const retryAfterMs = 2000;

const succeeds = async (load: () => Promise<unknown>): Promise<boolean> => {
  try {
    return (await load()) !== false;
  } catch (error) {
    logger.error(error);
    return false;
  }
};

/** Whether a list that stands on its end shows its first entry. */
const isAtFirst = ({ scrollTop, scrollHeight, clientHeight }: HTMLElement) => scrollHeight - clientHeight + scrollTop < 2;

/**
 * A scrolling list that is pulled down to refresh and loads on towards its end. It takes the height that its flex column
 * leaves, and it only shows: the page loads the first page itself.
 *
 *     <RefreshList list={bloc.orders}>{bloc.orders.items.map((order) => <OrderRow key={order.id} order={order} />)}</RefreshList>
 */
export const RefreshList = observer(function RefreshList({ list, children, className = '', style, standsOnEnd = false, ref }: Props) {
  const scroller = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const latest = useRef(list);
  const phase = useRef<RefreshPhase>('idle');
  const [shownPhase, setShownPhase] = useState<RefreshPhase>('idle');
  const [isLoadingMore, setLoadingMore] = useState(false);
  const isBusy = useRef(false);
  const failedAt = useRef(-Infinity);
  const { hasMore = false } = list;

  useImperativeHandle(ref, () => scroller.current!);

  useEffect(() => {
    latest.current = list;
  });

  useEffect(() => {
    let isGone = false;
    const enter = (next: RefreshPhase) => {
      phase.current = next;
      setShownPhase(next);
    };
    const settleAt = (distance: number) => {
      const { classList, style } = content.current!;
      classList.add('refresh-list-settling');
      style.transform = distance ? `translateY(${distance}px)` : '';
    };
    const refresh = async () => {
      enter('refreshing');
      settleAt(headerHeight);
      const isRefreshed = await succeeds(() => latest.current.refresh!());
      if (isGone) return;
      enter(isRefreshed ? 'completed' : 'failed');
      await new Promise((resolve) => setTimeout(resolve, completedMs));
      if (isGone) return;
      settleAt(0);
      enter('idle');
    };
    const unfollow = followPullDown(scroller.current!, {
      canPull: () => phase.current === 'idle' && !!latest.current.refresh && (!standsOnEnd || isAtFirst(scroller.current!)),
      onPull: (distance) => {
        const { classList, style } = content.current!;
        classList.remove('refresh-list-settling');
        style.transform = `translateY(${distance}px)`;
        const next = distance >= headerHeight ? 'ready' : 'idle';
        if (next !== phase.current) enter(next);
      },
      onRelease: (distance) => {
        if (distance >= headerHeight) void refresh();
        else settleAt(0);
      },
    });
    return () => {
      isGone = true;
      unfollow();
    };
  }, [standsOnEnd]);

  const loadMoreNearEnd = async () => {
    const { hasMore, loadMore } = latest.current;
    if (!hasMore || !loadMore || isBusy.current || Date.now() - failedAt.current < retryAfterMs) return;
    // Measured last: that makes the browser lay out the page.
    const { scrollHeight, scrollTop, clientHeight } = scroller.current!;
    if (scrollHeight - scrollTop - clientHeight >= Math.max(loadAheadPx, scrollHeight / 4)) return;
    isBusy.current = true;
    setLoadingMore(true);
    if (!(await succeeds(loadMore))) failedAt.current = Date.now();
    isBusy.current = false;
    setLoadingMore(false);
  };

  // A page that doesn't fill the screen brings the next one without a scroll.
  useEffect(() => {
    void loadMoreNearEnd();
  }, [hasMore, isLoadingMore]);

  return (
    <div
      ref={scroller}
      className={`refresh-list ${standsOnEnd ? 'refresh-list-on-end' : ''} ${className}`}
      style={style}
      onScroll={() => void loadMoreNearEnd()}
      // At the end of a list whose next page has failed there is nothing left to scroll.
      onTouchEnd={() => void loadMoreNearEnd()}
    >
      <div ref={content} className="refresh-list-content">
        {NvrAppBar.getSmartRefreshHeader(shownPhase)}
        <div className="refresh-list-body">{children}</div>
        {list.loadMore && NvrAppBar.getSmartRefreshFooter(isLoadingMore)}
      </div>
    </div>
  );
});
