/*
 * Lists rejected prescriptions page by page, one card for each. The record list fetches through
 * prescriptionApi.getList, and PagedListView draws what it holds.
 */
import { prescriptionApi } from '@/api_repository';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { useCommonBus, useRefresh } from '@/base_business/page_parts/refresh/buses';
import { RecordList } from '@/core/list';
import { NvrAppBar } from '@/ui_kit';
import { RejectedCard } from './RejectedCard';

/** The doctor's prescriptions that the pharmacist has sent back. */
export function PagePrescriptionServiceListTabReject() {
  const rejected = useRecordList(() => new RecordList((page) => prescriptionApi.getList(page)));
  // A signal on the common bus reloads the list, so a page that changes a prescription need not
  // know about this one.
  useRefresh(useCommonBus(), () => void rejected.refresh());
  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '处方服务' })}
      <PagedListView list={rejected}>{(prescription) => <RejectedCard key={prescription.id} prescription={prescription} />}</PagedListView>
    </div>
  );
}
