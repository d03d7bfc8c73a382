import type { Answer } from '@/core/ask';
import { dataOf } from './dataOf';

interface PageAnswer<T> extends Answer {
  data?: { data?: T[]; total?: number };
}

/** All records of a list, however many pages they fill; fails when one of them can't be read. */
export async function everyRecord<T>(load: (page: number) => Promise<PageAnswer<T>>): Promise<T[]> {
  const records: T[] = [];
  for (let page = 1; ; page++) {
    const { data = [], total = Infinity } = (await dataOf(load(page))) ?? {};
    records.push(...data);
    if (data.length === 0 || records.length >= total) return records;
  }
}
