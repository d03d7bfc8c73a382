import {
  openAppSettings,
  readPermission,
  requestPermissions,
  type Permission,
  type PermissionStatus,
} from '@/platform/permissions';
import { isAndroid } from '@/platform/platform';

/** Whether the doctor, or whoever manages his phone, said no. A part of the photos is enough to go on. */
export const isRefused = (status: PermissionStatus | undefined): boolean => status !== 'granted' && status !== 'limited';

/** Hears which permission was refused; `showPermissionDenied` tells the doctor. */
type OnDenied = (permission: Permission) => void;

export class PermissionUtil {
  /** Before a picture is taken or picked; `needed` tells which, as Android asks for the camera in any case. */
  static async requestPermission(onDenied: OnDenied, needed: 'camera' | 'photos' = 'photos'): Promise<void> {
    // Elsewhere the phone's picker asks by itself: a doctor who was never asked has refused nothing.
    const isDenied = isAndroid
      ? isRefused((await requestPermissions(['camera'])).get('camera'))
      : (await readPermission(needed)) === 'permanentlyDenied';
    if (isDenied) onDenied(isAndroid ? 'camera' : needed);
  }

  /** Camera and storage together; only Android asks for them ahead, and only the camera counts. */
  static async requestPermissionAll(onDenied: OnDenied): Promise<void> {
    if (!isAndroid) return;
    if (isRefused((await requestPermissions(['camera', 'storage'])).get('camera'))) onDenied('camera');
  }

  static async requestPermissionForPermission(onDenied: OnDenied, permission: Permission): Promise<void> {
    if (isRefused((await requestPermissions([permission])).get(permission))) onDenied(permission);
  }

  static requestPermissionNew(permissions: readonly Permission[]): Promise<Map<Permission, PermissionStatus>> {
    return requestPermissions(permissions);
  }

  /** Before a call or a meeting. The doctor can go without a headset, so only the camera and the microphone count. */
  static async requestPermissionForCall(): Promise<{ isGranted: boolean }> {
    const answer = await requestPermissions(['microphone', 'camera', 'bluetooth', 'bluetoothConnect', 'bluetoothScan']);
    return { isGranted: answer.get('microphone') === 'granted' && answer.get('camera') === 'granted' };
  }

  static openSystemAppSettings(): Promise<void> {
    return openAppSettings();
  }

  static async isPermissionIsGranted(permission: Permission): Promise<boolean> {
    return (await readPermission(permission)) === 'granted';
  }
}
