/*
 * Lets the doctor begin a prescription on one tab per kind, or take one from the templates. All
 * tabs keep their input in one StartedForms draft. A submitted tab goes through create, which
 * starts the prescription, clears that tab's form and hands the result to edit; a template comes
 * to edit straight from its own page. What edit does depends on whether this page is still on top
 * and whether the draft holds other changes.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PrescriptionManagerRepository } from '@/api_repository';
import type { MedicineSearchItemModel, OrderItemEntity, PatientEntity } from '@/api_repository/models';
import { doctorsKinds } from '@/base_business/doctor/profile/doctorProfile';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import type { PrescriptionType } from '@/base_business/enumerations';
import { nav, useRoute } from '@/core/navigation';
import { TitleWidget } from '@/ui_kit';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { MedicineSuggest } from '../drug_line/MedicineSuggest';
import { writtenText } from '../editor/writtenText';
import { TabPrescriptionAddChineseMedicinePage } from '../herbal/TabPrescriptionAddChineseMedicinePage';
import { StartedForms } from './StartedForms';
import { startPrescription } from './startPrescription';

export interface PrescribingArguments {
  patientEntity: PatientEntity;
  orderItemEntity: OrderItemEntity;
}

/** Starts a prescription in a consultation, with a tab for each kind that the doctor may prescribe. */
export const PagePrescriptionAddMedicine = observer(function PagePrescriptionAddMedicine(args: PrescribingArguments) {
  const { patientEntity: patient, orderItemEntity: order } = args;
  const { patientAccountId = 0, patientId = 0, serviceOrderId = 0 } = patient;
  const route = useRoute();
  // Kept from the first render, so that the index in selected goes on meaning the same kind.
  const [kinds] = useState(doctorsKinds);
  // The key names both patient and order, so the same patient has a separate draft in another
  // order.
  const { form: forms, isChanged, leave, forget } = useDraft({
    of: `prescribing for patient ${patientId} in order ${serviceOrderId}`,
    create: () => new StartedForms(),
  });
  const [selected, setSelected] = useState(0);

  /** The editor takes the page's place, unless the doctor has begun something else here. */
  const edit = (prescription: unknown) => {
    // Who has gone elsewhere finds it in the chat.
    if (nav.top !== route) {
      // Nothing is opened over the page the doctor is on now; this one closes only if no other
      // input would be lost.
      if (!isChanged()) route.close();
      return;
    }
    // Input on another tab keeps this page alive beneath the editor.
    if (isChanged()) {
      void nav.push('/page_medicine_detail_edit', prescription);
      return;
    }
    // Nothing is left to keep, so the draft goes together with the page.
    forget();
    void nav.replace('/page_medicine_detail_edit', prescription, route);
  };
  const create = async (type: PrescriptionType, list: MedicineSearchItemModel[]) => {
    const started = await startPrescription({
      serviceOrderId,
      text: writtenText([], list),
      // Passed as a function, so the request is not sent until startPrescription calls it.
      create: () => new PrescriptionManagerRepository().create({ serviceOrderId, patientAccountId, patientId, list }),
    });
    // Without a result the form keeps its lines, and the doctor can submit them again.
    if (!started) return;
    // Has to come before edit, which would otherwise take the lines just submitted for unfinished
    // input and keep this page open.
    forms.clear(type);
    edit(started.prescription ?? '');
  };
  const openTemplates = async () => {
    const kind = kinds[selected];
    if (!kind) return;
    const consultation = { patientAccountId, patientId, serviceOrderId: order.id ?? 0 };
    const written = await nav.push('/pageMyRpBox', { ...consultation, type: 1, cateCode: kind.categoryCode });
    // Coming back from the templates without a prescription gives undefined and changes nothing.
    if (written !== undefined) edit(written);
  };

  const tabs = kinds.map(({ type, tabLabel }) => {
    // A kind without a form among the drugs is the herbal one, which has its own form and tab.
    const form = forms.drugs.get(type);
    const onCreate = (lines: MedicineSearchItemModel[]) => void create(type, lines);
    const page = form ? (
      <MedicineSuggest order={order} type={type} form={form} onCreate={onCreate} />
    ) : (
      <TabPrescriptionAddChineseMedicinePage order={order} form={forms.herbs} onCreate={onCreate} />
    );
    return { label: tabLabel, page };
  });

  return (
    <div className="page prescription-page">
      <TitleWidget title="开处方" rightText="常用处方" rightCallback={() => void openTemplates()} onBackClickCallback={leave} />
      <TabPages tabs={tabs} onSelected={setSelected} />
    </div>
  );
});
