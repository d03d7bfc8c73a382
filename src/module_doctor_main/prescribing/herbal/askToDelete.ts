/*
 * Asks before deleting: one choice merely closes the dialog, the other closes it and then calls
 * onDelete.
 */
import { WidgetDialog } from '@/ui_kit';

export const askToDelete = (onDelete: () => void): void =>
  WidgetDialog.showConfirmNormal(
    (dialog) => dialog.close(),
    (dialog) => {
      dialog.close();
      onDelete();
    },
    '删除确认',
  );
