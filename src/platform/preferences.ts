import { Preferences as Store } from '@capacitor/preferences';

type PreferenceValue = string | number | boolean;

export interface Preferences {
  get(key: string): PreferenceValue | undefined;
  set(key: string, value: PreferenceValue): void;
  remove(key: string): void;
  keys(): string[];
  /** Resolves once all that was written before is on the disk. */
  written(): Promise<void>;
}

/** Reads everything once, so that later reads need no waiting; writes go to the phone's store in the background. */
export async function openPreferences(): Promise<Preferences> {
  const { keys } = await Store.keys();
  const values = new Map<string, PreferenceValue>();
  const read = async (key: string) => {
    const { value } = await Store.get({ key });
    if (value !== null) values.set(key, decode(value));
  };
  await Promise.all(keys.map(read));
  let writing: Promise<unknown> = Promise.resolve();
  const follow = (write: Promise<void>) => (writing = Promise.allSettled([writing, write]));
  return {
    get: (key) => values.get(key),
    set(key, value) {
      values.set(key, value);
      void follow(Store.set({ key, value: JSON.stringify(value) }));
    },
    remove(key) {
      values.delete(key);
      void follow(Store.remove({ key }));
    },
    keys: () => [...values.keys()],
    written: async () => void (await writing),
  };
}

function decode(stored: string): PreferenceValue {
  try {
    return JSON.parse(stored) as PreferenceValue;
  } catch {
    return stored;
  }
}
