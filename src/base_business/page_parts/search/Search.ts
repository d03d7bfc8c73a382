import { action, makeObservable, observableRef } from 'mobx';
import { complaintOf, outcomeOf, type Answer } from '@/core/ask';
import { newest } from '@/core/list';
import { overlay, type Loading } from '@/core/overlay';

interface Found<T> extends Answer {
  data?: T[];
}

/** What the server finds while the doctor types. Only the newest text counts; an empty one ends the search. */
export class Search<T> {
  found: readonly T[] = [];
  #loading: Loading | undefined;
  readonly #ask: (text: string) => Promise<void | undefined>;

  constructor(find: (text: string) => Promise<Found<T>>) {
    makeObservable(this, { found: observableRef, show: action });
    const ask = newest((text: string) => (text ? outcomeOf(() => find(text)) : Promise.resolve(undefined)));
    this.#ask = async (text) => {
      const outcome = await ask(text);
      if (!outcome) return;
      this.close();
      this.show(outcome.kind === 'ok' ? (outcome.answer.data ?? []) : []);
      overlay.showToast(complaintOf(outcome));
    };
  }

  search = (text: string): void => {
    this.close();
    if (text) this.#loading = overlay.showLoading();
    else this.show([]);
    void this.#ask(text);
  };

  show(found: readonly T[]): void {
    this.found = found;
  }

  /** Takes the indicator away; whoever left the page waits for nothing. */
  close(): void {
    this.#loading?.close();
  }
}
