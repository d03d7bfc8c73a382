import { useEffect } from 'react';
import { useOwned } from '@/core/bloc';
import { RecordList } from '@/core/list';

/** A list that the page loads when it opens. */
export function useRecords<T extends object>(...args: ConstructorParameters<typeof RecordList<T>>): RecordList<T> {
  const list = useOwned(() => new RecordList<T>(...args));
  useEffect(() => void list.refresh(), [list]);
  return list;
}
