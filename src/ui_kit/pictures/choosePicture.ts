import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import { pickPicture, type PictureSource } from '@/platform/pictures';

const names = { camera: '相机', gallery: '相册' };

/** One photo or picture of the doctor's. Without one he has cancelled, or been told why there is none. */
export async function choosePicture(source: PictureSource, bounds: Parameters<typeof pickPicture>[1]): Promise<File | undefined> {
  // A double tap opens one picker.
  overlay.settle();
  try {
    return await pickPicture(source, bounds);
  } catch (error) {
    logger.error(error);
    const needsTap = error instanceof DOMException && error.name === 'NotAllowedError';
    overlay.showToast(needsTap ? '请再点一次' : `无法打开${names[source]}，请检查${names[source]}权限`);
    return undefined;
  }
}
