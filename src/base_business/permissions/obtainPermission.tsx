import { nav } from '@/core/navigation';
import type { Permission } from '@/platform/permissions';
import { isAndroid } from '@/platform/platform';
import { CommonPermissionDialog, type PermissionTexts } from './CommonPermissionDialog';
import { PermissionUtil } from './PermissionUtil';

interface Options extends PermissionTexts {
  /** Where the phone itself explains the request, the page says what a refusal means. */
  onDenied: () => void;
}

/** Resolves with whether the page may open the camera or the picker. */
export async function obtainPermission(permission: Permission, { onDenied, ...texts }: Options): Promise<boolean> {
  if (await PermissionUtil.isPermissionIsGranted(permission)) return true;
  if (!isAndroid) {
    await PermissionUtil.requestPermissionForPermission(onDenied, permission);
    return true;
  }
  return new Promise((resolve) => {
    nav.openDialog(
      () => <CommonPermissionDialog permission={permission} {...texts} onResult={(result) => resolve(result === 1)} />,
      { closesOnTapOutside: false },
    );
  });
}
