import { clearTemporaryFiles, temporarySize } from '@/platform/temporaryFiles';

export class CacheUtil {
  /** For example 1.50M; "0.0" when it can't be told. */
  static async getTotalCache(): Promise<string> {
    try {
      return sizeText(await temporarySize());
    } catch {
      return '0.0';
    }
  }

  static async clearCache(): Promise<void> {
    await clearTemporaryFiles().catch(() => undefined);
  }
}

/** Exactly 1024 stays in its unit. */
export function sizeText(bytes: number): string {
  let size = bytes;
  for (const unit of ['B', 'K', 'M', 'G']) {
    if (size <= 1024) return `${size.toFixed(2)}${unit}`;
    size /= 1024;
  }
  return '0.0';
}
