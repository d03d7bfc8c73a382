/*
 * Carries out the steps of putting a plan together that need a page, a dialog or the server. Each
 * function waits for the doctor's choice and changes the plan only afterwards, so backing out of a
 * choice leaves the plan as it was before that step. Diagnoses, drugs and the doctor's own
 * templates can each bring up templates of the platform, and a chosen one goes through
 * `applySystemTemplate`, which asks before it replaces another. `submit` ends the work: it creates
 * the prescription, notes it as unsent and opens it for signing.
 */
import {
  CommonRpBodyItemModel,
  CommonSystemRpBodyItemModel,
  type MedicineSearchItemModel,
  type MedicineSuggestModel,
  type PatientEntity,
} from '@/api_repository/models';
import { pickDiagnosis } from '@/base_business/care/prescriptions/diagnoses';
import { draftOfLine, forgetLine } from '@/base_business/care/prescriptions/drug_line/lineDrafts';
import { unsentPlans } from '@/base_business/care/prescriptions/unsentPlans';
import { rejectedPrescription, signedPrescription } from '@/base_business/enumerations';
import { HtmlProtocolHelper } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { turnTo } from '@/base_business/forms/drafts/turnTo';
import type { Keyed } from '@/core/list';
import { nav } from '@/core/navigation';
import { CommonDialog, ToastUtil } from '@/ui_kit';
import { agrees } from '@/ui_kit/dialogs/askFirst';
import { MedicineEditDialog } from '../sheets/MedicineEditDialog';
import { SystemRpSelectDialog } from '../sheets/SystemRpSelectDialog';
import type { IpmIllnessPlanningBloc, OwnTemplate, SystemTemplate } from './IpmIllnessPlanningBloc';

type Plan = IpmIllnessPlanningBloc;
type Line = MedicineSearchItemModel;

const mostDrugs = 5;
const sheet = { closesOnTapOutside: false };

/** `clear` is for a doctor who wants nothing of the former patient's plan. */
export async function choosePatient(plan: Plan, clear: () => void): Promise<void> {
  const patient = await nav.push<PatientEntity>('/patientListWithSelectPage');
  // The patient is set last, after `turnTo` has agreed; otherwise the plan keeps the former one.
  if (patient && (await turnTo(patient, plan, clear))) plan.set({ patient });
}

export async function addDiagnosis(plan: Plan): Promise<void> {
  const diagnosis = await pickDiagnosis();
  if (!diagnosis) return;
  if (plan.diagnoses.values.some(({ diseaseDesc }) => diseaseDesc === diagnosis.diseaseDesc)) return ToastUtil.show('诊断重复');
  // The diagnosis is in the plan by now, unless the server couldn't be asked, and it stays when
  // the doctor takes no template. A chosen template replaces all diagnoses with its own.
  const chosen = await chooseTemplate(await plan.addDiagnosis(diagnosis));
  if (chosen) await applySystemTemplate(plan, chosen);
}

/** The medicine box gives whatever the doctor taps there. */
export async function pickFromBox(plan: Plan): Promise<void> {
  const shown = { selectedTabIndex: 1, isEnableItemClick: true, isHiddenMedicineTab: true };
  const picked = await nav.push<SystemTemplate | OwnTemplate | Line>('/pageMyMedicineHome', shown);
  // The kind is told by class, so the result has to be a model instance and not a plain object.
  // Whatever is no template counts as a drug.
  if (picked instanceof CommonSystemRpBodyItemModel) await applySystemTemplate(plan, picked);
  else if (picked instanceof CommonRpBodyItemModel) await applyOwnTemplate(plan, picked);
  else if (picked) await addDrug(plan, picked);
}

async function applySystemTemplate(plan: Plan, template: SystemTemplate): Promise<void> {
  if (await mayReplaceTemplate(plan)) plan.applySystemTemplate(template);
}

/** The platform may have a plan with the same drugs, which brings its services along. */
async function applyOwnTemplate(plan: Plan, template: OwnTemplate): Promise<void> {
  if (!(await mayReplaceTemplate(plan))) return;
  const offered = await plan.templatesLike(template);
  // Undefined means that the server couldn't be asked, and the plan stays untouched. An empty list
  // goes on: nothing is chosen, and the doctor's own template is applied.
  if (!offered) return;
  const chosen = await chooseTemplate(offered);
  if (chosen) await applySystemTemplate(plan, chosen);
  else plan.applyOwnTemplate(template);
}

