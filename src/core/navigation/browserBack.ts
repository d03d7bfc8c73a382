import { App } from '@capacitor/app';
import { isIos, isPhone } from '@/platform/platform';
import type { AppNavigator } from './AppNavigator';
import { followEdgeSwipe } from './edgeSwipe';

/**
 * Brings the phone's and the browser's back key to the navigator. A browser only tells that the doctor went back, after
 * it has done so; one spare history entry is kept in front of the app for that, and laid anew each time it is used up.
 */
export function followBackKey(navigator: AppNavigator): void {
  window.addEventListener('keydown', ({ key, isComposing }) => {
    if (key === 'Escape' && !isComposing && navigator.top?.isDialog) navigator.back();
  });
  if (isPhone) {
    if (isIos) {
      followEdgeSwipe(navigator);
      return;
    }
    navigator.onLeaveApp = () => void App.exitApp();
    void App.addListener('backButton', () => navigator.back());
    return;
  }
  const isOnSpareEntry = () => (history.state as { isSpare?: boolean } | null)?.isSpare;
  const laySpareEntry = () => history.pushState({ isSpare: true }, '');
  // Past the spare entry and the app's own; where nothing stands before them the app stays as it is.
  navigator.onLeaveApp = () => history.go(-2);
  if (!isOnSpareEntry()) laySpareEntry();
  window.addEventListener('popstate', () => {
    // The browser's forward key comes back to it.
    if (isOnSpareEntry()) return;
    laySpareEntry();
    navigator.back();
  });
}
