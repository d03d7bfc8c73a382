import { useEffect, useId, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { WidgetImage } from '../pictures/WidgetImage';
import { useRollingHeader } from './useRollingHeader';
import './tabs.css';

interface Tab {
  label: string;
  page: ReactNode;
  /** Of this page alone; see `keepsAlive` below. */
  keepsAlive?: boolean;
  /** Above the label. Tabs with pictures are cards, which scroll sideways when the bar has no room for all. */
  pictures?: { selected: string; unselected: string };
}

interface Props {
  tabs: Tab[];
  /** A page that was opened keeps its state while another one is in sight; otherwise each visit starts it anew. */
  keepsAlive?: boolean;
  onSelected?: (position: number) => void;
  /** Stands above the bar, and makes room while the doctor scrolls on in a page. */
  header?: ReactNode;
  /** The position of the page that is in sight at first. */
  first?: number;
  /** Tabs within tabs are chips, and only a tap changes them, so that a swipe means one thing. */
  look?: 'bar' | 'chips';
  canSwipe?: boolean;
  /** False where the one page's name isn't told elsewhere. */
  hidesSingleTab?: boolean;
}

/** Pages side by side, chosen from the bar above them or by a swipe. */
export function TabPages(props: Props) {
  const { tabs, keepsAlive = true, onSelected, header, first = 0, look = 'bar', canSwipe = look === 'bar', hidesSingleTab = true } = props;
  const [selected, setSelected] = useState(first);
  const [opened, setOpened] = useState(new Set([first]));
  const strip = useRef<HTMLDivElement>(null);
  const bar = useRef<HTMLDivElement>(null);
  const { head, open: openHeader } = useRollingHeader();
  const id = useId();

  useLayoutEffect(() => void (strip.current!.scrollLeft = first * strip.current!.clientWidth), [first]);
  useEffect(() => {
    const tab = bar.current?.children[selected] as HTMLElement | undefined;
    if (tab) bar.current!.scrollTo({ left: tab.offsetLeft - (bar.current!.clientWidth - tab.offsetWidth) / 2, behavior: 'smooth' });
  }, [selected]);

  const select = (position: number) => {
    if (position === selected) return;
    setSelected(position);
    openHeader();
    onSelected?.(position);
    setOpened(new Set(opened).add(position));
  };
  const followSwipe = () => {
    const { scrollLeft, clientWidth } = strip.current!;
    select(Math.round(scrollLeft / clientWidth));
  };
  const jump = (position: number) => {
    select(position);
    strip.current!.scrollLeft = position * strip.current!.clientWidth;
  };

  return (
    <div className={header ? 'tab-pages tab-pages-rolling' : 'tab-pages'}>
      <div ref={head} className="tab-pages-head">
        {header && <div className="tab-pages-header">{header}</div>}
        {(tabs.length > 1 || !hidesSingleTab) && (
          <div ref={bar} className={`tab-pages-${tabs[0]?.pictures ? 'cards' : look}`} role="tablist">
            {tabs.map(({ label, pictures }, position) => (
              <button
                key={position}
                type="button"
                role="tab"
                id={`${id}${position}`}
                aria-selected={position === selected}
                onClick={() => jump(position)}
              >
                {pictures && WidgetImage.asset(position === selected ? pictures.selected : pictures.unselected)}
                {label}
              </button>
            ))}
          </div>
        )}
      </div>
      <div ref={strip} className="tab-pages-strip" data-swipes={canSwipe} onScroll={followSwipe}>
        {tabs.map(({ page, keepsAlive: staysAlive = keepsAlive }, position) => (
          <div key={position} className="tab-pages-page" role="tabpanel" aria-labelledby={`${id}${position}`} inert={position !== selected}>
            {(position === selected || (staysAlive && opened.has(position))) && page}
          </div>
        ))}
      </div>
    </div>
  );
}
