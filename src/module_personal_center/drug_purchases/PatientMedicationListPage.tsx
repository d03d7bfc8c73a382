import { examinationApi } from '@/api_repository';
import type { PatientMedicationListContentDetail } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { PatientFilter } from '@/base_business/care/patients/PatientFilter';
import { RecordsOfPatient } from '@/base_business/care/patients/RecordsOfPatient';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar } from '@/ui_kit';
import { PatientMedicationDetailPage } from './PatientMedicationDetailPage';
import './purchases.css';

/** What patients have bought at pharmacies. */
export function PatientMedicationListPage() {
  const purchases = useRecordList(
    () => new RecordsOfPatient<PatientMedicationListContentDetail>((page, patientId) => examinationApi.drugOrderList(page, patientId)),
  );
  return (
    <div className="page purchases">
      {NvrAppBar.titleAppbar('购药记录')}
      <PatientFilter list={purchases} />
      <PagedListView list={purchases}>{(purchase) => <PurchaseCard key={purchase.id} purchase={purchase} />}</PagedListView>
    </div>
  );
}

function PurchaseCard({ purchase }: { purchase: PatientMedicationListContentDetail }) {
  const { id, patientName, patientSex, patientAge, drugs, createTime } = purchase;
  return (
    <button type="button" className="purchase" onClick={() => nav.openPage(() => <PatientMedicationDetailPage id={id} />)}>
      <span className="purchase-patient">
        <strong>{patientName}</strong>
        <span>{patientSex === 1 ? '男' : '女'}</span>
        <span>{patientAge}岁</span>
      </span>
      <span className="purchase-drugs">
        {drugs.map(({ drugName, specification, drugAmount }, index) => (
          <span key={index}>
            <span>
              {drugName}
              <small>{specification}</small>
            </span>
            <span>x{drugAmount}</span>
          </span>
        ))}
      </span>
      <span className="purchase-foot">
        {TimeUtil.getNowTimeFormatAll(createTime)}
        <span>查看详情</span>
      </span>
    </button>
  );
}
