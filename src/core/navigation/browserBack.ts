import { App } from '@capacitor/app';
import { isPhone } from '@/platform/platform';
import type { AppNavigator } from './AppNavigator';

/**
 * Brings the phone's and the browser's back key to the navigator. A browser only tells that the doctor went back, after
 * it has done so; one spare history entry is kept in front of the app for that, and laid anew each time it is used up.
 */
export function followBackKey(navigator: AppNavigator): void {
  if (isPhone) {
    navigator.onLeaveApp = () => void App.exitApp();
    void App.addListener('backButton', () => navigator.back());
    return;
  }
  const laySpareEntry = () => history.pushState({ isSpare: true }, '');
  navigator.onLeaveApp = () => history.back();
  if (!(history.state as { isSpare?: boolean } | null)?.isSpare) laySpareEntry();
  window.addEventListener('popstate', () => {
    const leaves = !navigator.canGoBack && !navigator.top?.backHandlers.length;
    navigator.back();
    if (!leaves) laySpareEntry();
  });
}
