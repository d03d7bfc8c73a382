import { FetchCredentials } from './FetchCredentials';
import { register, transfer } from './storageClient';

/** Uploads into the object storage with credentials that the doctor API hands out. */
export class CosFileUpLoader {
  static registerCos(
    expiredTime: number,
    secretId: string,
    secretKey: string,
    startTime: number,
    sessionToken: string,
    region: string,
  ): void {
    register(new FetchCredentials(secretId, secretKey, sessionToken, startTime, expiredTime), region);
  }

  static uploadFile(
    bucket: string,
    objectKey: string,
    onFailure: (error: unknown) => void,
    file: File,
    onSuccess: () => void,
  ): void {
    void transfer(bucket, objectKey, file).then(onSuccess, onFailure);
  }

  /** Resolves when the file is stored and fails when it isn't: an address is worth keeping only then. */
  static uploadFileSync(bucket: string, objectKey: string, file: File): Promise<void> {
    return transfer(bucket, objectKey, file);
  }
}
