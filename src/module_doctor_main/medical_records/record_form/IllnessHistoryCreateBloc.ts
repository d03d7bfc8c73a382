import { action, makeObservable, observableRef } from 'mobx';
import { IllnessHistoryRepository, orderApi } from '@/api_repository';
import {
  IllnessDocumentBodyModel,
  IllnessDocumentTemplateItemBodyModel,
  IllnessDocumentTemplateListBodyModel,
  IllnessEditModel,
  IllnessEditModelBody,
  IllnessHistoryForm,
  type IllnessHistoryModel,
  type OrderItemEntity,
} from '@/api_repository/models';
import { FormDraft } from '@/base_business/drafts/FormDraft';
import { signedByServer } from '@/base_business/signing/signedByServer';
import { ask, type Answer } from '@/core/ask';
import { stringifyJson } from '@/core/records';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { textKeys, type RecordText } from '../recordTexts';

interface Diagnosis {
  name: string;
  id: string;
}

interface TemplateField {
  field: IllnessDocumentTemplateItemBodyModel;
  value: TextEditingController;
}

const signedState = 2;

export const isRequired = ({ require = 1 }: IllnessDocumentTemplateItemBodyModel): boolean => require === 1;

/**
 * A medical record while the doctor writes it. Until the server has it, what he has changed is also kept on the phone, and
 * comes back when he opens the record of this order again; only `discard` gives it up.
 */
export class IllnessHistoryCreateBloc {
  readonly isCustom: boolean;
  readonly texts: Readonly<Record<RecordText, TextEditingController>>;
  readonly templateFields: readonly TemplateField[];
  diagnosis: Diagnosis;
  #caseHistoryId: number;
  /** An attempt that failed, now or before the record was opened again, may have reached the server all the same. */
  #mayBeStored = false;
  /** What was last handed to the signature. */
  #submitted = '';
  #isSigned = false;
  readonly #untouched: string;
  readonly #draft: FormDraft<IllnessDocumentBodyModel>;
  readonly #stopKeeping: () => void;

  constructor(
    private readonly record: IllnessDocumentBodyModel,
    private readonly order?: OrderItemEntity,
  ) {
    this.isCustom = record.emrType === 'CUSTOM';
    this.texts = Object.fromEntries(textKeys.map((key) => [key, new TextEditingController(record[key])])) as typeof this.texts;
    this.templateFields = (record.template?.templateFields ?? []).map((field) => ({ field, value: new TextEditingController(field.value) }));
    this.diagnosis = { name: record.diagnose ?? '', id: record.diagnoseId ?? '' };
    this.#caseHistoryId = order?.caseHistoryId ?? 0;
    makeObservable(this, { diagnosis: observableRef, setDiagnosis: action });
    this.#draft = new FormDraft<IllnessDocumentBodyModel>(`medical_record_${order?.id ?? 0}`, IllnessDocumentBodyModel);
    this.#untouched = this.contents;
    this.restore();
    this.#stopKeeping = this.#draft.follow(() => this.changes);
  }

  close(): void {
    this.#stopKeeping();
  }

  setDiagnosis(diagnosis: Diagnosis): void {
    this.diagnosis = diagnosis;
  }

  /** Whether the server may have something else than what stands here. */
  get isChanged(): boolean {
    return this.#mayBeStored || this.contents !== this.#untouched;
  }

  /** What keeps the record from being signed; an empty text when nothing does. */
  get complaint(): string {
    const { texts, diagnosis } = this;
    const check = (key: RecordText, name: string, most: number) => {
      const { text } = texts[key];
      if (!text) return `请输入${name}`;
      return text.length > most ? `${name}最多${most}个字符` : '';
    };
    const examination = () => [
      check('heartRate', '心率', 20),
      check('systolicPressure', '收缩压', 20),
      check('diastolicPressure', '舒张压', 20),
      check('suggest', '医嘱', 100),
    ];
    const missing = this.templateFields.findLast(({ field, value }) => isRequired(field) && !value.text);
    const complaints = [
      check('chiefComplained', '主诉', 400),
      check('ownIllHistory', '既往病史', 50),
      diagnosis.name ? '' : '请输入诊断',
      diagnosis.id ? '' : '请输入诊断id',
      ...(this.isCustom ? [missing ? `请输入${missing.field.fieldName ?? ''}` : ''] : examination()),
    ];
    return complaints.find(Boolean) ?? '';
  }

  /** Keeps the record unsigned, however complete it is. Like `submit` it gives nothing when the doctor has been told why. */
  save(): Promise<IllnessHistoryModel | undefined> {
    return this.send<IllnessHistoryModel>(false);
  }

