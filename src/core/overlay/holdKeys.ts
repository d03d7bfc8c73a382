import { doubleTapMs, overlay } from './Overlay';

/**
 * What the shield is for the finger, this is for the keyboard: nothing is sent or opened twice. Typing goes on. It also
 * holds taps that a busy phone hands over only when the shield has gone.
 */
export function holdKeys(): () => void {
  const end = new AbortController();
  const hold = (event: Event) => {
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  const options = { capture: true, signal: end.signal };

  let lastEnter = -Infinity;
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' || event.isComposing) return;
    const isSecond = event.timeStamp - lastEnter < doubleTapMs();
    lastEnter = event.timeStamp;
    if (overlay.loadings.length || (overlay.isSettling && isSecond)) hold(event);
  };
  // The space key and a phone's "go" key come as clicks; what the app clicks itself, such as a file field, isn't the doctor's.
  const onClick = (event: PointerEvent) => {
    const spot = { x: event.clientX, y: event.clientY };
    const isLate = event.pointerType !== '' && overlay.holdsAt(spot) && event.timeStamp < overlay.settledAt && performance.now() >= overlay.settledAt;
    if (event.isTrusted && (overlay.loadings.length || isLate)) hold(event);
    else if (event.pointerType) overlay.lastTap = { ...spot, at: performance.now() };
  };
  window.addEventListener('keydown', onKeyDown, options);
  window.addEventListener('click', onClick, options);
  return () => end.abort();
}
