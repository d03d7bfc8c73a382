import type { Permission } from '@/platform/permissions';
import { askFirst } from '@/ui_kit/dialogs/askFirst';
import { PermissionUtil } from './PermissionUtil';

const names: Record<Permission, string> = { camera: '相机', photos: '照片', storage: '存储空间', microphone: '麦克风' };

/** Says where the doctor can give a refused permission, and leads him there. */
export function showPermissionDenied(permission: Permission): void {
  askFirst(`在设置-应用-Nuvarel-权限中开启${names[permission]}`, () => void PermissionUtil.openSystemAppSettings());
}
