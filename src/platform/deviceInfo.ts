import { App } from '@capacitor/app';
import { Device } from '@capacitor/device';
import { isPhone } from './platform';

export interface DeviceFacts {
  /** The phone's own id for this app's installation. */
  identifier: string;
  /** The maker, e.g. for Android's "brand". */
  brand: string;
  model: string;
  name: string;
  systemName: string;
  systemVersion: string;
  /** Android's name for the build of its system, such as TQ3A.230805.001. */
  build: string;
}

export async function readDevice(): Promise<DeviceFacts> {
  const [info, { identifier }] = await Promise.all([Device.getInfo(), Device.getId()]);
  return {
    identifier,
    brand: info.manufacturer,
    model: info.model,
    name: info.name ?? info.model,
    systemName: info.operatingSystem,
    systemVersion: info.osVersion,
    build: /Build\/([^\s;)]+)/.exec(navigator.userAgent)?.[1] ?? '',
  };
}

export async function readAppVersion(): Promise<string> {
  return isPhone ? (await App.getInfo()).version : __APP_VERSION__;
}
