import { action, makeObservable, observableRef } from 'mobx';
import { ConfigGlobal } from '@/core/config';
import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { fromDoctor, VoiceMessageModel } from '../messages/payloads';
import type { ChatController } from '../page/ChatController';
import { chatPlayer } from './ChatPlayer';
import { longestSeconds, secondsOf } from './secondsOf';
import { loadConverter, VoiceUploader } from './VoiceUploader';
import { voiceRecorder } from './VoiceRecorder';

interface Voice {
  recording: File;
  toltime: number;
  /** Where it lies, once it is uploaded. */
  url?: string;
  /** The room's newest message before it. */
  after?: string;
}

const messageOf = ({ toltime, url }: Voice) => new VoiceMessageModel({ ...fromDoctor, messageType: 3, toltime, url });

/** By doctor and room, as long as the app runs: sound is too large for the phone's preferences. */
const unsentVoices = new Map<string, Voice>();

/** Records what the doctor says while he holds the button, and sends it when he lets go. */
export class VoiceMessageController {
  #limit: ReturnType<typeof setTimeout> | undefined;

  readonly #key: string;
  /** What the doctor has said and the room doesn't have. */
  unsent: Voice | undefined;

  constructor(private readonly chat: ChatController) {
    this.#key = `${ConfigGlobal.currentUser?.id} ${chat.order.roomId}`;
    const unsent = unsentVoices.get(this.#key);
    this.unsent = unsent;
    makeObservable<this, 'keep'>(this, { unsent: observableRef, keep: action });
    if (unsent?.url && unsent.after !== undefined) chat.expect(messageOf(unsent), unsent.after, () => this.discard(unsent));
  }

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
    // It is there by the time the doctor has spoken.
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
    await this.send({ recording: new File([recorded.sound], name), toltime: secondsOf(recorded.milliseconds) });
  };

  /** What didn't reach the room stays, for the doctor to send it again. */
  send = async (voice: Voice): Promise<void> => {
    voice.url ??= await VoiceUploader.uploadVoice(voice.recording);
    voice.after = this.chat.newestId;
    const isSent = !!voice.url && (await overlay.during(this.chat.send(messageOf(voice), { complaint: '上传失败，请重试', onDelivered: () => this.discard(voice) })));
    if (isSent) this.discard(voice);
    else this.keep(voice);
  };

  /** The room has it, or the doctor gives it up. */
  discard(voice: Voice): void {
    if (this.unsent === voice) this.keep(undefined);
  }

  private keep(voice: Voice | undefined): void {
    this.unsent = voice;
    if (voice) unsentVoices.set(this.#key, voice);
    else unsentVoices.delete(this.#key);
  }

  cancel = (): void => {
    this.end();
    voiceRecorder.cancel();
  };

  private end(): void {
    clearTimeout(this.#limit);
    this.chat.setRecording(false);
  }
}
