/*
 * Obtains a permission in the way the platform needs: at once if it is granted, by a plain request
 * outside Android, and through an explaining dialog on Android.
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
    await PermissionUtil.requestPermissionForPermission(showPermissionDenied, permission);
    // True after a refusal as well, which the callback has already answered.
    return true;
  }
  // Settles through `onResult` alone, so a tap outside must not close the dialog and leave the
  // caller waiting.
  return new Promise((resolve) => {
    nav.openDialog(
      () => <CommonPermissionDialog permission={permission} {...texts} onResult={(result) => resolve(result === 1)} />,
      { closesOnTapOutside: false },
    );
  });
}
