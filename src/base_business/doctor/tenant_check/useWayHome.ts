import { nav, useBackHandler } from '@/core/navigation';

/**
 * For a page that may stand alone on the stack: going back leads to the main page, be it by the key, by a swipe or by the
 * page's own arrow, which gets what this returns.
 */
export function useWayHome(isAlone = true): () => void {
  const goHome = () => nav.reset('/');
  useBackHandler(() => {
    if (!isAlone || nav.isBlocked()) return false;
    goHome();
    return true;
  });
  return goHome;
}
