/*
 * Shows three dependent columns in which a choice on one level loads the next. `chosen` holds the
 * path picked so far and `lists` the entries of the columns, both indexed by level: 0 province, 1
 * city, 2 district. The first list is loaded on mounting, and a complete path goes to
 * `onSelected`. The component doesn't close itself.
 */
import { useEffect, useRef, useState } from 'react';
import type { CertifySearchItemModel } from '@/api_repository/models';
import { MasterData } from '@/base_business/certification/doctorChoices';
import { useOwned } from '@/core/bloc';
import { CertifyCubit } from './CertifyCubit';
import './AddressSelector.css';

export interface HospitalAddress {
  text: string;
  province: CertifySearchItemModel;
  city: CertifySearchItemModel;
  district: CertifySearchItemModel;
}

/**
 * The parent value for the first load; later loads pass the id of the tapped region instead.
 */
const country = 'nation_CHN';
const levels = ['省份', '城市', '区县'];
/**
 * In pixels; it must match the rendered height of a row, or the scroll in `choose` misses the
 * tapped entry.
 */
const rowHeight = 48;

/** Province, city and district side by side; a tap on a district ends the choice. */
export function AddressSelector({ onSelected }: { onSelected: (address: HospitalAddress) => void }) {
  const cubit = useOwned(() => new CertifyCubit());
  const [chosen, setChosen] = useState<CertifySearchItemModel[]>([]);
  const [lists, setLists] = useState<CertifySearchItemModel[][]>([]);
  const columns = useRef<(HTMLUListElement | null)[]>([]);

  useEffect(() => {
    void cubit.load(MasterData.regions, country, undefined, ({ data }) => setLists([data]));
  }, [cubit]);

  // Suppose all three columns are filled and the province at index 2 is tapped: `path` shrinks to
  // that province, `known` to the province list, and the column scrolls to 96. City and district
  // columns stay empty until the cities arrive as `lists[1]`. A tap on a district completes the
  // path, so nothing more is loaded.
  const choose = (level: number, index: number) => {
    const item = lists[level]![index]!;
    // What was chosen below belongs to another region now.
    const path = [...chosen.slice(0, level), item];
    // Captured before the request, so the answer is appended right behind the tapped level and not
    // behind an outdated lower column.
    const known = lists.slice(0, level + 1);
    setChosen(path);
    setLists(known);
    columns.current[level]?.scrollTo({ top: rowHeight * index, behavior: 'smooth' });

    const [province, city, district] = path;
    if (province && city && district) {
      onSelected({ text: path.map(({ name }) => name ?? '').join(' '), province, city, district });
    } else {
      void cubit.load(MasterData.regions, item.id ?? '', undefined, ({ data }) => setLists([...known, data]));
    }
  };

  return (
    <div className="address-selector" role="dialog" aria-label="请选择医院地址">
      <h2>请选择医院地址</h2>
      <div className="address-selector-columns">
        {levels.map((label, level) => (
          <section key={label} aria-label={label}>
            <h3>{chosen[level]?.name ?? '请选择'}</h3>
            <ul ref={(column) => void (columns.current[level] = column)}>
              {lists[level]?.map((item, index) => (
                <li key={item.id ?? index}>
                  <button type="button" aria-pressed={item === chosen[level]} onClick={() => choose(level, index)}>
                    {item.name}
                  </button>
                </li>
              ))}
            </ul>
          </section>
        ))}
      </div>
    </div>
  );
}
