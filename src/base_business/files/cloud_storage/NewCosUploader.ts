import { CosFileUpLoader } from './CosFileUpLoader';
import { registeredCredentials, transfer, type TransferOptions } from './storageClient';

/** Credentials that expire sooner may not last for a film. */
const longTransferMs = 5 * 60_000;

/** For large files: tells how far the upload is, and keeps credentials for as long as they are good. */
export class NewCosUploader {
  static registerCos(...credentials: Parameters<typeof CosFileUpLoader.registerCos>): void {
    if (!registeredCredentials()?.isValidFor(longTransferMs)) CosFileUpLoader.registerCos(...credentials);
  }

  static uploadFile(
    bucket: string,
    objectKey: string,
    onFailure: (error: unknown) => void,
    onProgress: (sent: number, total: number) => void,
    file: File,
    onSuccess: () => void,
    { signal }: Pick<TransferOptions, 'signal'> = {},
  ): void {
    void transfer(bucket, objectKey, file, { onProgress, signal }).then(onSuccess, onFailure);
  }
}
