import { action, makeObservable, observable } from 'mobx';
import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { download } from '@/platform/download';
import { installPackage } from '@/platform/installPackage';
import { requestPermissions } from '@/platform/permissions';

/** Brings a new version's package to the phone and asks the phone to install it. */
export class PackageDownload {
  downloading = false;
  /** 0 to 1. */
  progress = 0;
  #transfer: AbortController | undefined;

  constructor() {
    makeObservable(this, { downloading: observable, progress: observable, show: action });
  }

  /** True when the package is complete and its installation has been asked for. */
  async run(address: string): Promise<boolean> {
    this.close();
    const transfer = new AbortController();
    this.#transfer = transfer;
    this.show(true, 0);
    try {
      // Older phones want it; the app's own folder works without, so the answer doesn't matter.
      await requestPermissions(['storage']);
      const path = await download(address, `${TimeUtil.currentTimeMillis()}.apk`, {
        signal: transfer.signal,
        onProgress: (share) => !transfer.signal.aborted && this.show(true, share),
      });
      installPackage(path).catch((error: unknown) => logger.error(error));
      return true;
    } catch (error) {
      if (!transfer.signal.aborted) {
        logger.error(error);
        overlay.showToast('下载失败，重稍后重试');
      }
      return false;
    } finally {
      if (!transfer.signal.aborted) this.show(false, 0);
    }
  }

  /** Abandons a running transfer: nothing more is heard of it. */
  close(): void {
    this.#transfer?.abort();
  }

  show(downloading: boolean, progress: number): void {
    this.downloading = downloading;
    this.progress = progress;
  }
}
