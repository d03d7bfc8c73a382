import type { AppNavigator } from './AppNavigator';

const edge = 24;
const shortestSwipe = 60;

/** Going back on an iPhone, which has no key for it: a swipe from the left edge of the screen. Dialogs stay. */
export function followEdgeSwipe(navigator: AppNavigator): void {
  let from: Touch | undefined;
  window.addEventListener('touchstart', ({ touches }) => {
    from = touches.length === 1 && touches[0]!.clientX <= edge ? touches[0] : undefined;
  });
  window.addEventListener('touchend', ({ changedTouches: [to] }) => {
    if (!from || !to) return;
    const right = to.clientX - from.clientX;
    const isSideways = right > 2 * Math.abs(to.clientY - from.clientY);
    from = undefined;
    const { top, canGoBack } = navigator;
    const leadsSomewhere = canGoBack || !!top?.backHandlers.length;
    if (right >= shortestSwipe && isSideways && leadsSomewhere && !top?.isDialog) navigator.back();
  });
}
