import { useState } from 'react';
import type { OrderItemEntity, PatientEntity } from '@/api_repository/models';
import { useResumable } from '@/base_business/drafts/useResumable';
import { doctorsKinds } from '@/base_business/doctor_profile/doctorProfile';
import { PrescriptionType } from '@/base_business/enumerations';
import { nav, useRoute } from '@/core/navigation';
import { TitleWidget } from '@/ui_kit';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { MedicineSuggest } from '../drug_line/MedicineSuggest';
import { HerbalForm } from '../herbal/HerbalForm';
import { TabPrescriptionAddChineseMedicinePage } from '../herbal/TabPrescriptionAddChineseMedicinePage';

export interface PrescribingArguments {
  patientEntity: PatientEntity;
  orderItemEntity: OrderItemEntity;
}

/** Starts a prescription in a consultation, with a tab for each kind that the doctor may prescribe. */
export function PagePrescriptionAddMedicine({ patientEntity: patient, orderItemEntity: order }: PrescribingArguments) {
  const route = useRoute();
  const [kinds] = useState(doctorsKinds);
  const herbs = useResumable(`herbs ${patient.patientId} ${patient.serviceOrderId}`, () => new HerbalForm());
  const [selected, setSelected] = useState(0);

  const openTemplates = async () => {
    const kind = kinds[selected];
    if (!kind) return;
    const { patientAccountId = 0, patientId = 0 } = patient;
    const consultation = { patientAccountId, patientId, serviceOrderId: order.id ?? 0 };
    const written = await nav.push('/pageMyRpBox', { ...consultation, type: 1, cateCode: kind.categoryCode });
    if (written === undefined) return;
    // Herbs that were put together here wait until that prescription is done.
    if (herbs.isChanged) void nav.push('/page_medicine_detail_edit', written);
    else void nav.replace('/page_medicine_detail_edit', written, route);
  };
  const tabs = kinds.map(({ type, tabLabel }) => {
    const isHerbal = type === PrescriptionType.chinese_medicine;
    const page = isHerbal ? (
      <TabPrescriptionAddChineseMedicinePage patient={patient} order={order} form={herbs} />
    ) : (
      <MedicineSuggest patient={patient} order={order} type={type} />
    );
    return { label: tabLabel, page };
  });

  return (
    <div className="prescription-page">
      <TitleWidget title="开处方" rightText="常用处方" rightCallback={() => void openTemplates()} onBackClickCallback={() => nav.back()} />
      <TabPages tabs={tabs} onSelected={setSelected} />
    </div>
  );
}
