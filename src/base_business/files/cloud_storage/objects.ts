import type { CosTokenContentModel } from '@/api_repository/models';
import { httpAddress, settings } from '@/core/settings';
import { TimeUtil } from '@/core/utils/TimeUtil';

let lastMillis = 0;

/** A key that no other upload gets. Characters that would break an address or a list of addresses become "_". */
export function objectKeyOf(bucketFolder: string, fileName: string): string {
  lastMillis = Math.max(TimeUtil.currentTimeMillis(), lastMillis + 1);
  return `${bucketFolder}/${lastMillis}/${fileName.replace(/[,#?%/\\\s]/g, '_')}`;
}

/** Where everybody can read the object. Keys begin with a slash. */
export function objectAddressOf({ bucket, region }: Pick<CosTokenContentModel, 'bucket' | 'region'>, key: string): string {
  const host = settings.storageHost.replace('{Bucket}', bucket ?? '').replace('{Region}', region ?? '');
  return `${httpAddress(host)}${key}`;
}
