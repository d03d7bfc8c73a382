import type { Answer } from '../ask';
import { PagedList } from './PagedList';

interface RecordPageAnswer<T> extends Answer {
  data?: { total?: number; data?: T[] };
}

export interface Identified {
  id?: number;
}

/** Records of one kind, ten by ten: the shape in which the server answers most lists. */
export class RecordList<T extends object> extends PagedList<T, RecordPageAnswer<T>> {
  constructor(load: (page: number) => Promise<RecordPageAnswer<T>>, keyOf: (record: T) => unknown = ({ id }: Identified) => id) {
    super({
      load,
      read: ({ data }) => ({ items: data?.data ?? [], total: data?.total }),
      keyOf,
      pageSize: 10,
    });
  }
}
