import { useEffect } from 'react';
import { useOwned } from '@/core/bloc';

/** The records of a page, which load when it opens. */
export function useRecordList<L extends { refresh: () => Promise<boolean> }>(create: () => L): L {
  const list = useOwned(create);
  useEffect(() => void list.refresh(), [list]);
  return list;
}
