import type { Answer } from '../ask';
import { PagedList } from './PagedList';

interface WholeAnswer<T> extends Answer {
  data?: { data?: T[] };
}

/** A list of which the server gives all that it shows at once. */
export class WholeList<T> extends PagedList<T, WholeAnswer<T>> {
  constructor(load: () => Promise<WholeAnswer<T>>, keyOf: (item: T) => unknown) {
    super({ load, read: ({ data: { data = [] } = {} }) => ({ items: data, total: data.length }), keyOf, pageSize: Infinity });
  }
}
