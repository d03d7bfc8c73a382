import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { fromDoctor, VoiceMessageModel } from '../messages/payloads';
import type { ChatController } from '../page/ChatController';
import { chatPlayer } from './ChatPlayer';
import { loadConverter } from './mp3Converter';
import { longestSeconds, secondsOf } from './secondsOf';
import { VoiceUploader } from './VoiceUploader';
import { voiceRecorder } from './VoiceRecorder';

/** Records what the doctor says while he holds the button, and sends it when he lets go. */
export class VoiceMessageController {
  #limit: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly chat: ChatController) {}

  start = (): void => {
    // The microphone would hear it.
    chatPlayer.stop();
    this.#limit = setTimeout(() => void this.release(), longestSeconds * 1000);
    this.chat.setRecording(true);
    this.chat.scrollToEnd();
    voiceRecorder.start().catch((error: unknown) => {
      logger.error(error);
      overlay.showToast('录音失败');
      this.cancel();
    });
    // It is ready by the time the doctor has spoken.
    loadConverter().catch((error: unknown) => logger.warning(error));
  };

  release = async (): Promise<void> => {
    this.end();
    const recorded = await voiceRecorder.stop();
    if (!recorded) {
      logger.info('there is no recording to send');
      return;
    }
    const name = `${this.chat.order.roomId ?? 0}_${TimeUtil.currentTimeMillis()}_recording.m4a`;
    const url = await VoiceUploader.uploadVoice(new File([recorded.sound], name));
    if (!url) return;
    const toltime = secondsOf(recorded.milliseconds);
    await this.chat.send(new VoiceMessageModel({ ...fromDoctor, messageType: 3, toltime, url }), { complaint: '上传失败，请重试' });
  };

  cancel = (): void => {
    this.end();
    voiceRecorder.cancel();
  };

  private end(): void {
    clearTimeout(this.#limit);
    this.chat.setRecording(false);
  }
}
