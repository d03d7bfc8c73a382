import { useVirtualizer } from '@tanstack/react-virtual';
import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';

interface Props<T> {
  items: readonly T[];
  /** How high most rows are in design units; each is measured once it shows. */
  rowHeight: number;
  /** Draws a row. A row that observes something is an observer itself. */
  children: (item: T) => ReactNode;
}

const designUnit = () => parseFloat(document.documentElement.style.getPropertyValue('--w')) || 1;

/** Thousands of rows inside a `RefreshList`, of which only those in sight are drawn. */
export function LongList<T>({ items, rowHeight, children }: Props<T>) {
  const body = useRef<HTMLDivElement>(null);
  const [scrollMargin, setScrollMargin] = useState(0);
  const scroller = () => body.current?.closest('.refresh-list') ?? null;

  // eslint-disable-next-line react-hooks/incompatible-library -- nothing here is memoised
  const rows = useVirtualizer({
    count: items.length,
    getScrollElement: scroller,
    estimateSize: () => rowHeight * designUnit(),
    overscan: 10,
    scrollMargin,
  });

  useLayoutEffect(() => {
    const list = scroller()!;
    setScrollMargin(body.current!.getBoundingClientRect().top - list.getBoundingClientRect().top + list.scrollTop);
  }, []);

  const shown = rows.getVirtualItems();
  return (
    <div ref={body} style={{ height: rows.getTotalSize() }}>
      <div style={{ transform: `translateY(${(shown[0]?.start ?? 0) - scrollMargin}px)` }}>
        {shown.map(({ key, index }) => (
          <div key={key} ref={rows.measureElement} data-index={index}>
            {children(items[index]!)}
          </div>
        ))}
      </div>
    </div>
  );
}
