import type { UserBaseModel } from '@/api_repository/models';
import { logger } from '../log/logger';
import { stringifyJson } from '../records';
import { ConfigGlobal } from './ConfigGlobal';
import { NvrSharePreference } from './NvrSharePreference';

const closers = new Set<() => void>();

/**
 * The time for which one doctor is signed in with one account. Whatever belongs to him alone (a socket, a poll, held
 * data) registers here how to close it, and ends when he signs out, his sign-in expires or another account takes over.
 */
export const session = {
  onEnd(close: () => void): () => void {
    closers.add(close);
    return () => closers.delete(close);
  },

  /** Signs a doctor in, or puts the present one's record anew. */
  begin(user: UserBaseModel): void {
    if (ConfigGlobal.currentUser && ConfigGlobal.currentUser.token !== user.token) closeAll();
    ConfigGlobal.currentUser = user;
    this.save();
  },

  /** Writes down what has changed in the signed-in doctor's record. */
  save(): void {
    const user = ConfigGlobal.currentUser;
    NvrSharePreference.setStringCache('user_info', user ? stringifyJson(user) : '');
  },

  end(): void {
    closeAll();
    NvrSharePreference.setBoolCache('welcome_main_guide_show', false);
    ConfigGlobal.currentUser = undefined;
    this.save();
  },
};

function closeAll(): void {
  for (const close of closers) {
    try {
      close();
    } catch (error) {
      logger.error(error);
    }
  }
  clearInterval(ConfigGlobal.homeRefreshTimer);
  ConfigGlobal.homeRefreshTimer = undefined;
  ConfigGlobal.homeInfo = undefined;
  ConfigGlobal.showSchoolTab = false;
  ConfigGlobal.homeMenuBadgeCount = 0;
  ConfigGlobal.remainingScore = 0;
  ConfigGlobal.patientLabels = [];
}
