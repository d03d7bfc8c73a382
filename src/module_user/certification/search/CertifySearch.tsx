/*
 * Searches hospitals or departments as the doctor types and closes the route with the tapped
 * entry. The text goes to the cubit's `load`, and the results come back through its state. When a
 * hospital search ends with an empty list, the page offers to add the hospital, and the entry
 * added there closes this page as well.
 */
import type { CertifySearchItemModel } from '@/api_repository/models';
import { MasterData } from '@/base_business/doctor/certification/doctorChoices';
import { Status } from '@/base_business/enumerations';
import { useBlocState, useOwned } from '@/core/bloc';
import { nav, useRoute } from '@/core/navigation';
import { S } from '@/core/screen';
import { NvrAppBar, WidgetImage } from '@/ui_kit';
import { SearchFieldWidget } from '@/ui_kit/fields/SearchFieldWidget';
import { CertifyCubit } from './CertifyCubit';
import './CertifySearch.css';

export interface CertifySearchArguments {
  type?: number;
  /** The hospital whose departments are searched. */
  hciId?: string;
}

/** Lets the doctor pick his hospital or department; closes with the entry. */
export function CertifySearch({ type = 0, hciId }: CertifySearchArguments) {
  const route = useRoute<CertifySearchItemModel>();
  const cubit = useOwned(() => new CertifyCubit());
  const { status, searchModel } = useBlocState(cubit);
  // Any type other than hospitals is labelled as a department.
  const name = type === MasterData.hospitals ? '医院' : '科室';
  const found = searchModel?.data ?? [];

  // Clearing the field starts no search, so the earlier result stays on screen.
  const search = (text: string) => {
    if (text) void cubit.load(type, text, hciId);
  };
  // Leaving the other page without adding anything yields no entry, and the search stays open.
  // Otherwise the new entry is returned just like a tapped one.
  const addHospital = async () => {
    const added = await nav.push<CertifySearchItemModel>('/add_hospital');
    if (added) route.close(added);
  };

  // List and offer both wait for `completed`, so neither shows before the first search or while
  // one is running. An empty department search shows nothing at all.
  return (
    <div className="certify-search">
      {NvrAppBar.getTitleAppBarNormal({ title: `选择${name}` })}
      <SearchFieldWidget hint={`输入${name}`} onChanged={search} showSearch />
      {status === Status.completed && found.length > 0 && (
        <ul>
          {found.map((item, index) => (
            <li key={item.id ?? index}>
              <button type="button" onClick={() => route.close(item)}>
                {item.name}
              </button>
            </li>
          ))}
        </ul>
      )}
      {status === Status.completed && found.length === 0 && type === MasterData.hospitals && (
        <div className="certify-search-missing">
          {WidgetImage.asset('images/add_hospital.png', { width: S(160) })}
          <p>未搜索到您的医院</p>
          <button type="button" onClick={() => void addHospital()}>
            请添加医院名称
          </button>
        </div>
      )}
    </div>
  );
}
