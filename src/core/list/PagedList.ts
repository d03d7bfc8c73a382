import { action, computed, makeObservable, observable, observableRef, observableShallow, runInAction } from 'mobx';
import { complaintOf, outcomeOf, type Answer, type Outcome } from '../ask';
import { overlay } from '../overlay';
import { newest } from './newest';

interface Page<T> {
  items: T[];
  /** All there are on the server; a page that is not full ends the list when it isn't known. */
  total?: number;
}

interface Options<T, A extends Answer> {
  load: (page: number) => Promise<A>;
  read: (answer: A) => Page<T>;
  /** What tells an item from all others, such as its id: an item that two pages bring stands once. */
  keyOf: (item: T) => unknown;
  pageSize: number | ((page: number) => number);
}

/**
 * A list that grows page by page. Page 1 replaces what is there, later pages append; the next page is always the one
 * after the last that arrived, so a failed load skips nothing. An answer that a newer request has overtaken is dropped.
 *
 *     new PagedList({
 *       load: (page) => patientApi.getPatientList(page, 10),
 *       read: ({ data }) => ({ items: data?.data ?? [], total: data?.total }),
 *       keyOf: ({ id }) => id,
 *       pageSize: 10,
 *     });
 */
export class PagedList<T, A extends Answer = Answer> {
  items: T[] = [];
  total: number | undefined;
  /** `initial` until the first answer; `failed` only while there is nothing to show. */
  status: 'initial' | 'loaded' | 'failed' = 'initial';
  /** What the server said when it refused the first page. */
  complaint = '';
  hasMore = false;
  #page = 0;
  /** How many items the pages brought, repeated ones included. */
  #received = 0;
  /** The load from the start that is under way. */
  refreshing: Promise<boolean> | undefined;

  readonly #ask: (page: number) => Promise<Outcome<A> | undefined>;

  constructor(private readonly options: Options<T, A>) {
    this.#ask = newest((page) => outcomeOf(() => options.load(page)));
    makeObservable(this, {
      items: observableShallow,
      total: observable,
      status: observable,
      complaint: observable,
      hasMore: observable,
      refreshing: observableRef,
      isEmpty: computed,
      isAwaited: computed,
      take: action,
      fail: action,
      clear: action,
      setRefreshing: action,
    });
  }

  get isEmpty(): boolean {
    return this.status === 'loaded' && this.items.length === 0;
  }

  /** There is nothing to look at until the server answers. */
  get isAwaited(): boolean {
    return this.status !== 'loaded' && !!this.refreshing;
  }

  /** Loads from the start; what is on the screen stays until the answer is there, and when there is none. */
  refresh = (): Promise<boolean> => this.startOver([1]);

  /** Loads every page that is there anew, for a change of the doctor's own: he keeps his place in the list. */
  reload = (): Promise<boolean> => this.startOver(Array.from({ length: this.#page || 1 }, (_, index) => index + 1));

  /** Loads other items, such as those of another search: what is on the screen goes at once. */
  restart = (): Promise<boolean> => {
    this.clear();
    return this.refresh();
  };

  /** While the list loads from the start there is no next page yet; asking for one would overtake the refresh. */
  loadMore = (): Promise<boolean> => this.refreshing ?? this.load([this.#page + 1]);

  private startOver(pages: number[]): Promise<boolean> {
    const refreshing = this.load(pages).finally(() => {
      if (this.refreshing === refreshing) this.setRefreshing(undefined);
    });
    this.setRefreshing(refreshing);
    return refreshing;
  }

  /** False when it failed; an overtaken load has not. The list changes once all of the pages are there. */
  private async load(pages: number[]): Promise<boolean> {
    const loaded: [number, Page<T>][] = [];
    for (const page of pages) {
      const outcome = await this.#ask(page);
      if (!outcome) return true;
      if (outcome.kind === 'taken') return false;
      if (outcome.kind !== 'ok') {
        this.fail(complaintOf(outcome));
        return false;
      }
      loaded.push([page, this.options.read(outcome.answer)]);
    }
    runInAction(() => loaded.forEach(([page, content]) => this.take(page, content)));
    return true;
  }

  take(page: number, { items, total }: Page<T>): void {
    this.#page = page;
    this.#received = items.length + (page === 1 ? 0 : this.#received);
    const known = page === 1 ? [] : this.items;
    this.items = this.unique([...known, ...items]);
    this.total = total;
    this.status = 'loaded';
    this.complaint = '';
    // A server that gives the same page again has no other.
    const { pageSize } = this.options;
    const size = typeof pageSize === 'number' ? pageSize : pageSize(page);
    const isFull = items.length >= size && this.items.length > known.length;
    this.hasMore = items.length > 0 && (total === undefined ? isFull : this.#received < total);
  }

  /** An item that came again keeps its place, as it stands now. */
  private unique(items: T[]): T[] {
    return [...new Map(items.map((item) => [this.options.keyOf(item) ?? item, item])).values()];
  }

  clear(): void {
    this.items = [];
    this.total = undefined;
    this.status = 'initial';
    this.complaint = '';
    this.hasMore = false;
  }

  setRefreshing(refreshing: Promise<boolean> | undefined): void {
    this.refreshing = refreshing;
  }

  fail(complaint: string): void {
    overlay.showToast(complaint);
    if (this.items.length > 0) return;
    this.status = 'failed';
    this.complaint = complaint;
  }
}
