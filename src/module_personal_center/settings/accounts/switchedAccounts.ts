import { NvrSharePreference } from '@/core/config';

const keyOf = (id: number | string) => `switched_accounts_${id}`;

/** This account, and those of the same doctor between which he has switched on this phone. */
export const accountsWith = (id: number | string): string[] => (NvrSharePreference.getStringCache(keyOf(id)) || String(id)).split(',');

export function rememberSwitch(former: number, next: number): void {
  const all = [...new Set([...accountsWith(former), ...accountsWith(next)])];
  for (const id of all) NvrSharePreference.setStringCache(keyOf(id), all.join());
}

export const forgetSwitches = (id: string): void => NvrSharePreference.remove(keyOf(id));
