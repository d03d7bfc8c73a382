import type { Permission } from '@/platform/permissions';
import { WidgetDialog } from '@/ui_kit/dialogs/WidgetDialog';
import { PermissionUtil } from './PermissionUtil';

const names: Record<Permission, string> = { camera: '相机', photos: '照片', storage: '存储空间', microphone: '麦克风' };

/** Says where the doctor can give a refused permission, and leads him there. */
export function showPermissionDenied(permission: Permission): void {
  WidgetDialog.showConfirmNormal(
    (dialog) => dialog.close(),
    (dialog) => {
      void PermissionUtil.openSystemAppSettings();
      dialog.close();
    },
    `在设置-应用-Nuvarel-权限中开启${names[permission]}`,
  );
}
