import { ConfigGlobal, session } from '@/core/config';

const intervalMs = 30_000;
const openHomes: (() => void)[] = [];

/** The home tab that opened last follows the poll, until it closes. Returns how to leave. */
export function followHomePoll(reload: () => void): () => void {
  openHomes.push(reload);
  return () => void openHomes.splice(openHomes.indexOf(reload), 1);
}

export function startHomePoll(): void {
  clearInterval(ConfigGlobal.homeRefreshTimer);
  ConfigGlobal.homeRefreshTimer = setInterval(() => {
    // What is asked during another sign-in is answered for the account that is to come.
    if (ConfigGlobal.currentUser?.token && !session.pending) openHomes.at(-1)?.();
  }, intervalMs);
}
