const isField = (target: EventTarget | null) => target instanceof Element && !!target.closest('input');

/** How far a list runs on, in milliseconds at the speed at which the finger left it. */
const runOnMs = 300;

/** Lets a finger on what covers a list move that list: it is scrolled and pulled down as if nothing stood above it. */
export function passMovements(cover: HTMLElement, listBelow: () => HTMLElement | null): () => void {
  let last = { y: 0, at: 0, speed: 0 };

  const touch = (event: TouchEvent) => {
    const list = listBelow();
    const finger = event.changedTouches[0];
    if (!list || !finger) return;
    const isPulled = !list.dispatchEvent(new TouchEvent(event.type, { cancelable: true, touches: [...event.touches] }));
    const { clientY: y } = finger;
    if (event.type === 'touchstart') last = { y, at: event.timeStamp, speed: 0 };
    else if (event.type === 'touchmove') {
      const distance = last.y - y;
      if (!isPulled) list.scrollTop += distance;
      last = { y, at: event.timeStamp, speed: isPulled ? 0 : distance / Math.max(1, event.timeStamp - last.at) };
    } else if (last.speed) list.scrollBy({ top: last.speed * runOnMs, behavior: 'smooth' });
  };
  const press = (event: MouseEvent) => {
    if (!isField(event.target)) listBelow()?.dispatchEvent(new MouseEvent('mousedown', event));
  };

  const kinds = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;
  for (const kind of kinds) cover.addEventListener(kind, touch, { passive: true });
  cover.addEventListener('mousedown', press);
  return () => {
    for (const kind of kinds) cover.removeEventListener(kind, touch);
    cover.removeEventListener('mousedown', press);
  };
}
