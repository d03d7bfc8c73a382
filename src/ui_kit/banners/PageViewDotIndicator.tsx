import { useEffect, useRef } from 'react';
import './PageViewDotIndicator.css';

/** The dots under a page view. Where they don't all fit, the current one is scrolled into view. */
export function PageViewDotIndicator({ currentItem, count }: { currentItem: number; count: number }) {
  const list = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const { scrollWidth, clientWidth } = list.current!;
    list.current!.scrollTo({ left: ((scrollWidth - clientWidth) / count) * currentItem, behavior: 'smooth' });
  }, [currentItem, count]);
  return (
    <div ref={list} className="page-dots" role="img" aria-label={`第${currentItem + 1}页，共${count}页`}>
      {Array.from({ length: count }, (_, index) => (
        <span key={index} className={index === currentItem ? 'page-dots-current' : undefined} />
      ))}
    </div>
  );
}
