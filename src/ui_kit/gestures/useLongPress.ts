import { useEffect, useRef, type DOMAttributes } from 'react';

const longPressMs = 500;
const farthestSlip = 10;

/** The finger still rests there; where it lifts at last, it isn't meant for what has come under it. */
function dropNextTap(): void {
  const end = new AbortController();
  const options = { capture: true, signal: end.signal };
  const drop = (event: Event) => {
    event.stopPropagation();
    end.abort();
  };
  window.addEventListener('click', drop, options);
  window.addEventListener('pointerdown', () => end.abort(), options);
}

/** Handlers for what reacts to a finger that rests on it: `<div {...useLongPress(openMenu)}>`. */
export function useLongPress(onLongPress: () => void): DOMAttributes<HTMLElement> {
  const press = useRef<{ timer: ReturnType<typeof setTimeout>; x: number; y: number }>(undefined);
  useEffect(() => () => clearTimeout(press.current?.timer), []);
  const cancel = () => {
    clearTimeout(press.current?.timer);
    press.current = undefined;
  };
  return {
    onPointerDown: ({ clientX, clientY }) => {
      cancel();
      const act = () => {
        dropNextTap();
        onLongPress();
      };
      press.current = { timer: setTimeout(act, longPressMs), x: clientX, y: clientY };
    },
    onPointerMove: ({ clientX, clientY }) => {
      const from = press.current;
      if (from && Math.hypot(clientX - from.x, clientY - from.y) > farthestSlip) cancel();
    },
    onPointerUp: cancel,
    onPointerLeave: cancel,
    onPointerCancel: cancel,
    // The phone's own menu for a picture or a text.
    onContextMenu: (event) => event.preventDefault(),
  };
}
