import { ConfigGlobal } from '@/core/config';
import { nav } from '@/core/navigation';

const approved = 2;

/** Most of the studio works only for an approved doctor; for the others a tap does nothing. */
export const isApproved = (): boolean => ConfigGlobal.currentUser?.approvalStatus === approved;

/** Opens a page for an approved doctor; `onReturn` runs when it closes. */
export function openApproved(route: string | undefined, onReturn?: () => void): void {
  if (route && isApproved()) void nav.push(route).then(onReturn);
}
