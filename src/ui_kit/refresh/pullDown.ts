interface Handlers {
  canPull: () => boolean;
  /** The finger has pulled the list this far down, in pixels, resistance included. */
  onPull: (distance: number) => void;
  onRelease: (distance: number) => void;
}

const resistance = 0.5;

interface Start {
  x: number;
  y: number;
}

/** A page that has scrolled with the list in it comes back first. */
function isAtTop(list: HTMLElement): boolean {
  for (let element: HTMLElement | null = list; element; element = element.parentElement) if (element.scrollTop > 0) return false;
  return true;
}

/**
 * Follows a finger or a pressed mouse that draws the list down from its top. Everything else is left to the browser, so
 * the list keeps its native scrolling.
 */
export function followPullDown(list: HTMLElement, { canPull, onPull, onRelease }: Handlers): () => void {
  let start: Start | undefined;
  let distance = 0;
  let isPulling = false;

  const begin = ({ x, y }: Start) => {
    start = isAtTop(list) && canPull() ? { x, y } : undefined;
  };
  /** True while the movement belongs to the pull. */
  const move = ({ x, y }: Start): boolean => {
    if (!start) return false;
    const down = y - start.y;
    if (!isPulling) {
      const sideways = Math.abs(x - start.x);
      if (Math.max(Math.abs(down), sideways) < 6) return false;
      if (down < sideways || list.scrollTop > 0) {
        start = undefined;
        return false;
      }
      isPulling = true;
    }
    distance = Math.max(0, down * resistance);
    onPull(distance);
    return true;
  };
  const end = () => {
    start = undefined;
    if (!isPulling) return;
    isPulling = false;
    onRelease(distance);
  };

  const touchStart = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (touch && event.touches.length === 1) begin({ x: touch.clientX, y: touch.clientY });
  };
  const touchMove = (event: TouchEvent) => {
    const touch = event.touches[0];
    // A movement that can't be cancelled is a scroll that the browser has begun.
    if (!touch || !event.cancelable) return;
    if (move({ x: touch.clientX, y: touch.clientY })) event.preventDefault();
  };

  const mouseMove = (event: MouseEvent) => {
    if (!move({ x: event.clientX, y: event.clientY })) return;
    event.preventDefault();
    // The mouse began to mark text before it was clear that it pulls.
    getSelection()?.removeAllRanges();
  };
  const mouseUp = () => {
    window.removeEventListener('mousemove', mouseMove);
    window.removeEventListener('mouseup', mouseUp);
    // What the mouse is let go over was pulled, not clicked.
    if (isPulling) {
      window.addEventListener('click', swallow, { capture: true, once: true });
      setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
    }
    end();
  };
  const mouseDown = (event: MouseEvent) => {
    const isField = event.target instanceof HTMLElement && event.target.closest('input, textarea, [contenteditable]');
    if (event.button !== 0 || isField) return;
    begin({ x: event.clientX, y: event.clientY });
    if (!start) return;
    window.addEventListener('mousemove', mouseMove);
    window.addEventListener('mouseup', mouseUp);
  };

  list.addEventListener('touchstart', touchStart, { passive: true });
  list.addEventListener('touchmove', touchMove, { passive: false });
  list.addEventListener('touchend', end);
  list.addEventListener('touchcancel', end);
  list.addEventListener('mousedown', mouseDown);
  return () => {
    list.removeEventListener('touchstart', touchStart);
    list.removeEventListener('touchmove', touchMove);
    list.removeEventListener('touchend', end);
    list.removeEventListener('touchcancel', end);
    list.removeEventListener('mousedown', mouseDown);
    window.removeEventListener('mousemove', mouseMove);
    window.removeEventListener('mouseup', mouseUp);
  };
}

function swallow(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
}
