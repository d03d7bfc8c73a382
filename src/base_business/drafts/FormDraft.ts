import { reaction } from 'mobx';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { logger } from '@/core/log/logger';
import { parseJson, stringifyJson, type Json } from '@/core/records';

interface RecordClass<T> {
  fromJson(json: Json): T;
}

/**
 * A form that a doctor has put aside on this phone, under a preference key. It belongs to who is signed in when the draft
 * is made, so that what he types while his sign-in expires is still his; another doctor starts with an empty form.
 *
 *     const draft = new FormDraft(LocalCacheNames.getMeetingCommitCache(), MeetingCacheEntity);
 *     const former = draft.read();
 *     const stop = draft.follow(() => this.entries);
 */
export class FormDraft<T extends object> {
  readonly #owner = String(ConfigGlobal.currentUser?.id ?? '');

  constructor(
    private readonly key: string,
    private readonly record: RecordClass<T>,
  ) {}

  read(): T | undefined {
    const stored = NvrSharePreference.getStringCache(this.key);
    const owner = NvrSharePreference.getStringCache(this.ownerKey);
    if (!stored || (owner && owner !== this.#owner)) return undefined;
    try {
      return this.record.fromJson(parseJson(stored));
    } catch {
      // The error itself may quote what the doctor wrote about a patient.
      logger.error(`the saved form ${this.key} is unreadable`);
      return undefined;
    }
  }

  save(form: T): void {
    this.write(stringifyJson(form));
  }

  /** Saves every change that the doctor makes from now on; gives the way to stop. `formOf` reads what is observable. */
  follow(formOf: () => T): () => void {
    return reaction(
      () => stringifyJson(formOf()),
      (text) => this.write(text),
    );
  }

  clear(): void {
    if (this.read()) this.write('');
  }

  private get ownerKey(): string {
    return `${this.key}_owner`;
  }

  private write(text: string): void {
    NvrSharePreference.setStringCache(this.key, text);
    NvrSharePreference.setStringCache(this.ownerKey, this.#owner);
  }
}
