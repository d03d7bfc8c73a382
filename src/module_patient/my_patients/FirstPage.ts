import type { Answer } from '@/core/ask';
import { PagedList } from '@/core/list';

interface PageAnswer<T> extends Answer {
  data?: { data?: T[] };
}

/** A list of which the server gives the first twenty, however many there are. */
export class FirstPage<T> extends PagedList<T, PageAnswer<T>> {
  constructor(load: () => Promise<PageAnswer<T>>, keyOf: (item: T) => unknown) {
    super({ load, read: ({ data: { data = [] } = {} }) => ({ items: data, total: data.length }), keyOf, pageSize: 20 });
  }
}
