import { nav, useBackHandler, useRoute } from '@/core/navigation';
import { askFirst } from '@/ui_kit/dialogs/askFirst';

/**
 * Asks before the doctor leaves a page whose changes are kept nowhere. The back key comes here by itself; the page's own
 * arrow gets what this returns. `onDiscard` is for changes that are kept on the phone as long as the page is open.
 */
export function useUnsavedChanges(hasChanges: () => boolean, onDiscard?: () => void): () => void {
  const route = useRoute();
  const holds = () => {
    if (nav.isBlocked() || !hasChanges()) return false;
    askFirst('修改尚未保存，确定放弃？', () => {
      onDiscard?.();
      route.close();
    });
    return true;
  };
  useBackHandler(holds);
  return () => {
    if (!holds()) route.close();
  };
}
