/*
 * Lets a doctor search for colleagues, tick them and hand them back to the page that asked. The
 * page owns a `SearchDoctorMoreBloc`, starts it with an empty name and passes on each text that is
 * typed, except an empty one. Ticks live in the bloc beside the results, so the bar at the bottom
 * counts doctors whom the present list may not show. Confirming closes the route with them, or
 * with undefined if nobody was ever ticked.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { SearchDoctorListItemModel } from '@/api_repository/models';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { SelectionBar } from '@/base_business/page_parts/selection_bar/SelectionBar';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { LoadingBox } from '@/core/overlay';
import { RegExpUtil } from '@/core/utils/RegExpUtil';
import { CheckBoxWithValue, NvrAppBar, SearchFieldWidget, WidgetImage } from '@/ui_kit';
import { SearchDoctorMoreBloc } from './SearchDoctorMoreBloc';
import './doctor-picker.css';

/** Closes with the doctors that were ticked, in the order of the ticks. */
export const SearchDoctorMorePage = observer(function SearchDoctorMorePage() {
  const page = useRoute<readonly SearchDoctorListItemModel[]>();
  const bloc = useOwned(() => new SearchDoctorMoreBloc());
  useEffect(() => void bloc.search(''), [bloc]);
  // An undefined `dataList` means loading until `hasFailed` is set, and an empty one means that
  // nobody was found. `hasFailed` is set only while there is no list: a search that fails after a
  // good one leaves the old rows and shows no retry.
  const { dataList, selectedDataList, hasFailed } = bloc;
  return (
    <div className="page doctor-picker">
      {NvrAppBar.getTitleAppBarNormal({ title: '选择医生' })}
      <SearchFieldWidget hint="输入医生名称" onChanged={(name) => name && void bloc.search(name)} />
      <main>
        {!!dataList?.length && (
          <ul>
            {dataList.map((doctor) => (
              <DoctorRow key={doctor.doctorAccountId} doctor={doctor} isSelected={bloc.isSelected(doctor)} onToggle={() => bloc.toggle(doctor)} />
            ))}
          </ul>
        )}
        {dataList?.length === 0 && <PageCommonEmpty />}
        {!dataList && !hasFailed && <LoadingBox isLate />}
        {hasFailed && <PageCommonRetry onRetry={() => void bloc.retry()} />}
      </main>
      <SelectionBar count={selectedDataList?.length ?? 0} onConfirm={() => page.close(selectedDataList)} />
    </div>
  );
});

interface RowProps {
  doctor: SearchDoctorListItemModel;
  isSelected: boolean;
  onToggle: () => void;
}

function DoctorRow({ doctor, isSelected, onToggle }: RowProps) {
  // Department and level are put into one template string, where a missing value would be printed
  // as "undefined", hence their defaults. `hospitalName` stands alone as a child, and React
  // renders nothing for undefined.
  const { avatar = '', doctorName, departmentName = '', technicalLevelName = '', hospitalName } = doctor;
  return (
    <li>
      <label>
        <CheckBoxWithValue value={isSelected} onChanged={onToggle} />
        {RegExpUtil.isUrl(avatar)
          ? WidgetImage.getImageCircle(avatar, 50)
          : WidgetImage.asset('images/im_patient_default_icon.png', { width: 50, height: 50 })}
        <span className="doctor-picker-texts">
          <strong>{doctorName}</strong>
          <span>{`${departmentName}   ${technicalLevelName}`}</span>
          <span>{hospitalName}</span>
        </span>
      </label>
    </li>
  );
}
