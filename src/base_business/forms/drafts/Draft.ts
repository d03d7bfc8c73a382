import { reaction } from 'mobx';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { logger } from '@/core/log/logger';
import { parseJson, stringifyJson, type Json, type JsonObject } from '@/core/records';

/** What the doctor fills in. Its fields are observable. */
export interface DraftedForm {
  /** All that he can change, under names of their own; values may be records. */
  readonly content: object;
  /** Puts in what `content` gave, as JSON. */
  fill(content: JsonObject): void;
  /** Of such content, what a doctor writes: the server may renew the rest, such as prices, at any time. All of it unless given. */
  written?(content: JsonObject): JsonObject;
}

/** In what is stored: what stood in the changed fields before. No field of a form has this name. */
const formerly = 'formerly';

const isSame = (one: Json = null, other: Json = null) => stringifyJson(one) === stringifyJson(other);

const prefixOf = (doctorId: unknown) => `draft_${String(doctorId)}_`;

/**
 * A form with all that its doctor has changed and not sent yet. It is kept on the phone for him and for one addressee, however
 * he came to leave the page, until `end`. Only what he has changed comes back: the rest may have moved on at the server.
 */
export class Draft<F extends DraftedForm> {
  form: F;
  readonly #key: string;
  readonly #atFirst: JsonObject;
  /** What the server has. */
  #sent: string;
  #stop: (() => void) | undefined;
  #hasEnded = false;
  /** What stood in the fields when the doctor changed them, unless nobody can tell. */
  #known: JsonObject | undefined;
  /** It holds what he wrote earlier. */
  readonly isRestored: boolean = false;

  /** `ownKey` is for the few drafts that a doctor finds again after he has signed out. */
  constructor(of: string, create: () => F, ownKey?: string) {
    this.#key = ownKey ?? `${prefixOf(ConfigGlobal.currentUser?.id)}${of}`;
    this.form = create();
    this.#atFirst = this.content;
    this.#known = this.#atFirst;
    this.#sent = stringifyJson(this.#atFirst);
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
    // The server has it by now. Left here, it would stand against whatever comes next.
    if (!this.isRestored) NvrSharePreference.remove(this.#key);
  }

  get isChanged(): boolean {
    return stringifyJson(this.content) !== this.#sent;
  }

  /** What the doctor has changed was changed at the server too: he has to choose. */
  get isContested(): boolean {
    return this.contested.length > 0;
  }

  /** His other changes stay. */
  chooseTheirs(): void {
    const theirs = this.contested.map((key) => [key, this.#atFirst[key] ?? null] as const);
    this.#known = this.#atFirst;
    this.form.fill({ ...this.content, ...Object.fromEntries(theirs) });
  }

  chooseOwn(): void {
    this.#known = this.#atFirst;
    this.keep();
  }

  /** The server may have it, in a spelling of its own: what differs there isn't somebody else's change. */
  mayHaveArrived = (): void => {
    this.#known = undefined;
    this.keep();
  };

  /** Leaves the form as it was before the doctor wrote anything. */
  empty = (): void => this.form.fill(this.#atFirst);

  /** Keeps every change from now on; gives the way to stop. */
  follow(): () => void {
    if (this.#hasEnded) return () => undefined;
    this.#stop = reaction(() => stringifyJson(this.changes), this.keep);
    return this.#stop;
  }

  /** The server has it, or the doctor gives it up: with it go the drafts of the pages that belong to the form. */
  end = (): void => {
    this.#hasEnded = true;
    this.#stop?.();
    this.settle();
  };

  /** The server has it as it stands, and the doctor may go on from there. */
  settle = (): void => {
    this.#sent = stringifyJson(this.content);
    NvrSharePreference.remove(this.#key);
    NvrSharePreference.keysFrom(`${this.#key}/`).forEach((key) => NvrSharePreference.remove(key));
  };

  private readonly keep = (): void => {
    if (!this.isChanged) return NvrSharePreference.remove(this.#key);
    const { changes } = this;
    NvrSharePreference.setStringCache(this.#key, stringifyJson({ ...changes, [formerly]: this.formerOf(changes) }));
  };

  private formerOf(changes: JsonObject): JsonObject {
    const known = this.#known;
    return known ? Object.fromEntries(Object.keys(changes).map((key) => [key, known[key] ?? null])) : {};
  }

  private get contested(): string[] {
    const former = this.formerOf(this.changes);
    const written = (content: JsonObject) => this.form.written?.(content) ?? content;
    const [then, now] = [written({ ...this.#atFirst, ...former }), written(this.#atFirst)];
    return Object.keys(former).filter((key) => !isSame(then[key], now[key]));
  }

  private get content(): JsonObject {
    return parseJson(stringifyJson(this.form.content)) as JsonObject;
  }

  private get changes(): JsonObject {
    const { content } = this;
    const keys = Object.keys({ ...this.#atFirst, ...content });
    return Object.fromEntries(keys.filter((key) => !isSame(content[key], this.#atFirst[key])).map((key) => [key, content[key] ?? null]));
  }
}

/** For one that the doctor gives up without opening it. */
export const forgetDraft = (of: string): void => NvrSharePreference.remove(prefixOf(ConfigGlobal.currentUser?.id) + of);

/** The names of this doctor's drafts that begin so, for an addressee whom he wouldn't find again by himself. */
export function draftsFrom(start: string): string[] {
  const prefix = prefixOf(ConfigGlobal.currentUser?.id);
  return NvrSharePreference.keysFrom(prefix + start).map((key) => key.slice(prefix.length));
}

/** For a doctor who signs out himself; an expired sign-in leaves his drafts alone. */
export function forgetDrafts(doctorId: unknown): void {
  NvrSharePreference.keysFrom(prefixOf(doctorId)).forEach((key) => NvrSharePreference.remove(key));
}
