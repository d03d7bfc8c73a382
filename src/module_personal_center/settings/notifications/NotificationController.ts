/*
 * Reads and changes the push setting on the server, and describes this phone to it. Reading stores
 * the answer in `pushSwitch`, while changing only reports success, so a caller that wants the new
 * value must read again. The device methods are separate from that state: one builds the record,
 * the other sends it.
 */
import { action, makeObservable, observable } from 'mobx';
import { homeApi } from '@/api_repository';
import { DeviceInfoModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { logger } from '@/core/log/logger';
import { readDevice } from '@/platform/deviceInfo';
import { isIos } from '@/platform/platform';

export enum PushSwitch {
  on = 1,
  off = 2,
}

/** What the server sends to this phone: whether it does, and to which device. */
export class NotificationController {
  /**
   * Counts as on until the server's answer has been taken.
   */
  pushSwitch = PushSwitch.on;

  constructor() {
    // `take` is private, so it has to be named in the type argument before MobX's types accept it
    // here.
    makeObservable<this, 'take'>(this, { pushSwitch: observable, take: action });
  }

  async getMsmSwitch(): Promise<void> {
    const answer = await ask(() => homeApi.getMsmSwitch(), { loading: true });
    // Without an answer the former value stays.
    if (answer) this.take(answer.data);
  }

  /** Changes it on the server only; `onDone` hears of a success. */
  async setMsmSwitch(value: PushSwitch, onDone: () => void): Promise<void> {
    if (await ask(() => homeApi.setMsmSwitch(value), { loading: true })) onDone();
  }

  /** What a phone doesn't tell stays empty. */
  async getDevice(): Promise<DeviceInfoModel> {
    // `void` turns a logged failure into undefined, so the defaults below apply and a record is
    // still built.
    const device = await readDevice().catch((error: unknown) => void logger.error('no device information', error));
    const { build = '', identifier = '', model = '', name = '' } = device ?? {};
    return new DeviceInfoModel({
      appVersion: ConfigGlobal.appVersionName,
      ...(isIos
        ? { deviceCode: identifier, deviceName: name, deviceType: model, deviceSystem: '1' }
        : { deviceCode: build, deviceName: model, deviceType: '', deviceSystem: '2' }),
      registrationId: '',
    });
  }

  async uploadDeviceInfo(device: DeviceInfoModel): Promise<void> {
    // The answer isn't used, so callers can't tell whether the upload succeeded.
    await ask(() => homeApi.deviceUpdate(device));
  }

  /**
   * Runs as an action because it is called after an await, where the change would otherwise lie
   * outside one.
   */
  private take(value: number): void {
    this.pushSwitch = value;
  }
}
