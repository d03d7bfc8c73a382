import { Preferences as Store } from '@capacitor/preferences';

type PreferenceValue = string | number | boolean;

export interface Preferences {
  get(key: string): PreferenceValue | undefined;
  set(key: string, value: PreferenceValue): void;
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
  return {
    get: (key) => values.get(key),
    set(key, value) {
      values.set(key, value);
      void Store.set({ key, value: JSON.stringify(value) });
    },
  };
}

function decode(stored: string): PreferenceValue {
  try {
    return JSON.parse(stored) as PreferenceValue;
  } catch {
    return stored;
  }
}
