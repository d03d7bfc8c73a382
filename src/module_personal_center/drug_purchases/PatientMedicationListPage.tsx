/*
 * Lists what patients have bought, a page at a time. The filter and the list view are given the
 * same RecordsOfPatient object, so a patient chosen in the one decides what the other shows. Each
 * record is recast into the props of a DrugOrderCard, and a tap opens the detail page, which gets
 * only the id and loads the rest itself.
 */
import { examinationApi } from '@/api_repository';
import type { PatientMedicationListContentDetail } from '@/api_repository/models';
import { DrugOrderCard } from '@/base_business/care/order_lists/DrugOrderCard';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { PatientFilter } from '@/base_business/care/patients/PatientFilter';
import { RecordsOfPatient } from '@/base_business/care/patients/RecordsOfPatient';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar } from '@/ui_kit';
import { PatientMedicationDetailPage } from './PatientMedicationDetailPage';

/** What patients have bought at pharmacies. */
export function PatientMedicationListPage() {
  // The list supplies both the page and the patient; a request that left out `patientId` would
  // make the filter useless.
  const purchases = useRecordList(
    () => new RecordsOfPatient<PatientMedicationListContentDetail>((page, patientId) => examinationApi.drugOrderList(page, patientId)),
  );
  // Sex 1 is drawn as male and any other value, a missing one too, as not male. Each record needs
  // its `drugs`, be it an empty array, since they are mapped without a default.
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('购药记录')}
      <PatientFilter list={purchases} />
      <PagedListView list={purchases}>
        {({ id, patientName, patientSex, patientAge, drugs, createTime }) => (
          <DrugOrderCard
            key={id}
            patientName={patientName}
            isMale={patientSex === 1}
            patientAge={patientAge}
            drugs={drugs.map(({ drugName, specification, drugAmount }) => ({ name: drugName, note: specification, amount: drugAmount }))}
            time={TimeUtil.getNowTimeFormatAll(createTime)}
            action={<span className="drug-order-open">查看详情</span>}
            onTap={() => nav.openPage(() => <PatientMedicationDetailPage id={id} />)}
          />
        )}
      </PagedListView>
    </div>
  );
}
