import { reaction } from 'mobx';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { logger } from '@/core/log/logger';
import { parseJson, stringifyJson, type Json, type JsonObject } from '@/core/records';
import { OpenDeeds } from '../sent_once/OpenDeeds';

/** What the doctor fills in. Its fields are observable. */
export interface DraftedForm {
  /** All that he can change, under names of their own; values may be records. */
  readonly content: object;
  /** Puts in what `content` gave, as JSON. */
  fill(content: JsonObject): void;
  /**
   * Fields of such content as the doctor reads them, where their plain values would tell him nothing. What the server may renew
   * at any time, such as prices, has no place in them.
   */
  written?(content: JsonObject): Record<string, string>;
}

/** A field that has changed here and at the server, as it reads in both places. */
export interface Contest {
  key: string;
  theirs: string;
  own: string;
}

/** In what is stored: what stood in the changed fields before. No field of a form has this name. */
const formerly = 'formerly';

const isSame = (one: Json = null, other: Json = null) => stringifyJson(one) === stringifyJson(other);

const prefixOf = (doctorId: unknown) => `draft_${String(doctorId)}_`;

/**
 * A form with all that its doctor has changed and not sent yet. It is kept on the phone for him and for one addressee, however
 * he came to leave the page, until `forget`. Only what he has changed comes back: the rest may have moved on at the server.
 */
export class Draft<F extends DraftedForm> {
  readonly form: F;
  readonly #of: string;
  readonly #key: string;
  readonly #atFirst: JsonObject;
  /** What the server has. */
  #sent: JsonObject;
  /** What stood in the fields when the doctor changed them. */
  #known: JsonObject;
  /** It holds what he wrote earlier. */
  readonly isRestored: boolean = false;

  /** `ownKey` is for the few drafts that a doctor finds again after he has signed out. */
  constructor(of: string, create: () => F, ownKey?: string) {
    this.#of = of;
    this.#key = ownKey ?? `${prefixOf(ConfigGlobal.currentUser?.id)}${of}`;
    this.form = create();
    this.#atFirst = this.content;
    this.#known = this.#atFirst;
    this.#sent = this.#atFirst;
    const stored = NvrSharePreference.getStringCache(this.#key);
    if (!stored) return;
    try {
      const { [formerly]: former = {}, ...changes } = parseJson(stored) as JsonObject;
      this.form.fill({ ...this.#atFirst, ...changes });
      this.#known = { ...this.#atFirst, ...(former as JsonObject) };
    } catch {
      // The error itself may quote what the doctor wrote about a patient.
      logger.error(`the draft ${this.#key} is unreadable`);
      this.form = create();
    }
    this.isRestored = this.isChanged;
    // He sees by now what the server has.
    if (!this.contested.length) this.#known = this.#atFirst;
    // The server has it by now. Left here, it would stand against whatever comes next.
    if (!this.isRestored) NvrSharePreference.remove(this.#key);
  }

  get isChanged(): boolean {
    return Object.keys(this.changesFrom(this.#sent)).length > 0;
  }

  /** What the doctor has changed was changed otherwise at the server: he has to choose. */
  get contested(): Contest[] {
    const [then, theirs, own] = [this.textsOf(this.#known), this.textsOf(this.#atFirst), this.textsOf(this.content)];
    return Object.keys(this.changes)
      .filter((key) => theirs(key) !== then(key) && theirs(key) !== own(key))
      .map((key) => ({ key, theirs: theirs(key), own: own(key) }));
  }

  /** His other changes stay. */
  chooseTheirs(): void {
    const theirs = this.contested.map(({ key }) => [key, this.#atFirst[key] ?? null] as const);
    this.#known = this.#atFirst;
    this.form.fill({ ...this.content, ...Object.fromEntries(theirs) });
  }

  chooseOwn(): void {
    this.#known = this.#atFirst;
    this.keep();
  }

  /** Keeps every change from now on; gives the way to stop. */
  follow(): () => void {
    return reaction(() => stringifyJson(this.changes), this.keep);
  }

  /**
   * The server has it as it stands, or the doctor gives it up; with it go the drafts of the pages that belong to the form. What
   * he changes from here on is kept anew.
   */
  forget = (): void => {
    this.#sent = this.content;
    forget(this.#key, this.#of);
  };

  /** Leaves the form as it was before the doctor wrote anything. */
  clear = (): void => {
    this.form.fill(this.#atFirst);
    this.forget();
  };

  private readonly keep = (): void => {
    if (!this.isChanged) return NvrSharePreference.remove(this.#key);
    const { changes } = this;
    const former = Object.fromEntries(Object.keys(changes).map((key) => [key, this.#known[key] ?? null]));
    NvrSharePreference.setStringCache(this.#key, stringifyJson({ ...changes, [formerly]: former }));
  };

  private textsOf(content: JsonObject): (key: string) => string {
    const written = this.form.written?.(content);
    // Forms send their texts without the blanks around them.
    return (key) => (written?.[key] ?? textOf(content[key])).trim();
  }

  private get content(): JsonObject {
    return parseJson(stringifyJson(this.form.content)) as JsonObject;
  }

  private get changes(): JsonObject {
    return this.changesFrom(this.#atFirst);
  }

  private changesFrom(former: JsonObject): JsonObject {
    const { content } = this;
    const keys = Object.keys({ ...former, ...content });
    return Object.fromEntries(keys.filter((key) => !isSame(content[key], former[key])).map((key) => [key, content[key] ?? null]));
  }
}

/** All that can be read in a value. */
export function textOf(value: Json = null): string {
  if (value === null) return '';
  return typeof value === 'object' ? Object.values(value).map(textOf).filter(Boolean).join(' ') : String(value);
}

function forget(key: string, of: string): void {
  for (const one of [key, ...NvrSharePreference.keysFrom(`${key}/`)]) NvrSharePreference.remove(one);
  new OpenDeeds().giveUp(of);
}

/** For one that the doctor gives up without opening it. */
export const forgetDraft = (of: string): void => forget(prefixOf(ConfigGlobal.currentUser?.id) + of, of);

/** The names of this doctor's drafts that begin so, for an addressee whom he wouldn't find again by himself. */
export function draftsFrom(start: string): string[] {
  const prefix = prefixOf(ConfigGlobal.currentUser?.id);
  return NvrSharePreference.keysFrom(prefix + start).map((key) => key.slice(prefix.length));
}

/** For a doctor who signs out himself; an expired sign-in leaves his drafts alone. */
export function forgetDrafts(doctorId: unknown): void {
  NvrSharePreference.keysFrom(prefixOf(doctorId)).forEach((key) => NvrSharePreference.remove(key));
}
