import { homeApi } from '@/api_repository';
import { outcomeOf } from '@/core/ask';
import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import { CosFileUpLoader } from './CosFileUpLoader';
import { objectAddressOf, objectKeyOf } from './objects';
import { transfer, type TransferOptions } from './storageClient';

/**
 * The whole way of a file into the object storage, with fresh credentials: gives the address under which others read
 * it. Without one the doctor has been told, or cancelled it himself.
 */
export async function uploadToStorage(file: File, options: TransferOptions = {}): Promise<string | undefined> {
  const outcome = await outcomeOf(() => homeApi.getCosToken());
  if (outcome.kind === 'taken' || (outcome.kind === 'refused' && outcome.silent)) return undefined;
  try {
    const place = outcome.kind === 'ok' ? outcome.answer.data : undefined;
    if (!place) throw new Error('no credentials for the upload');
    const { credentials: keys, region } = place;
    CosFileUpLoader.registerCos(
      place.expiredTime ?? 0,
      keys?.tmpSecretId ?? '',
      keys?.tmpSecretKey ?? '',
      place.startTime ?? 0,
      keys?.sessionToken ?? '',
      region ?? '',
    );
    const key = objectKeyOf(place.bucketFolder ?? '', file.name);
    await transfer(place.bucket ?? '', key, file, options);
    return objectAddressOf(place, key);
  } catch (error) {
    if (options.signal?.aborted) return undefined;
    logger.error(error);
    overlay.showToast('上传失败，请重试');
    return undefined;
  }
}
