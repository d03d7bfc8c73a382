import { logger } from '@/core/log/logger';
import { recordSound, type SoundRecording } from '@/platform/soundRecorder';

/** The one recording that the doctor can make at a time. */
class VoiceRecorder {
  #recording: SoundRecording | undefined;
  /** Changes with every start and end, so that a late start knows that it is no longer wanted. */
  #attempt = {};

  /** Fails when there is no microphone, or no permission for it. */
  async start(): Promise<void> {
    this.cancel();
    const attempt = this.#attempt;
    // The doctor may have let go while the phone was still asking him for the microphone.
    await recordSound().then(
      (recording) => {
        if (this.#attempt === attempt) this.#recording = recording;
        else recording.discard();
      },
      (error: unknown) => {
        if (this.#attempt === attempt) throw error;
        logger.info('a recording that nobody waits for has failed', error);
      },
    );
  }

  /** Nothing when nothing was being recorded. */
  async stop(): Promise<{ sound: Blob; milliseconds: number } | undefined> {
    return this.take()?.stop();
  }

  cancel(): void {
    this.take()?.discard();
  }

  loudness(): number {
    return this.#recording?.loudness() ?? 0;
  }

  private take(): SoundRecording | undefined {
    const recording = this.#recording;
    this.#recording = undefined;
    this.#attempt = {};
    return recording;
  }
}

export const voiceRecorder = new VoiceRecorder();
