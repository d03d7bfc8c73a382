import type { VersionBody } from '@/api_repository/models';
import { nav } from '@/core/navigation';
import { DialogUpdateVersion } from './DialogUpdateVersion';

export class UserDialog {
  /** Offers a newer version of the app. `onCancel` runs when the doctor declines it. */
  static showUpdateVersion(onCancel: () => void, version: VersionBody): void {
    nav.openDialog(() => <DialogUpdateVersion version={version} onCancel={onCancel} />, {
      closesOnTapOutside: false,
      closesOnBack: false,
    });
  }
}
