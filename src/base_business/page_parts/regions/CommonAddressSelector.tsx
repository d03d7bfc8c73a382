/*
 * Lets the user pick a region step by step, each column being loaded from the choice in the one
 * before it. `chosen` holds the path so far and `lists` the columns loaded so far, and both are
 * cut back when a higher level is chosen again. A tap then either reports the complete path or
 * asks for the next column.
 */
import { useEffect, useRef, useState } from 'react';
import { accountApi } from '@/api_repository';
import type { CertifySearchItemModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { newest } from '@/core/list';
import { overlay } from '@/core/overlay';
import { MasterData } from '../../doctor/certification/doctorChoices';
import { PickerSheet } from '../date_pickers/PickerSheet';
import './regions.css';

export interface ChosenRegion {
  /** 浙江省 杭州市 西湖区 */
  text: string;
  province: CertifySearchItemModel;
  city: CertifySearchItemModel;
  district: CertifySearchItemModel;
}

interface Props {
  title?: string;
  /** Shows the loading indicator while a column is on its way. */
  loading?: boolean;
  onSelected: (region: ChosenRegion) => void;
}

const country = 'nation_CHN';
const levels = ['省份', '城市', '区县'];

/** A sheet with province, city and district side by side; a tap on a district ends the choice. */
export function CommonAddressSelector({ title = '请选择', loading = false, onSelected }: Props) {
  const [chosen, setChosen] = useState<CertifySearchItemModel[]>([]);
  const [lists, setLists] = useState<CertifySearchItemModel[][]>([]);
  const columns = useRef<(HTMLUListElement | null)[]>([]);
  // Kept in state so that one `newest` wrapper sees all requests of this sheet: a late answer for
  // a province that was left can't fill the columns of the next. `loading` is therefore read at
  // the first render alone.
  const [partsOf] = useState(() => newest((parent: string) => ask(() => accountApi.queryMdSearching(MasterData.regions, parent, undefined), { loading })));

  useEffect(() => {
    void partsOf(country).then((provinces) => provinces && setLists([provinces.data]));
  }, [partsOf]);

  const choose = async (level: number, index: number) => {
    const item = lists[level]![index]!;
    // What was chosen below belongs to another region now.
    const path = [...chosen.slice(0, level), item];
    // Keeps the tapped column and those before it: another city (level 1) leaves provinces and
    // cities, and the district column stays empty until its answer arrives.
    const known = lists.slice(0, level + 1);
    setChosen(path);
    setLists(known);
    // Another row comes under the finger.
    overlay.settle();
    const rows = columns.current[level]!.children as HTMLCollectionOf<HTMLElement>;
    // Measured from the first row, so that row 0 scrolls to 0 wherever the list itself stands.
    columns.current[level]!.scrollTo({ top: rows[index]!.offsetTop - rows[0]!.offsetTop, behavior: 'smooth' });

    const [province, city, district] = path;
    if (province && city && district) {
      onSelected({ text: path.map(({ name }) => name ?? '').join(' '), province, city, district });
      return;
    }
    // Without an answer the next column stays empty, and a tap on the same item asks again.
    const parts = await partsOf(item.id ?? '');
    if (parts) setLists([...known, parts.data]);
  };

  return (
    <PickerSheet title={title} className="region-sheet">
      <div className="region-columns">
        {levels.map((label, level) => (
          <section key={label} aria-label={label}>
            <h3>{chosen[level]?.name || '请选择'}</h3>
            <ul key={chosen[level - 1]?.id} ref={(column) => void (columns.current[level] = column)}>
              {lists[level]?.map((item, index) => (
                <li key={item.id ?? index}>
                  <button type="button" aria-pressed={item === chosen[level]} onClick={() => void choose(level, index)}>
                    {item.name}
                  </button>
                </li>
              ))}
            </ul>
          </section>
        ))}
      </div>
    </PickerSheet>
  );
}
