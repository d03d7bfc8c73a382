import { useState } from 'react';
import type { OrderItemEntity, PatientEntity } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { prescriptionKinds } from '@/base_business/doctor_profile/prescriptionKinds';
import { PrescriptionType } from '@/base_business/enumerations';
import { nav } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { MedicineSuggest } from '../drug_line/MedicineSuggest';
import { TabPrescriptionAddChineseMedicinePage } from '../herbal/TabPrescriptionAddChineseMedicinePage';

export interface PrescribingArguments {
  patientEntity: PatientEntity;
  orderItemEntity: OrderItemEntity;
}

/** Starts a prescription in a consultation, with a tab for each kind that the doctor may prescribe. */
export function PagePrescriptionAddMedicine({ patientEntity: patient, orderItemEntity: order }: PrescribingArguments) {
  const [kinds] = useState(() => {
    const types = DoctorHelper.getPrescriptionType();
    return prescriptionKinds.filter(({ type }) => types.includes(type));
  });
  const [selected, setSelected] = useState(0);

  const openTemplates = () => {
    const kind = kinds[selected];
    if (!kind) return;
    const { patientAccountId = 0, patientId = 0 } = patient;
    void nav.push('/pageMyRpBox', { patientAccountId, patientId, serviceOrderId: order.id ?? 0, type: 1, cateCode: kind.categoryCode });
  };
  const tabs = kinds.map(({ type, tabLabel }) => {
    const isHerbal = type === PrescriptionType.chinese_medicine;
    const page = isHerbal ? (
      <TabPrescriptionAddChineseMedicinePage patient={patient} order={order} />
    ) : (
      <MedicineSuggest patient={patient} order={order} type={type} />
    );
    return { label: tabLabel, page };
  });

  return (
    <div className="prescription-page">
      {NvrAppBar.getTitleAppBarNormalRight(openTemplates, '常用处方', '开处方')}
      <TabPages tabs={tabs} onSelected={setSelected} />
    </div>
  );
}
