import { useState } from 'react';
import { examinationApi } from '@/api_repository';
import type { PatientEntity, PatientMedicationListContentDetail } from '@/api_repository/models';
import { PagedListView } from '@/base_business/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { CommonListItem, NvrAppBar } from '@/ui_kit';
import { PatientMedicationDetailPage } from './PatientMedicationDetailPage';
import './purchases.css';

/** What patients have bought at pharmacies. */
export function PatientMedicationListPage() {
  const [patient, setPatient] = useState<PatientEntity>();
  /** Coming back without a choice shows everybody again. */
  const choosePatient = async () => setPatient(await nav.push<PatientEntity>('/patientListWithSelectPage'));
  return (
    <div className="page purchases">
      {NvrAppBar.titleAppbar('购药记录')}
      <div className="purchases-patient">
        {CommonListItem.listItemWithSelect(patient?.patientName ?? '请选择', '受检人', {
          onTap: () => void choosePatient(),
          showRedDot: false,
          textAlignment: 'right',
        })}
      </div>
      <Purchases key={patient?.patientId} patientId={patient?.patientId} />
    </div>
  );
}

function Purchases({ patientId }: { patientId?: number }) {
  const purchases = useRecordList(
    () => new RecordList<PatientMedicationListContentDetail>((page) => examinationApi.drugOrderList(page, patientId)),
  );
  return <PagedListView list={purchases}>{(purchase) => <PurchaseCard key={purchase.id} purchase={purchase} />}</PagedListView>;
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
