import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { parseJson, stringifyJson } from '@/core/records';

export type RecordId = number | string;

/** What has left the phone, and nobody has told what became of it. */
export interface OpenDeed<C = unknown, I = RecordId> {
  content: C;
  /** The server's records that said just this before it left. */
  known: I[];
  /** The record that an earlier try made, once something else is to stand in it. */
  former?: I;
  /** The doctor knows that the server doesn't show it. */
  isTold?: boolean;
  /** The doctor has cleared or given up its form: what he sends next is something else. */
  isGivenUp?: boolean;
  /** It stays when the doctor signs out. */
  outlivesSignOut?: boolean;
}

/** Those of one doctor, usually of him who is signed in when this is made; they outlive the app. */
export class OpenDeeds {
  readonly #key: string;

  constructor(doctorId: unknown = ConfigGlobal.currentUser?.id ?? '') {
    this.#key = `open_deeds_${String(doctorId)}`;
  }

  read<C, I>(name: string): OpenDeed<C, I> | undefined {
    return this.all[name] as OpenDeed<C, I> | undefined;
  }

  /** Resolves once it would survive the end of the app. */
  async write(name: string, deed: OpenDeed): Promise<void> {
    this.save({ ...this.all, [name]: deed });
    await NvrSharePreference.written();
  }

  forget(name: string): void {
    const { [name]: _, ...others } = this.all;
    this.save(others);
  }

  /** All tries of one deed, the newest first, each with a name of its own. */
  triesOf<C, I>(name: string): [string, OpenDeed<C, I>][] {
    return Object.entries(this.all as Record<string, OpenDeed<C, I>>)
      .filter(([one]) => one.startsWith(`${name}: `))
      .reverse();
  }

  newTryOf = (name: string): string => `${name}: ${crypto.randomUUID()}`;

  giveUp(name: string): void {
    const tries = this.triesOf<unknown, RecordId>(name).map(([one, deed]) => [one, { ...deed, isGivenUp: true }] as const);
    if (tries.length) this.save({ ...this.all, ...Object.fromEntries(tries) });
  }

  /** For a doctor who signs out himself: what he wrote, of patients too, goes, unless its draft stays as well. */
  forgetTexts(): void {
    for (const [name, { outlivesSignOut, isGivenUp }] of Object.entries(this.all)) {
      if (!outlivesSignOut || isGivenUp) this.forget(name);
    }
  }

  private get all(): Record<string, OpenDeed> {
    return parseJson(NvrSharePreference.getStringCache(this.#key) || '{}') as unknown as Record<string, OpenDeed>;
  }

  private save(deeds: Record<string, OpenDeed>): void {
    if (Object.keys(deeds).length) NvrSharePreference.setStringCache(this.#key, stringifyJson(deeds));
    else NvrSharePreference.remove(this.#key);
  }
}
