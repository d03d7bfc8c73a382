import { action, computed, makeObservable, observable, observableShallow } from 'mobx';
import { complaintOf, outcomeOf, type Answer } from '../ask';
import { overlay } from '../overlay';

interface Page<T> {
  items: T[];
  /** All there are on the server; a page that is not full ends the list when it isn't known. */
  total?: number;
}

interface Options<T, A extends Answer> {
  load: (page: number) => Promise<A>;
  read: (answer: A) => Page<T>;
  pageSize: number;
}

/**
 * A list that grows page by page. Page 1 replaces what is there, later pages append; the next page is always the one
 * after the last that arrived, so a failed load skips nothing. An answer that a newer request has overtaken is dropped.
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
  #newest = 0;
  #refreshing: Promise<boolean> | undefined;

  constructor(private readonly options: Options<T, A>) {
    makeObservable(this, {
      items: observableShallow,
      total: observable,
      status: observable,
      complaint: observable,
      hasMore: observable,
      isEmpty: computed,
      take: action,
      fail: action,
    });
  }

  get isEmpty(): boolean {
    return this.status === 'loaded' && this.items.length === 0;
  }

  /** Loads from the start; what is on the screen stays until the answer is there, and when there is none. */
  refresh = (): Promise<boolean> => {
    const refreshing = this.load(1).finally(() => {
      if (this.#refreshing === refreshing) this.#refreshing = undefined;
    });
    this.#refreshing = refreshing;
    return refreshing;
  };

  /** While the list loads from the start there is no next page yet; asking for one would overtake the refresh. */
  loadMore = (): Promise<boolean> => this.#refreshing ?? this.load(this.#page + 1);

  /** False when it failed; an overtaken load has not. */
  private async load(page: number): Promise<boolean> {
    const request = ++this.#newest;
    const outcome = await outcomeOf(() => this.options.load(page));
    if (request !== this.#newest) return true;
    if (outcome.kind === 'taken') return false;
    if (outcome.kind === 'ok') this.take(page, this.options.read(outcome.answer));
    else this.fail(complaintOf(outcome));
    return outcome.kind === 'ok';
  }

  take(page: number, { items, total }: Page<T>): void {
    this.#page = page;
    this.items = page === 1 ? items : [...this.items, ...items];
    this.total = total;
    this.status = 'loaded';
    this.complaint = '';
    this.hasMore = items.length > 0 && (total === undefined ? items.length >= this.options.pageSize : this.items.length < total);
  }

  fail(complaint: string): void {
    if (this.items.length > 0) overlay.showToast(complaint);
    else {
      this.status = 'failed';
      this.complaint = complaint;
    }
  }
}
