import { homeApi } from '@/api_repository';
import { complaintOf, outcomeOf } from '@/core/ask';
import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import { compressPicture, type PictureSource } from '@/platform/pictures';
import { choosePicture } from '@/ui_kit/pictures/choosePicture';

const pickedPicture = { quality: 0.8, maxWidth: 1080, maxHeight: 1440 };
const failedText = '上传失败请重试';
const uploadedPicture = { quality: 0.88, minWidth: 1920, minHeight: 1080 };

/** Turns a photo or a picture of the doctor's phone into an address on the net. */
export class ImageUploader {
  /** Hands over the address once it is uploaded; a cancelled or failed selection hands over nothing. */
  static async selectImage(
    onUploaded: (address: string) => void,
    { source = 'gallery' }: { source?: PictureSource } = {},
  ): Promise<void> {
    const picked = await this.pick(source);
    if (!picked) return;
    void this.upload(picked, onUploaded);
  }

  static async pick(source: PictureSource): Promise<File | undefined> {
    const picked = await choosePicture(source, pickedPicture);
    if (picked) logger.info('packedFilePath:', picked.name);
    return picked;
  }

  static compressAndGetFile(file: File, targetName: string): Promise<File | undefined> {
    return compressPicture(file, { ...uploadedPicture, name: targetName });
  }

  /** `onFailed` is called once the doctor has been told, for what can be done with the picture still. */
  static async upload(picked: File, onUploaded: (address: string) => void, onFailed: () => void = () => undefined): Promise<void> {
    const fail = () => {
      overlay.showToast(failedText);
      onFailed();
    };
    // A name of its own for each selection: two of them must never end in each other's place.
    const file = await overlay.during(this.compressAndGetFile(picked, `${crypto.randomUUID()}.jpg`));
    logger.info('file：', file);
    if (!file) return fail();
    const outcome = await outcomeOf(() => homeApi.uploadImage(file), { loading: true });
    if (outcome.kind === 'ok') onUploaded(outcome.answer.msg);
    else if (complaintOf(outcome)) fail();
  }
}
