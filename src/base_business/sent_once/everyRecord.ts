import type { Answer } from '@/core/ask';

interface PageAnswer<T> extends Answer {
  data?: { data?: T[]; total?: number };
}

/** All records of a list, however many pages they fill; fails when one of them can't be read. */
export async function everyRecord<T>(load: (page: number) => Promise<PageAnswer<T>>): Promise<T[]> {
  const records: T[] = [];
  for (let page = 1; ; page++) {
    const { code, data: { data = [], total = Infinity } = {} } = await load(page);
    if (code !== 0) throw new Error(`page ${page} was refused: ${code}`);
    records.push(...data);
    if (data.length === 0 || records.length >= total) return records;
  }
}
