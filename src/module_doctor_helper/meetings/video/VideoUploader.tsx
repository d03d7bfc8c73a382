import { apiClientMeeting } from '@/api_repository';
import { ask } from '@/core/ask';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { UploadProgressWidget } from './UploadProgressWidget';

export class VideoUploader {
  /** Lets the sponsor add a film to a meeting that has none. `onReported` runs after each attempt to hand it in. */
  static async showUploadDialog(meetingId: number, onReported: () => void): Promise<void> {
    const answer = await ask(() => apiClientMeeting.uploadVideoDetect(meetingId), { loading: true });
    if (!answer) return;
    if (answer.data) overlay.showToast('视频已上传,请刷新页面');
    else nav.openDialog(() => <UploadProgressWidget meetingId={meetingId} onReported={onReported} />, { closesOnTapOutside: false });
  }
}
