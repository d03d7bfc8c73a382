/*
 * Shows the patients in a list and hands the tapped one back to whoever opened the page. The list
 * object holds the records and the loading status; RefreshList asks it for more while there is
 * more, and a failed load puts a retry below the rows that are already there.
 */
import { observer } from 'mobx-react-lite';
import type { PatientEntity } from '@/api_repository/models';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { LongList, NvrAppBar, RefreshList } from '@/ui_kit';
import { PatientList } from '../PatientList';
import { PatientRow } from '../PatientRow';

/** Closes with the patient that the doctor taps. */
export const PagePatientListWithSelect = observer(function PagePatientListWithSelect() {
  // The type argument is what the page closes with, so the opener gets the whole patient and not
  // just an id.
  const page = useRoute<PatientEntity>();
  const list = useRecordList(() => new PatientList(), { loading: true });

  return (
    <div className="page">
      {NvrAppBar.titleAppbar('就诊人')}
      <RefreshList list={{ loadMore: list.loadMore, hasMore: list.hasMore }}>
        <LongList items={list.patients} rowHeight={68}>
          {(patient) => <PatientRow patient={patient} onTap={() => page.close(patient)} />}
        </LongList>
        {list.status === 'failed' && <PageCommonRetry onRetry={() => void overlay.during(list.refresh())} />}
      </RefreshList>
    </div>
  );
});
