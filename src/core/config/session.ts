import { logger } from '../log/logger';
import { stringifyJson } from '../records';
import { ConfigGlobal } from './ConfigGlobal';
import { NvrSharePreference } from './NvrSharePreference';
import type { SharedRecords } from './SharedRecords';

type Account = SharedRecords['currentUser'];

const closers = new Set<() => void>();

/** Each has its own object, also where two share a token: a doctor who switches accounts asks as the one he has. */
export type SignIn = Pick<Account, 'token'>;

let present: SignIn = {};

/**
 * The time for which one doctor is signed in with one account. Whatever belongs to him alone (a socket, a poll, held
 * data) registers here how to close it, and ends when he signs out, his sign-in expires or another account takes over.
 */
export const session = {
  /** The account that a sign-in is asking for; neither stored nor signed in before the server has accepted it. */
  pending: undefined as SignIn | undefined,

  /** The sign-in that requests go out with; a new token makes it another one. */
  get present(): SignIn {
    const token = ConfigGlobal.currentUser?.token;
    if (present.token !== token) present = { token };
    return present;
  },

  get current(): SignIn {
    return this.pending ?? this.present;
  },

  /**
   * Runs a request for another sign-in: requests go out as `account` meanwhile, or as nobody's when it has no token. A
   * refusal speaks of the account that is asked for and leaves who is signed in alone. Whoever switches between his own
   * accounts asks as the one he has:
   *
   *     const answer = await session.request(ConfigGlobal.currentUser, () => ask(() => accountApi.submitLogin(id)));
   *     if (answer?.data) session.begin(answer.data);
   */
  async request<T>(account: SignIn | undefined, run: () => Promise<T>): Promise<T> {
    const pending = { token: account?.token };
    this.pending = pending;
    try {
      return await run();
    } finally {
      if (this.pending === pending) this.pending = undefined;
    }
  },

  onEnd(close: () => void): () => void {
    closers.add(close);
    return () => closers.delete(close);
  },

  /** Signs a doctor in, or puts the present one's record anew. */
  begin(user: Account): void {
    const former = ConfigGlobal.currentUser;
    if (former && (former.token !== user.token || former.id !== user.id)) closeAll();
    ConfigGlobal.currentUser = user;
    this.save();
  },

  /** Puts in what a later answer says of an account, if it is the present one: a new token, above all. */
  update(account: Account): void {
    const user = ConfigGlobal.currentUser;
    if (!user || user.id !== account.id) return;
    Object.assign(user, account);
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
