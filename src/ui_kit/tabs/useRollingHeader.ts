import { useCallback, useEffect, useRef } from 'react';
import { passMovements } from './passMovements';

/**
 * Lets the head of a page of tabs roll away while a list below it scrolls on, and come back with the first scroll
 * backwards; what stands under its header stays. Gives the head's ref and the way to open it.
 */
export function useRollingHeader() {
  const head = useRef<HTMLDivElement>(null);
  const rolled = useRef(0);

  const roll = useCallback((distance: number) => {
    rolled.current = distance;
    head.current!.style.transform = distance ? `translateY(${-distance}px)` : '';
  }, []);

  useEffect(() => {
    const header = head.current!.querySelector<HTMLElement>('.tab-pages-header');
    const pages = head.current!.parentElement!;
    if (!header) return;
    const positions = new WeakMap<Element, number>();
    const follow = ({ target: list }: Event) => {
      if (!(list instanceof HTMLElement) || !list.matches('.refresh-list')) return;
      // An iPhone's list swings beyond its ends.
      const position = Math.max(0, Math.min(list.scrollTop, list.scrollHeight - list.clientHeight));
      const moved = position - (positions.get(list) ?? 0);
      positions.set(list, position);
      roll(Math.min(Math.max(0, rolled.current + moved), position, header.offsetHeight));
    };
    const measure = new ResizeObserver(() => pages.style.setProperty('--head-height', `${head.current!.offsetHeight}px`));
    measure.observe(head.current!);
    const letPass = passMovements(head.current!, () => pages.querySelector('.tab-pages-page:not([inert]) .refresh-list'));
    pages.addEventListener('scroll', follow, { capture: true, passive: true });
    return () => {
      measure.disconnect();
      letPass();
      pages.removeEventListener('scroll', follow, { capture: true });
    };
  }, [roll]);

  return { head, open: useCallback(() => roll(0), [roll]) };
}
