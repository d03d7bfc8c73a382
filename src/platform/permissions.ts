import { Camera, type CameraPermissionState } from '@capacitor/camera';
import { Filesystem } from '@capacitor/filesystem';
import { MethodChannel } from './MethodChannel';
import { isPhone } from './platform';

export type Permission = 'camera' | 'photos' | 'storage' | 'microphone';

/** A call reaches the doctor's headset through these. */
const bluetooth = ['bluetooth', 'bluetoothConnect', 'bluetoothScan'] as const;
type BluetoothPermission = (typeof bluetooth)[number];

/** `limited`: some of the photos; `permanentlyDenied`: only the phone's settings can change it. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'permanentlyDenied';

/** Browsers ask by themselves when a page opens the camera, and their file picker needs no permission. */
export async function readPermission(permission: Permission): Promise<PermissionStatus> {
  if (!isPhone) return 'granted';
  if (permission === 'storage') return statusOf((await Filesystem.checkPermissions()).publicStorage);
  if (permission === 'microphone') return statusOf((await navigator.permissions.query({ name: 'microphone' })).state);
  return statusOf((await Camera.checkPermissions())[permission]);
}

/** Asks for all of them in one go, as far as the phone can. */
export async function requestPermissions<P extends Permission | BluetoothPermission>(permissions: readonly P[]): Promise<Map<P, PermissionStatus>>;
export async function requestPermissions(
  permissions: readonly (Permission | BluetoothPermission)[],
): Promise<Map<Permission | BluetoothPermission, PermissionStatus>> {
  const results = new Map<Permission | BluetoothPermission, PermissionStatus>();
  const ofCamera = permissions.filter((permission) => permission === 'camera' || permission === 'photos');
  if (!isPhone) {
    for (const permission of permissions) results.set(permission, 'granted');
    return results;
  }
  if (permissions.includes('microphone')) results.set('microphone', await requestMicrophone());
  if (ofCamera.length > 0) {
    const answer = await Camera.requestPermissions({ permissions: ofCamera });
    for (const permission of ofCamera) results.set(permission, statusOf(answer[permission]));
  }
  if (permissions.includes('storage')) {
    results.set('storage', statusOf((await Filesystem.requestPermissions()).publicStorage));
  }
  const ofBluetooth = bluetooth.filter((permission) => permissions.includes(permission));
  if (ofBluetooth.length > 0) {
    const granted = await requestBluetooth(ofBluetooth);
    for (const permission of ofBluetooth) results.set(permission, granted.includes(permission) ? 'granted' : 'denied');
  }
  return results;
}

/** Answers with those that were granted; a phone that can't ask grants none. */
async function requestBluetooth(permissions: readonly BluetoothPermission[]): Promise<unknown[]> {
  const granted = await new MethodChannel('system').invoke('requestPermissions', permissions).catch(() => undefined);
  return Array.isArray(granted) ? (granted as unknown[]) : [];
}

/** No plugin asks for it by itself; the phone does when the microphone is opened. */
async function requestMicrophone(): Promise<PermissionStatus> {
  try {
    const sound = await navigator.mediaDevices.getUserMedia({ audio: true });
    for (const track of sound.getTracks()) track.stop();
    return 'granted';
  } catch {
    return 'denied';
  }
}

/** The phone's own page about this app, where a refused permission can be given. */
export async function openAppSettings(): Promise<void> {
  if (isPhone) await new MethodChannel('system').invoke('openAppSettings');
}

/** The phone says "prompt" while it would still ask. */
function statusOf(state: CameraPermissionState): PermissionStatus {
  if (state === 'granted' || state === 'limited') return state;
  return state === 'denied' ? 'permanentlyDenied' : 'denied';
}
