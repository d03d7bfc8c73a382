/*
 * Runs a PagedList on a made-up loader and shows its rows in a RefreshList. The loader waits 300
 * ms, then answers pages 1 and 2 with 20 rows each and page 3 with 10, which adds up to the total
 * of 50. The component is an observer, so it redraws when the list's items change.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PagedList } from '@/core/list';
import { CommonDivider, NvrAppBar, RefreshList } from '../..';

/**
 * Lives outside the component, so the count goes on when the section is left and opened again.
 */
let refreshes = 0;

/**
 * Labels serve as keys and must be unique within the list. In the first round page 3 starts at (3
 * - 1) * 20 + 0 + 1, so it gives 1.41 to 1.50; the next request for page 1 starts a new round at
 * 2.1.
 */
const load = async (page: number) => {
  if (page === 1) refreshes++;
  await new Promise((resolve) => setTimeout(resolve, 300));
  return { code: 0, msg: '', items: Array.from({ length: page < 3 ? 20 : 10 }, (_, index) => `${refreshes}.${(page - 1) * 20 + index + 1}`), total: 50 };
};

export default observer(function Lists() {
  // The first load starts along with the list, and its promise isn't awaited: the first render
  // goes ahead without the rows.
  const [list] = useState(() => {
    const rows = new PagedList({ load, read: ({ items, total }) => ({ items, total }), keyOf: (item) => item, pageSize: 20 });
    void rows.refresh();
    return rows;
  });
  return (
    <div style={{ display: 'flex', flexDirection: 'column', height: '100%' }}>
      {NvrAppBar.getTitleAppBarNormal({ title: 'Lists' })}
      <RefreshList list={list}>
        {list.items.map((item) => (
          <div key={item} role="listitem" style={{ height: 56, padding: 16 }}>
            {item}
            {CommonDivider.commonDivider()}
          </div>
        ))}
      </RefreshList>
    </div>
  );
});
