/*
 * Lets a doctor complete a prescription and sign it, or save it on the way out. The bloc from
 * useDraft holds the diagnoses and lines, the cards and lists below change them in place, and the
 * observer renders the result. Signing submits through the bloc, ends the draft, opens the signing
 * page if the doctor is still here and then tells the other pages to refresh. Leaving asks first
 * and then saves, unless the prescription was rejected.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { accountApi } from '@/api_repository';
import type { MedicineSuggestContentModel } from '@/api_repository/models';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { rejectedPrescription } from '@/base_business/enumerations';
import { MobClickAgentHelper } from '@/base_business/doctor/operation_log/MobClickAgentHelper';
import { operationEvents, type OperationEvent } from '@/base_business/doctor/operation_log/operationEvents';
import { saveAndLeave } from '@/base_business/care/papers/saveAndLeave';
import { DiagnosisCard } from '@/base_business/care/prescriptions/DiagnosisCard';
import { pickDiagnosis } from '@/base_business/care/prescriptions/diagnoses';
import { CommonSingleRefreshEvent, homePageBus, HomePageRefreshEvent, useCommonBus } from '@/base_business/page_parts/refresh/buses';
import { ask } from '@/core/ask';
import { nav, useRoute } from '@/core/navigation';
import { NvrAppBar, ToastUtil, WidgetButton, WidgetDialog } from '@/ui_kit';
import { DoctorCard } from '../paper/DoctorCard';
import { isHerbal } from '../paper/isHerbal';
import { openSigning } from '../paper/openSigning';
import { PaperHead } from '../paper/PaperHead';
import { RpHeading } from '../paper/RpHeading';
import { DrugLines } from './DrugLines';
import { HerbLines } from './HerbLines';
import { MedicineEditAndSignBloc } from './MedicineEditAndSignBloc';

interface Props {
  /** Absent when the server had none to give. */
  prescription?: MedicineSuggestContentModel;
}

/**
 * The editor is a component of its own because its hooks can't be called conditionally; there the
 * prescription is certain to exist.
 */
export function MedicineDetailEditPage({ prescription }: Props) {
  if (prescription) return <PrescriptionEditor prescription={prescription} />;
  return <div className="page prescription-page">{NvrAppBar.getTitleAppBarNormal({ title: '开处方' })}</div>;
}

const events = operationEvents.prescriptionEditor;

const PrescriptionEditor = observer(function PrescriptionEditor({ prescription }: Required<Props>) {
  const route = useRoute();
  const commonBus = useCommonBus();
  // Names the draft by the prescription's id, so each has its own; DrugLines builds the names of
  // its line drafts on it.
  const draftOf = `prescription ${prescription.id}`;
  const { form: bloc, finish } = useDraft({ of: draftOf, create: () => new MedicineEditAndSignBloc(prescription) });
  const { diagnoses, lines } = bloc;
  const isRejected = prescription.status === rejectedPrescription;
  const note = (event: OperationEvent) => MobClickAgentHelper.onEvent(prescription.serviceOrderId ?? 0, 0, event);
  // Runs once per mount, and its answer isn't used here. The void keeps the promise from being
  // returned, since React takes what an effect returns for its cleanup.
  useEffect(() => void ask(() => accountApi.getDoctorAccountInfo()), []);

  const addDiagnosis = async () => {
    note(operationEvents.herbs.processing);
    const diagnosis = await pickDiagnosis();
    // Closing the picker without a choice leaves the list alone.
    if (diagnosis) diagnoses.add(diagnosis);
  };

  const sign = async () => {
    note(events.signature);
    // Stops before anything is sent; without a diagnosis the doctor only sees the complaint.
    if (bloc.complaint) return ToastUtil.show(bloc.complaint);
    const submitted = await bloc.sign();
    // The bloc gives nothing when the doctor has already been told why, so the page and its draft
    // stay for another try.
    if (!submitted) return;
    const { prescription: toSign } = submitted;
    // Who has gone elsewhere finds it in the chat, to be signed there.
    const isAwaited = nav.top === route;
    // isAwaited is read before this call, while this page's route can still be the top one.
    finish();
    // The answer may lack a prescription, hence the optional id.
    if (isAwaited) openSigning(toSign, { pId: toSign?.id });
    void homePageBus.add(new HomePageRefreshEvent());
    void commonBus.add(new CommonSingleRefreshEvent());
  };

  const askToLeave = () =>
    WidgetDialog.showConfirmNormal(
      (dialog) => {
        note(events.cancel);
        dialog.close();
      },
      (dialog) => {
        // The dialog is closed before leave, which may close the page's own route or show a toast.
        note(events.confirm);
        dialog.close();
        leave();
      },
      '您的处方未签名，确定退出？',
    );
  const leave = () => {
    // A rejected prescription is left without being saved or checked, and finish isn't called for
    // its draft. Any other has to be free of complaints before it can be saved, so without a
    // diagnosis the doctor stays on the page.
    if (isRejected) route.close();
    else if (bloc.complaint) ToastUtil.show(bloc.complaint);
    else void saveAndLeave({ paper: '处方', route, save: () => bloc.save(), finish });
  };

  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: isRejected ? '编辑处方' : '开处方', onBackClickCallback: askToLeave })}
      <main className="prescription-body">
        <PaperHead hospital="Nuvarel互联网医院" title="电子处方笺" prescription={prescription} />
        <DiagnosisCard diagnoses={diagnoses.entries} onAdd={() => void addDiagnosis()} onDelete={(key) => diagnoses.remove(key)} />
        <RpHeading isHerbal={isHerbal(prescription)} firstHerb={lines.values[0]} />
        {isHerbal(prescription) ? <HerbLines herbs={lines} /> : <DrugLines lines={lines} draftOf={draftOf} categoryCode={prescription.rpTypeCode} note={note} />}
        <DoctorCard />
        <div className="prescription-submit">{WidgetButton.getBtnOldNormal(() => void sign(), isRejected ? '提交处方' : '处方签名')}</div>
      </main>
    </div>
  );
});