  /** Hands the record to the doctor's signature. */
  submit(): Promise<IllnessEditModel | undefined> {
    return this.send<IllnessEditModel>(true);
  }

  discard(): void {
    this.#stopKeeping();
    this.#draft.clear();
  }

  private async send<A extends Answer>(isCheckEmpty: boolean): Promise<A | undefined> {
    const answer = await ask(async () => ((await this.findStored()) ?? (await this.post(isCheckEmpty))) as A, { loading: true });
    if (answer) this.discard();
    else this.#mayBeStored = true;
    return answer;
  }

  private post(isCheckEmpty: boolean) {
    const { order, record, diagnosis } = this;
    if (isCheckEmpty && !this.#isSigned) this.#submitted = this.contents;
    const form = new IllnessHistoryForm({
      isCheckEmpty,
      caseHistoryId: this.#caseHistoryId,
      serviceOrderId: order?.id ?? 0,
      patientId: order?.patientId ?? 0,
      patientAccountId: order?.patientAccountId ?? 0,
      presentHistory: record.presentHistory ?? '',
      allergyHistory: record.allergyHistory ?? '',
      other: record.other,
      diagnose: diagnosis.name,
      diagnoseId: diagnosis.id,
      ...this.entries,
    });
    return new IllnessHistoryRepository().submit(form, this.isCustom, this.template);
  }

  /**
   * Finds out which record the order has by now, lest it gets a second one. Gives an answer only when that was refused, or
   * when this very record has been signed meanwhile: the server signs by itself for some doctors.
   */
  private async findStored(): Promise<Answer | undefined> {
    if (!this.#mayBeStored || !this.order?.id) return undefined;
    const answer = await orderApi.checkServiceOrder(this.order.id);
    if (answer.code !== 0) return answer;
    const { caseHistoryId, caseHistoryState } = answer.data ?? {};
    this.#caseHistoryId ||= caseHistoryId ?? 0;
    this.#isSigned = caseHistoryState === signedState;
    const isDone = this.#isSigned && this.contents === this.#submitted;
    return isDone ? new IllnessEditModel({ code: 0, msg: '', data: new IllnessEditModelBody({ shortUrl: signedByServer }) }) : undefined;
  }

  private get entries(): Record<RecordText, string> {
    return Object.fromEntries(textKeys.map((key) => [key, this.texts[key].text])) as Record<RecordText, string>;
  }

  private get template(): IllnessDocumentTemplateListBodyModel {
    const { template } = this.record;
    const filledIn = this.templateFields.map(({ field, value }) => new IllnessDocumentTemplateItemBodyModel({ ...field, value: value.text }));
    return new IllnessDocumentTemplateListBodyModel({ ...template, templateFields: template?.templateFields && filledIn });
  }

  private get contents(): string {
    return stringifyJson(this.changes);
  }

  /** Only what the doctor has changed: the rest may have moved on at the server when he comes back. */
  private get changes(): IllnessDocumentBodyModel {
    const { record, entries, diagnosis, templateFields } = this;
    const texts = textKeys.filter((key) => entries[key] !== (record[key] ?? '')).map((key) => [key, entries[key]]);
    const isDiagnosed = diagnosis.id !== (record.diagnoseId ?? '') || diagnosis.name !== (record.diagnose ?? '');
    const filledIn = templateFields.filter(({ field, value }) => value.text !== (field.value ?? ''));
    return new IllnessDocumentBodyModel({
      ...(Object.fromEntries(texts) as Partial<Record<RecordText, string>>),
      ...(isDiagnosed && { diagnose: diagnosis.name, diagnoseId: diagnosis.id }),
      template: new IllnessDocumentTemplateListBodyModel({
        templateFields: filledIn.map(({ field, value }) => new IllnessDocumentTemplateItemBodyModel({ ...field, value: value.text })),
      }),
    });
  }

  private restore(): void {
    const draft = this.#draft.read();
    if (!draft) return;
    this.#mayBeStored = true;
    for (const key of textKeys) this.texts[key].setText(draft[key] ?? this.texts[key].text);
    if (draft.diagnose !== undefined) this.setDiagnosis({ name: draft.diagnose, id: draft.diagnoseId ?? '' });
    for (const { id, fieldName, value: text = '' } of draft.template?.templateFields ?? []) {
      this.templateFields.find(({ field }) => field.id === id && field.fieldName === fieldName)?.value.setText(text);
    }
  }
}
