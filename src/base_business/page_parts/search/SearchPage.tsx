import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Answer } from '@/core/ask';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { NvrAppBar, SearchFieldWidget } from '@/ui_kit';
import { Search } from './Search';
import './search.css';

interface Props<T> {
  title: string;
  hint: string;
  find: (text: string) => Promise<Answer & { data?: T[] }>;
  /** What a tap on an entry does; without it the page closes with that entry. */
  onChoose?: (item: T) => void;
  /** How an entry looks. */
  children: (item: T) => ReactNode;
}

/** Searches as the doctor types. */
export const SearchPage = observer(function SearchPage<T>({ title, hint, find, onChoose, children }: Props<T>) {
  const route = useRoute<T>();
  const search = useOwned(() => new Search(find));
  return (
    <div className="page search-page">
      {NvrAppBar.getTitleAppBarNormal({ title })}
      <SearchFieldWidget hint={hint} onChanged={search.search} />
      <ul>
        {search.found.map((item, position) => (
          <li key={position}>
            <button type="button" onClick={() => (onChoose ?? route.close)(item)}>
              {children(item)}
            </button>
          </li>
        ))}
      </ul>
    </div>
  );
});
