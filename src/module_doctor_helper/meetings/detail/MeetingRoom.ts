/*
 * Leads the doctor from a meeting's page into the call and keeps the page up to date meanwhile.
 * enter first loads the meeting anew, then turns away from cancelled or finished ones, and only
 * then starts the timer and opens the phone's layer. From then on tick reloads the meeting every
 * three seconds while there is a connection, until close is called or
 * ConfigGlobal.meetingTimerStopped is set.
 */
import { accountApi } from '@/api_repository';
import { PermissionUtil } from '@/base_business/phone/permissions/PermissionUtil';
import { outcomeOf } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import { settings } from '@/core/settings';
import { currentConnectivity } from '@/platform/connectivity';
import { androidBridge, meetingChannel } from '@/platform/MethodChannel';
import { isAndroid, isIos } from '@/platform/platform';
import type { DoctorMeetingDetailBloc } from './DoctorMeetingDetailBloc';

const pollMs = 3000;

const closedDoors: Record<string, string> = { CANCLED_YQ: '会诊已取消', WAIT_WRITE: '会诊已结束' };

/** The way from a meeting's page into the phone's meeting layer, which tells nothing back: the page asks the server how things stand. */
export class MeetingRoom {
  #poll: ReturnType<typeof setInterval> | undefined;
  #isLeft = false;

  constructor(private readonly meeting: DoctorMeetingDetailBloc) {}

  enter = async (): Promise<void> => {
    const isFresh = await overlay.during(this.announce());
    // Read only after announce, which has just loaded the meeting; the status shown before may be
    // out of date.
    const { status = '', meetingNo = '' } = this.meeting.data ?? {};
    // The page may have closed during the wait, and the call must not open then.
    if (!isFresh || this.#isLeft) return;
    if (status in closedDoors) overlay.showToast(closedDoors[status]!);
    else await this.join(meetingNo);
  };

  /** Whether the meeting is now known as it stands. */
  private async announce(): Promise<boolean> {
    if ((await currentConnectivity()) === 'none') {
      overlay.showToast('网络不可用');
      return false;
    }
    if (!this.meeting.data?.owned) await this.meeting.otherDoctorEnter();
    return this.meeting.load();
  }

  private async join(meetingNo: string): Promise<void> {
    this.startTimer();
    try {
      await openMeetingLayer(meetingNo);
    } catch (error) {
      logger.error(error);
      overlay.showToast('无法进入会诊，请稍后重试');
    }
  }

  private startTimer(): void {
    ConfigGlobal.meetingTimerStopped = false;
    // A second entry keeps the running timer; a new one would leave the first without a handle to
    // stop it.
    this.#poll ??= setInterval(() => void this.tick(), pollMs);
  }

  private async tick(): Promise<void> {
    if (ConfigGlobal.meetingTimerStopped) this.close();
    // Asked twice because the page can close while the connection is being checked.
    if (this.#isLeft || (await currentConnectivity()) === 'none' || this.#isLeft) return;
    void outcomeOf(() => accountApi.needSupplement());
    // reload instead of load, so that a lasting failure doesn't show a toast every three seconds.
    void this.meeting.reload();
  }

  /** The page has gone. */
  close(): void {
    this.#isLeft = true;
    clearInterval(this.#poll);
  }
}

async function openMeetingLayer(meetingNo: string): Promise<void> {
  const { id, doctorName = '' } = ConfigGlobal.currentUser ?? {};
  const userId = `nvr_${id}`;
  if (isIos) {
    const env = ConfigGlobal.envMeetingString;
    await meetingChannel.invoke('startEnterMeeting', { env, conferenceNo: meetingNo, userId, nickName: doctorName });
    return;
  }
  if (isAndroid && !(await PermissionUtil.requestPermissionForCall()).isGranted) {
    overlay.showToast('请进入系统设置界面，手动打开相机和麦克风权限');
    // Returning normally keeps join from adding its own message to this one.
    return;
  }
  const room = { room_id: meetingNo, app_id: settings.meetingAppId, user_name: doctorName, user_id: userId };
  await overlay.during(androidBridge.invoke('startEnterMeeting', JSON.stringify(room)), '入会中...');
}
