/*
 * Lets the doctor choose a voice or video call and opens the call page. A tap runs `prepareCall`,
 * which checks the call status, the permissions and then the server's meeting, in that order, and
 * returns nothing if one of them stops the call. Only with a meeting in hand does the dialog close
 * and hand over to `/pageVideoCalling`.
 */
import { CommonManagerRepository } from '@/api_repository';
import type { OrderItemEntity } from '@/api_repository/models';
import { PermissionUtil } from '@/base_business/phone/permissions/PermissionUtil';
import { networkText, outcomeOf } from '@/core/ask';
import { logger } from '@/core/log/logger';
import { nav, useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { isAndroid } from '@/platform/platform';
import { WidgetImage } from '@/ui_kit';
import { chatPlayer } from '../voice/ChatPlayer';
import { CallVideoServiceManager } from './CallVideoServiceManager';
import type { VideoCallingArguments } from './VideoCallingController';
import './calls.css';

const voice = 1;
const video = 2;

/** Asks whether the patient is to be called with or without a picture; opened with `nav.openDialog`. */
export function CallDialog({ order }: { order: OrderItemEntity }) {
  const route = useRoute();
  const call = async (callType: number) => {
    const meeting = await prepareCall(order);
    // The dialog can be cancelled while the meeting is being prepared; the call page must not open
    // after that.
    if (!meeting || !route.isOpen) return;
    // Closed before the push, so that the dialog doesn't stay beneath the call page.
    route.close();
    // A voice message that is still playing would sound into the call.
    chatPlayer.stop();
    const args: VideoCallingArguments = { orderItemEntity: order, ...meeting, callType };
    void nav.push('/pageVideoCalling', args);
  };
  return (
    <section className="call-dialog">
      <h2>通话</h2>
      <button type="button" onClick={() => void call(video)}>
        {WidgetImage.asset('images/im_dialog_video.png')}
        视频通话
      </button>
      <button type="button" onClick={() => void call(voice)}>
        {WidgetImage.asset('images/im_dialog_audio.png')}
        语音通话
      </button>
      <button type="button" className="call-dialog-cancel" onClick={() => route.close()}>
        取消
      </button>
    </section>
  );
}

/** The room for the call; nothing when the doctor has been told why there is none. */
async function prepareCall(order: OrderItemEntity): Promise<{ meetingNo: string; meetingId: number } | undefined> {
  const status = CallVideoServiceManager.videoCallingStatus;
  logger.error(`CallVideoServiceManager  ${status}`);
  // Checked first, so that no permission is asked and no meeting created while another call is
  // being placed.
  if (status === 'calling') {
    overlay.showToast('正在通话中');
    return undefined;
  }
  // Other platforms skip this request, because `&&` stops at `isAndroid`.
  if (isAndroid && !(await overlay.during(PermissionUtil.requestPermissionForCall())).isGranted) {
    overlay.showToast('请进入系统设置界面，手动打开相机和麦克风权限');
    return undefined;
  }
  // An order without an id is sent as 0.
  const outcome = await outcomeOf(() => new CommonManagerRepository().createMeeting(order.id ?? 0), { loading: true });
  // No toast from here for this outcome, unlike the two below.
  if (outcome.kind === 'taken') return undefined;
  // Any outcome but an `ok` with data ends in the empty object, which leaves `meetingNo` undefined
  // and `meetingId` 0.
  const { meetingNo, meetingId = 0 } = (outcome.kind === 'ok' && outcome.answer.data) || {};
  // An empty number counts as none; a missing id doesn't stop the call.
  if (meetingNo) return { meetingNo, meetingId };
  // A failed request gets the network text; an answer without a number gets the one about the
  // meeting number.
  overlay.showToast(outcome.kind === 'failed' ? networkText : '获取会议号失败，请稍后重试');
  return undefined;
}