async function addDrug(plan: Plan, drug: Line): Promise<void> {
  const { allDrugs } = plan;
  // Template lines and single drugs count together: with 3 lines and 2 drugs another one is
  // refused, before the server is asked.
  if (allDrugs.length >= mostDrugs) return ToastUtil.show(`最多添加${mostDrugs}个药品`);
  if (allDrugs.some(({ drugId }) => drugId === drug.drugId)) return ToastUtil.show('添加药品已存在，请勿重复添加');
  if (allDrugs.some(({ categoryCode }) => categoryCode !== drug.categoryCode)) return ToastUtil.show('请选择同一种药品分类的药品！');
  const offered = await plan.templatesWith(drug);
  if (!offered) return;
  const chosen = await chooseTemplate(offered);
  // The template takes the place of the drug, which isn't added by itself; applying it also clears
  // the drugs added one by one.
  if (chosen) return applySystemTemplate(plan, chosen);
  const line = await askForDose(plan, drug);
  if (line) plan.drugs.add(line);
}

export async function editLine(plan: Plan, { key, value }: Keyed<Line>): Promise<void> {
  const line = await askForDose(plan, value);
  // The key still finds the line after the wait for the dialog, and the new dose takes its place.
  if (line) plan.lines.replace(key, line);
}

export function removeLine(plan: Plan, { key, value }: Keyed<Line>): void {
  // Has to come before the removal. The name of the draft contains the template's id, and the last
  // line takes the template along: "plan/patient 5 template 8" would turn into "plan/patient 5
  // template undefined", and the line's draft would no longer be found under it.
  forgetLine(plan.draftOfDrugs, value);
  plan.removeLine(key);
}

export async function editHerbs(plan: Plan): Promise<void> {
  const args = { prescriptionType: 2, medicineDataList: plan.lines.values, draftOf: plan.draftOfDrugs };
  const herbs = await nav.push<Line[]>('/page_medicine_chinese_add', args);
  // Herbs are replaced as a whole list; leaving the page without a result keeps the lines.
  if (herbs) plan.lines.reset(herbs);
}

/** `onCreated` hears that the server has the plan as it stands. */
export async function submit(plan: Plan, onCreated: () => void): Promise<void> {
  const { patient, diagnoses, drugs, hasTemplate } = plan;
  if (!patient) return ToastUtil.show('请选择患者');
  if (diagnoses.length === 0) return ToastUtil.show('请添加诊断');
  if (!hasTemplate && drugs.length === 0) return ToastUtil.show('请添加模板或药品');
  const isWaiting = unsentPlans.all.some(({ patientId }) => patientId === patient.patientId);
  if (isWaiting && !(await agrees(`${patient.patientName}已有未发送的处方，仍要另外生成？`))) return;
  // Noted before the request, to tell afterwards whether the doctor is still on the same page.
  const page = nav.top;
  const answer = await plan.create();
  if (!answer) return;
  if (!answer.data) return ToastUtil.show('暂时无法签名，请稍后重试');
  // Only reached with a prescription in hand, so the draft outlives each failure above. `patient`
  // was read from the plan at the start and doesn't depend on what this call does to the form.
  onCreated();
  unsentPlans.add({ id: answer.data.id, patientId: patient.patientId });
  // Who has gone elsewhere finds it in the list of unsent plans.
  if (nav.top === page) openToSign(answer);
}

const openToSign = (entity: MedicineSuggestModel) => void nav.push('/page_medicine_to_sign', { type: 1, entity });

/** Goes on where the doctor has left it: the server's page of a signed prescription sends it, or has a rejected one corrected. */
export function openPlan(answer: MedicineSuggestModel): void {
  if (!answer.data) return ToastUtil.show('处方已失效');
  const { id, status = 0 } = answer.data;
  if (![...signedPrescription, rejectedPrescription].includes(status)) return openToSign(answer);
  void nav.push('/page_web_view', { title: '处方详情', url: HtmlProtocolHelper.getIllnessPlanPrescriptionCheckResult(id, id) });
}

function askForDose({ draftOfDrugs, allDrugs }: Plan, line: Line): Promise<Line | undefined> {
  return nav.openDialog<Line>(() => <MedicineEditDialog line={line} draftOf={draftOfLine(draftOfDrugs, line, allDrugs)} />, sheet).result;
}

async function chooseTemplate(offered: SystemTemplate[] | undefined): Promise<SystemTemplate | undefined> {
  // Undefined stands for a failed request, an empty offer and a dialog closed without a choice
  // alike. Callers that must tell the first apart check `offered` themselves.
  if (!offered?.length) return undefined;
  return nav.openDialog<SystemTemplate>(() => <SystemRpSelectDialog templates={offered} />, sheet).result;
}

async function mayReplaceTemplate({ hasTemplate }: Plan): Promise<boolean> {
  if (!hasTemplate) return true;
  // `question` is read inside its own dialog, but only when the doctor confirms, and by then it
  // has been assigned.
  const question = nav.openDialog<boolean>(() =>
    CommonDialog.confirmDialog(() => question.close(true), { tip: '使用模板会覆盖当前模板，确认使用？' }),
  );
  // A dialog closed without an answer counts as a no, and the current template stays.
  return (await question.result) ?? false;
}
