import type { OrderItemEntity } from '@/api_repository/models';
import { ConfigGlobal, session } from '@/core/config';
import { logger } from '@/core/log/logger';
import type { Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { settings } from '@/core/settings';
import { androidBridge, meetingChannel } from '@/platform/MethodChannel';
import { isIos } from '@/platform/platform';
import { CallVideoServiceManager } from './CallVideoServiceManager';
import { newRequestId } from './requests';
import { VideoBackEndMessage } from './VideoBackEndMessage';

export interface VideoCallingArguments {
  orderItemEntity: OrderItemEntity;
  meetingNo: string;
  meetingId: number;
  /** 1 voice, 2 video. */
  callType: number;
}

/** The ways in which a call ends or goes on, by the numbers of the chat's call card. */
const results = { cancelled: 1, notAnswered: 2, refused: 3, ended: 4, endedByPatient: 5, putThrough: 6 };

/** What the phone's video layer reports on Android. */
interface VideoCallNotice {
  /** 1 the call has ended, 2 its picture is gone, 3 it is to be hung up, 4 it runs since `call_time` seconds. */
  state: number;
  call_time: number;
}

const leaveAfterMs = 2000;

/** Only the newest call hears the video layer. */
let stopNewest: () => void = () => undefined;

/** One call to a patient, from the ringing to its end. */
export class VideoCallingController {
  readonly #line = CallVideoServiceManager._getInstance();
  #stopListening = (): void => undefined;
  /** The call goes on in the phone's video layer, perhaps longer than the page stays. */
  #isHandedOver = false;
  #hasEnded = false;
  #hasReportedEnd = false;

  constructor(
    private readonly call: VideoCallingArguments,
    private readonly page: Pick<Route, 'isOpen' | 'close'>,
  ) {}

  start(): void {
    const { orderItemEntity: order, meetingNo, callType } = this.call;
    ConfigGlobal.callDurationSeconds = 0;
    this.listenToVideoLayer();
    this.#line.sendMessage({
      method: 'call',
      id: newRequestId(),
      conferenceNo: meetingNo,
      fromUid: this.#line.getUid,
      fromName: order.doctorName ?? '',
      toUid: `nvr-${order.patientAccountId ?? 0}`,
      toName: order.patientName,
      message: callType,
      callback: (code, message) => this.onCallMessage(code, message),
    });
    void VideoBackEndMessage.meetingSendSms(order.id ?? 0);
  }

  /** The page has gone. Nobody would be there for a patient who still hears it ring. */
  close(): void {
    if (!this.#isHandedOver && !this.#hasEnded) {
      this.hangUp();
      this.report(results.cancelled, 0);
    }
    if (this.#hasEnded) this.#stopListening();
  }

  cancel(): void {
    const loading = overlay.showLoading('挂断中...');
    this.hangUp();
    this.report(results.cancelled, 0);
    setTimeout(() => {
      loading.close();
      this.page.close();
    }, leaveAfterMs);
  }

  private hangUp(): void {
    this.#hasEnded = true;
    this.#line.hangUp();
  }

  private report(result: number, seconds = ConfigGlobal.callDurationSeconds): void {
    const { orderItemEntity, meetingId, callType } = this.call;
    void VideoBackEndMessage.meetingSendImMes(seconds, meetingId, orderItemEntity.id ?? 0, result, callType);
  }

  private onCallMessage(code: number, message: string): void {
    if (!this.page.isOpen) return;
    this.#hasEnded = code !== 1;
    switch (code) {
      case 0:
        this.report(results.notAnswered, 0);
        this.page.close();
        break;
      case 1:
        void this.handOver();
        break;
      case 2:
        this.report(results.refused, 0);
        this.page.close();
        break;
      case 3:
        this.report(results.endedByPatient);
        break;
      case 4:
        overlay.showToast(message);
        this.page.close();
        break;
    }
  }

  private async handOver(): Promise<void> {
    const { orderItemEntity: order, meetingNo, callType } = this.call;
    const env = ConfigGlobal.envMeetingString;
    const room = { type: callType, room_id: meetingNo };
    this.#isHandedOver = true;
    try {
      const result = isIos
        ? await meetingChannel.invoke('openMeeting', {
            env,
            ...room,
            secret: settings.meetingSecret,
            user_name: ConfigGlobal.currentUser?.doctorName ?? '',
            user_icon: '',
          })
        : await androidBridge.invoke('startVideoCall', JSON.stringify({ ...room, env, secret: '', user_name: order.patientName, user_icon: '' }));
      this.report(results.putThrough);
      logger.info(`result===${String(result)}`);
    } catch (error) {
      logger.error(error);
      this.giveUp();
    }
  }

  /** The patient has answered, and there is nothing to see or hear each other with. */
  private giveUp(): void {
    if (!this.#hasEnded) {
      overlay.showToast('无法打开视频通话，请稍后重试');
      this.hangUp();
      this.report(results.cancelled, 0);
    }
    this.page.close();
  }

  private listenToVideoLayer(): void {
    stopNewest();
    const stops = [
      androidBridge.listen('videoCallNotify', (argument) => {
        this.onVideoCallNotify(String(argument));
        return argument;
      }),
      ...['meeting', 'meetingSuccess', 'hangUp'].map((method) =>
        meetingChannel.listen(method, (argument) => {
          logger.info(`收到回调: 方法名：${method}  参数：`, argument);
          if (method === 'meetingSuccess') this.page.close();
          if (method === 'hangUp') this.onHangUp(argument as VideoCallNotice);
          return {};
        }),
      ),
      // What is still reported after a sign-out is no longer this doctor's.
      session.onEnd(() => {
        this.#hasEnded = true;
        this.#stopListening();
      }),
    ];
    this.#stopListening = stopNewest = () => stops.forEach((stop) => stop());
  }

  private onVideoCallNotify(text: string): void {
    const notice = JSON.parse(text) as VideoCallNotice;
    logger.info('---------------------', notice);
    switch (notice.state) {
      case 1:
        if (this.#hasReportedEnd) return;
        this.#hasReportedEnd = true;
        this.hangUp();
        this.report(results.ended);
        logger.info(`视频消息挂断:${text})`);
        break;
      case 2:
        setTimeout(this.page.close, leaveAfterMs);
        break;
      case 3:
        this.hangUp();
        break;
      case 4:
        // A time that arrives late must not make an ended call a running one.
        if (this.#hasEnded) return;
        this.#line.noteRunning();
        ConfigGlobal.callDurationSeconds = notice.call_time;
        break;
    }
  }

  private onHangUp({ state, call_time: seconds }: VideoCallNotice): void {
    if (state === 2) ConfigGlobal.callDurationSeconds = seconds;
    this.hangUp();
    this.report(results.ended, seconds);
  }
}
