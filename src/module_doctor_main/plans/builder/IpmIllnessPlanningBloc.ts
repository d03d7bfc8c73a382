import { action, makeObservable } from 'mobx';
import { illnessPlan, PrescriptionManagerRepository } from '@/api_repository';
import {
  CommonRpBodyItemModel,
  CommonSystemRpBodyItemModel,
  IllnessSearchItemModel,
  MedicineSearchItemModel,
  PatientEntity,
  type CommonSystemRpModel,
  type MedicineSuggestModel,
} from '@/api_repository/models';
import { withoutPapers } from '@/base_business/care/patients/withoutPapers';
import { Form } from '@/base_business/forms/drafts/Form';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ask } from '@/core/ask';
import { KeyedList } from '@/core/list';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';

export type SystemTemplate = CommonSystemRpBodyItemModel;
export type OwnTemplate = CommonRpBodyItemModel;

const repository = new PrescriptionManagerRepository();

/** A disease-management plan while the doctor puts it together. What it was made from stays as it was. */
export class IpmIllnessPlanningBloc extends Form<IpmIllnessPlanningBloc> {
  patient: PatientEntity | undefined;
  readonly diagnoses = new KeyedList<IllnessSearchItemModel>();
  /** A plan follows one template at most, of the platform's or of the doctor's own. */
  systemTemplate: SystemTemplate | undefined;
  ownTemplate: OwnTemplate | undefined;
  /** The drugs of the template, as the doctor has changed them. */
  readonly lines = new KeyedList<MedicineSearchItemModel>();
  /** Drugs that he added one by one. */
  readonly drugs = new KeyedList<MedicineSearchItemModel>();
  /** Whether the management services come with the plan. */
  isManaged = false;
  isSavedAsTemplate = false;
  readonly note = new TextEditingController();

  constructor() {
    super();
    this.hold(['isManaged', 'isSavedAsTemplate', 'note'], {
      patient: PatientEntity,
      diagnoses: IllnessSearchItemModel,
      systemTemplate: CommonSystemRpBodyItemModel,
      ownTemplate: CommonRpBodyItemModel,
      lines: MedicineSearchItemModel,
      drugs: MedicineSearchItemModel,
    });
    makeObservable(this, { applySystemTemplate: action, applyOwnTemplate: action, removeDiagnosis: action, removeLine: action });
  }

  get allDrugs(): MedicineSearchItemModel[] {
    return [...this.drugs.values, ...this.lines.values];
  }

  get hasTemplate(): boolean {
    return !!this.systemTemplate || !!this.ownTemplate;
  }

  get isAboutPatient(): boolean {
    return this.diagnoses.length > 0 || this.hasTemplate || this.drugs.length > 0 || !!this.note.text;
  }

  override get content(): Record<string, unknown> {
    return { ...super.content, patient: this.patient && withoutPapers(this.patient) };
  }

  /** For the pages that change its drugs: theirs are for this patient and template alone. */
  get draftOfDrugs(): string {
    const template = this.systemTemplate ?? this.ownTemplate;
    return `plan/patient ${this.patient?.patientId} template ${template?.id}`;
  }

  /** Gives the platform's templates for it; nothing, and no diagnosis either, when the server can't be asked. */
  async addDiagnosis(diagnosis: IllnessSearchItemModel): Promise<SystemTemplate[] | undefined> {
    const offered = await offers(() => repository.prescriptionTemplateSystemListByIllnessName(diagnosis.diseaseDesc ?? ''));
    if (offered) this.diagnoses.add(diagnosis);
    return offered;
  }

  /** The platform's templates with the same drugs. */
  templatesLike({ id = 0 }: OwnTemplate): Promise<SystemTemplate[] | undefined> {
    return offers(() => repository.prescriptionTemplateSystemListByTemplateId(id));
  }

  templatesWith({ drugId = 0 }: MedicineSearchItemModel): Promise<SystemTemplate[] | undefined> {
    return offers(() => repository.prescriptionTemplateSystemListByDrugIds([drugId]));
  }

  applySystemTemplate(template: SystemTemplate): void {
    this.start(template);
    this.systemTemplate = template;
    this.isManaged = true;
  }

  applyOwnTemplate(template: OwnTemplate): void {
    this.start(template);
    this.ownTemplate = template;
  }

  /** A template goes with the illness that it is for; one of the doctor's own only with the last diagnosis. */
  removeDiagnosis(key: number): void {
    const code = this.diagnoses.entries.find((entry) => entry.key === key)?.value.diseaseCode;
    this.diagnoses.remove(key);
    const isItsIllness = this.systemTemplate
      ? this.systemTemplate.diseaseCode === code
      : this.diagnoses.length === 0 && this.ownTemplate?.diseaseRespList?.[0]?.diseaseCode === code;
    if (isItsIllness) this.dropTemplate();
  }

  /** With its last drug a template goes, and with it the illness that it is for. */
  removeLine(key: number): void {
    this.lines.remove(key);
    if (this.lines.length > 0) return;
    if (this.systemTemplate) {
      const code = this.systemTemplate.diseaseRespList?.[0]?.diseaseCode;
      const illness = this.diagnoses.entries.findLast(({ value }) => value.diseaseCode === code);
      if (illness) this.diagnoses.remove(illness.key);
    } else this.diagnoses.reset([]);
    this.dropTemplate();
  }

  /** Gives the plan's prescription, which the doctor has to sign; the plan stays for another try, or for another patient. */
  async create(): Promise<MedicineSuggestModel | undefined> {
    const { plan } = this;
    const sent = await sendOnce({
      name: `plan for patient ${plan.patientId}`,
      content: plan,
      send: () => repository.cdmCreate(plan),
    });
    return sent?.answer;
  }

  private get plan() {
    const lines = { drugTemplateRespList: this.lines.values };
    return illnessPlan({
      patient: this.patient,
      diagnoses: this.diagnoses.values,
      drugs: this.drugs.values,
      systemTemplate: this.systemTemplate && { id: this.systemTemplate.id, ...lines },
      ownTemplate: this.ownTemplate && lines,
      description: this.note.text,
      managed: this.isManaged,
      saveAsTemplate: this.isSavedAsTemplate,
    });
  }

  private start({ diseaseRespList = [], drugTemplateRespList = [] }: SystemTemplate | OwnTemplate): void {
    this.dropTemplate();
    this.diagnoses.reset(diseaseRespList);
    this.drugs.reset([]);
    this.lines.reset(drugTemplateRespList);
  }

  private dropTemplate(): void {
    this.systemTemplate = undefined;
    this.ownTemplate = undefined;
    this.lines.reset([]);
  }
}

async function offers(call: () => Promise<CommonSystemRpModel>): Promise<SystemTemplate[] | undefined> {
  const answer = await ask(call, { loading: true });
  return answer && (answer.data?.data ?? []);
}
