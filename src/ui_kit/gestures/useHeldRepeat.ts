import { useEffect, useLayoutEffect, useRef, type DOMAttributes } from 'react';

const firstWaitMs = 400;
const slowestMs = 140;
const fastestMs = 30;
const speedUp = 0.9;

/** Handlers for a button that goes on while a finger rests on it, ever faster, until `act` has nothing left to do. */
export function useHeldRepeat(act: () => boolean): DOMAttributes<HTMLElement> {
  const latest = useRef(act);
  useLayoutEffect(() => {
    latest.current = act;
  });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasRepeated = useRef(false);
  const stop = () => clearTimeout(timer.current);
  useEffect(() => () => clearTimeout(timer.current), []);

  const repeat = (waitMs: number) => {
    hasRepeated.current = true;
    if (latest.current()) timer.current = setTimeout(() => repeat(Math.max(fastestMs, waitMs * speedUp)), waitMs);
  };
  return {
    onPointerDown: () => {
      stop();
      hasRepeated.current = false;
      timer.current = setTimeout(() => repeat(slowestMs), firstWaitMs);
    },
    onPointerUp: stop,
    onPointerLeave: stop,
    onPointerCancel: stop,
    // The phone's own menu would end the press.
    onContextMenu: (event) => event.preventDefault(),
    // A tap, or a key; the end of a long press is neither.
    onClick: () => {
      if (!hasRepeated.current) latest.current();
      hasRepeated.current = false;
    },
  };
}
