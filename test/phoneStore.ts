import { vi } from 'vitest';
import { NvrSharePreference } from '../src/core/config';

/** Its own keys are what is stored, as in a browser. */
class LocalStorage {
  [key: string]: unknown;
  getItem(key: string): unknown {
    return this[key] ?? null;
  }
  setItem(key: string, value: string): void {
    this[key] = value;
  }
  removeItem(key: string): void {
    delete this[key];
  }
}

/** An empty store for tests without a page. */
export async function emptyPhone(): Promise<void> {
  vi.stubGlobal('window', { localStorage: new LocalStorage() });
  await restartApp();
}

/** Only what is on the disk is left. */
export const restartApp = (): Promise<void> => NvrSharePreference.init();
