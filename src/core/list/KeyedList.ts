import { action, makeObservable, observableRef } from 'mobx';

export interface Keyed<T> {
  readonly key: number;
  readonly value: T;
}

/**
 * A list that the doctor edits. Each entry has a key of its own, as the ids of what it holds may repeat or be absent. It
 * never changes the list that it was made from.
 */
export class KeyedList<T> {
  entries: readonly Keyed<T>[] = [];
  #lastKey = 0;

  constructor(values: Iterable<T> = []) {
    makeObservable(this, { entries: observableRef, reset: action, add: action, replace: action, remove: action });
    this.reset(values);
  }

  get values(): T[] {
    return this.entries.map(({ value }) => value);
  }

  /** It can be a field of a form. */
  get content(): T[] {
    return this.values;
  }

  fill(values: T[]): void {
    this.reset(values);
  }

  get length(): number {
    return this.entries.length;
  }

  reset(values: Iterable<T>): void {
    this.entries = Array.from(values, (value) => this.withKey(value));
  }

  add(value: T): void {
    this.entries = [...this.entries, this.withKey(value)];
  }

  /** The new value takes the old one's place; nothing happens when that is gone. */
  replace(key: number, value: T): void {
    this.entries = this.entries.map((entry) => (entry.key === key ? { key, value } : entry));
  }

  remove(key: number): void {
    this.entries = this.entries.filter((entry) => entry.key !== key);
  }

  private withKey(value: T): Keyed<T> {
    return { key: ++this.#lastKey, value };
  }
}
