/*
 * Settles a permission before the camera or picker is used. One already granted resolves true at
 * once; otherwise Android goes through the app's own dialog, while other platforms send the
 * request directly and show the way to the settings on refusal.
 */
import { nav } from '@/core/navigation';
import type { Permission } from '@/platform/permissions';
import { isAndroid } from '@/platform/platform';
import { CommonPermissionDialog, type PermissionTexts } from './CommonPermissionDialog';
import { PermissionUtil } from './PermissionUtil';
import { showPermissionDenied } from './showPermissionDenied';

/** Resolves with whether the page may open the camera or the picker. */
export async function obtainPermission(permission: Permission, texts: PermissionTexts): Promise<boolean> {
  if (await PermissionUtil.isPermissionIsGranted(permission)) return true;
  if (!isAndroid) {
    let isRefused = false;
    const onDenied = (refused: Permission) => {
      isRefused = true;
      showPermissionDenied(refused);
    };
    await PermissionUtil.requestPermissionForPermission(onDenied, permission);
    return !isRefused;
  }
  return new Promise((resolve) => {
    // Only the dialog's onResult settles the promise: 1 gives true, any other result false.
    nav.openDialog(
      () => <CommonPermissionDialog permission={permission} {...texts} onResult={(result) => resolve(result === 1)} />,
      { closesOnTapOutside: false },
    );
  });
}
