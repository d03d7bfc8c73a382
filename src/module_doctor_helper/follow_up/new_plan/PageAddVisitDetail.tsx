/*
 * Builds a follow-up plan on one page, with a single controller from useDraft as the shared state
 * of all cards. The frequency picks the schedule editor, the chosen form supplies the preview, and
 * saving hands everything to the controller. The available forms are loaded when the page mounts
 * and, if there are none by then, again when the doctor asks for them.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { PatientEntity, VisitTypeModel } from '@/api_repository/models';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { WebView } from '@/base_business/web/view/WebView';
import { CommonStrings } from '@/core/config';
import { CommonButton, CommonRadio, hideKeyboard, KeyboardConfig, NvrAppBar, WidgetDialog, WidgetImage } from '@/ui_kit';
import { CardTitle } from '../form_parts/CardTitle';
import { PatientsCard } from '../form_parts/PatientsCard';
import { FixedInterval } from './FixedInterval';
import { OwnDates } from './OwnDates';
import { SingleVisit } from './SingleVisit';
import { frequency, VisitAddDetailController } from './VisitAddDetailController';
import '../follow-up.css';
import './new-plan.css';

/**
 * The same table feeds the radio buttons and the choice of the editor, so a new frequency needs
 * just one more row here.
 */
const frequencies = [
  { value: frequency.once, label: '单次随访', Schedule: SingleVisit },
  { value: frequency.fixedInterval, label: '多次随访（固定间隔）', Schedule: FixedInterval },
  { value: frequency.ownDates, label: '多次随访（自定义）', Schedule: OwnDates },
];

interface Props {
  visitType: VisitTypeModel;
  /** Whom the doctor has come from. */
  patient?: PatientEntity;
}

/** Plans follow-ups of one kind: for whom, when, and with which form. */
export const PageAddVisitDetail = observer(function PageAddVisitDetail({ visitType, patient }: Props) {
  // The draft's name holds the visit type and, if there is one, the patient: type 601 opened from
  // patient 7 gives "follow-up plan 601 for patient 7", opened without a patient "follow-up plan
  // 601".
  const { form: plan, leave, finish } = useDraft({
    of: `follow-up plan ${visitType.id}${patient ? ` for patient ${patient.patientId}` : ''}`,
    create: () => new VisitAddDetailController(visitType, patient),
  });
  // An effect may return only a cleanup function or nothing, so void drops the promise.
  useEffect(() => void plan.getVisitFormList(), [plan]);
  // Every frequencyType needs its row in the table: for an unknown value find gives undefined and
  // this line throws.
  const { Schedule } = frequencies.find(({ value }) => value === plan.frequencyType)!;

  // The page is left only when addVisit reports success; otherwise the entries stay for another
  // attempt.
  const save = async () => {
    if (await plan.addVisit()) finish();
  };
  // The preview is keyed by its address, so another form mounts a new WebView instead of handing a
  // new initialUrl to the one already open.
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('新增随访', { leftCallback: leave })}
      <main className="page-cards">
        <PatientsCard patients={plan.patients} />
        <section className="follow-up-card">
          <CardTitle title="随访管理类型" />
          <p className="new-plan-type">{visitType.name}</p>
        </section>
        <section className="follow-up-card">
          <CardTitle title="随访信息" />
          <div className="new-plan-radios" role="radiogroup" aria-label="随访信息">
            {frequencies.map(({ value, label }) => (
              <CommonRadio key={value} value={value} groupValue={plan.frequencyType} label={label} onChanged={(frequencyType) => plan.set({ frequencyType })} />
            ))}
          </div>
          <div className="new-plan-schedule">
            <Schedule plan={plan} />
          </div>
        </section>
        <section className="follow-up-card">
          <CardTitle title="随访内容">
            <button type="button" className="new-plan-form" onClick={() => void chooseForm(plan)}>
              {CommonStrings.shortString(plan.selectedForm ? (plan.selectedForm.formName ?? '') : '请选择')}
              {WidgetImage.asset('images/common_select_down.png')}
            </button>
          </CardTitle>
        </section>
        {plan.formPreviewUrl && (
          <div className="new-plan-preview">
            <WebView key={plan.formPreviewUrl} initialUrl={plan.formPreviewUrl} />
          </div>
        )}
      </main>
      {CommonButton.bottomButton(() => void save())}
      {KeyboardConfig.buildDoneForIOSConfig()}
    </div>
  );
});

async function chooseForm(plan: VisitAddDetailController): Promise<void> {
  hideKeyboard();
  // They may have failed to load with the page.
  if (plan.forms.length === 0) await plan.getVisitFormList();
  // Read only after the wait, so that freshly loaded forms are seen. The names keep the order of
  // the forms, which lets the index find the right one even if two share a name.
  const { forms, selectedForm } = plan;
  WidgetDialog.genBottomSelectDialog(
    forms.map(({ formName = '' }) => formName),
    { selected: selectedForm?.formName, indexCallback: (index) => plan.set({ selectedForm: forms[index] }) },
  );
}
