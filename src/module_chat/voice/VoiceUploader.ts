/*
 * Turns a recording into an MP3 and uploads it under a loading sign, which closes on success and
 * failure alike. A failed conversion gives undefined, and the upload is then skipped.
 */
import { uploadToStorage } from '@/base_business/files/cloud_storage/uploadToStorage';
import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';

/**
 * The module is loaded once and then reused, so calling this early spares the later conversion the
 * wait.
 */
export const loadConverter = () => import('./mp3Converter');

export class VoiceUploader {
  /** Makes an MP3 of the recording and gives its public address; without one the doctor has been told. */
  static async uploadVoice(recording: File): Promise<string | undefined> {
    const loading = overlay.showLoading('发送中...');
    try {
      const voice = await this.compressVoice(recording);
      return voice && (await uploadToStorage(voice));
    } finally {
      loading.close();
    }
  }

  static async compressVoice(recording: File): Promise<File | undefined> {
    try {
      const { convertToMp3 } = await loadConverter();
      return await convertToMp3(recording, `${recording.name.slice(0, -'.m4a'.length)}.mp3`);
    } catch (error) {
      logger.error(error);
      overlay.showToast('录音失败');
      return undefined;
    }
  }
}
