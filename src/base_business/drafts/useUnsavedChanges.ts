import { nav, useBackHandler, useRoute } from '@/core/navigation';
import { WidgetDialog } from '@/ui_kit/dialogs/WidgetDialog';

/**
 * Asks before the doctor leaves a page whose changes are kept nowhere. The back key comes here by itself; the page's own
 * arrow gets what this returns. `onDiscard` is for changes that are kept on the phone as long as the page is open.
 */
export function useUnsavedChanges(hasChanges: () => boolean, onDiscard?: () => void): () => void {
  const route = useRoute();
  const holds = () => {
    if (nav.isBlocked() || !hasChanges()) return false;
    WidgetDialog.showConfirmNormal(
      (dialog) => dialog.close(),
      (dialog) => {
        dialog.close();
        onDiscard?.();
        route.close();
      },
      '修改尚未保存，确定放弃？',
    );
    return true;
  };
  useBackHandler(holds);
  return () => {
    if (!holds()) route.close();
  };
}
