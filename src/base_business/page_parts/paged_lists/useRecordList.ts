import { useEffect } from 'react';
import { useOwned } from '@/core/bloc';
import { overlay } from '@/core/overlay';

/** The records of a page, which load when it opens; `loading` covers the page until they are there. */
export function useRecordList<L extends { refresh: () => Promise<boolean> }>(create: () => L, { loading = false } = {}): L {
  const list = useOwned(create);
  useEffect(() => {
    const loads = list.refresh();
    if (loading) void overlay.during(loads);
  }, [list, loading]);
  return list;
}
