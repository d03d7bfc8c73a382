import { openPreferences, type Preferences } from '@/platform/preferences';

/** The app's small key-value store. A write is there for the next read at once and reaches the disk by itself. */
export class NvrSharePreference {
  private static _prefs: Preferences;

  static async init(): Promise<void> {
    this._prefs = await openPreferences();
  }

  static getStringCache(key: string): string | undefined {
    return this.read(key, 'string') as string | undefined;
  }

  static setStringCache(key: string, value: string | null | undefined): void {
    this._prefs.set(key, value ?? '');
  }

  static getIntCache(key: string): number | undefined {
    return this.read(key, 'number') as number | undefined;
  }

  static setIntCache(key: string, value: number): void {
    this._prefs.set(key, value);
  }

  static getBoolCache(key: string): boolean | undefined {
    return this.read(key, 'boolean') as boolean | undefined;
  }

  static setBoolCache(key: string, value: boolean): void {
    this._prefs.set(key, value);
  }

  static remove(key: string): void {
    this._prefs.remove(key);
  }

  static keysFrom(prefix: string): string[] {
    return this._prefs.keys().filter((key) => key.startsWith(prefix));
  }

  /** For what must outlive the app whatever comes next: resolves once it is on the disk. */
  static written(): Promise<void> {
    return this._prefs.written();
  }

  private static read(key: string, type: string): unknown {
    const value = this._prefs.get(key);
    return typeof value === type ? value : undefined;
  }
}
