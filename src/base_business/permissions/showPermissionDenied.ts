import { WidgetDialog } from '@/ui_kit';
import { PermissionUtil } from './PermissionUtil';

/** Says where the doctor can give a refused permission, and leads him there. */
export function showPermissionDenied(place: string): void {
  WidgetDialog.showConfirmNormal(
    (dialog) => dialog.close(),
    (dialog) => {
      void PermissionUtil.openSystemAppSettings();
      dialog.close();
    },
    place,
  );
}
