import { useId, useRef, useState, type ReactNode } from 'react';
import './tabs.css';

interface Tab {
  label: string;
  page: ReactNode;
}

interface Props {
  tabs: Tab[];
  /** A page that was opened keeps its state while another one is in sight; otherwise each visit starts it anew. */
  keepsAlive?: boolean;
  onSelected?: (position: number) => void;
}

/** Pages side by side, chosen from the bar above them or by a swipe. A single page needs no bar. */
export function TabPages({ tabs, keepsAlive = true, onSelected }: Props) {
  const [selected, setSelected] = useState(0);
  const [opened, setOpened] = useState(new Set([0]));
  const strip = useRef<HTMLDivElement>(null);
  const id = useId();

  const select = (position: number) => {
    if (position === selected) return;
    setSelected(position);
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
    <div className="tab-pages">
      {tabs.length > 1 && (
        <div className="tab-pages-bar" role="tablist">
          {tabs.map(({ label }, position) => (
            <button
              key={position}
              type="button"
              role="tab"
              id={`${id}${position}`}
              aria-selected={position === selected}
              onClick={() => jump(position)}
            >
              {label}
            </button>
          ))}
        </div>
      )}
      <div ref={strip} className="tab-pages-strip" onScroll={followSwipe}>
        {tabs.map(({ page }, position) => (
          <div key={position} className="tab-pages-page" role="tabpanel" aria-labelledby={`${id}${position}`} inert={position !== selected}>
            {(position === selected || (keepsAlive && opened.has(position))) && page}
          </div>
        ))}
      </div>
    </div>
  );
}
