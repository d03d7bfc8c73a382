/*
 * Holds a medical record during editing and brings it to the hospital, as a plain save or for
 * signature. The loaded record fills the controllers; from them come the complaint, the content
 * that drafts store and compare, and the form that is posted. Template fields run beside the six
 * fixed texts and are told apart by position. Before posting, an order without a known record is
 * looked up, so that an earlier save is continued. A submission whose answer was lost counts as
 * signed only if the stored record says the same.
 */
import { IllnessHistoryRepository, orderApi } from '@/api_repository';
import {
  IllnessDocumentTemplateItemBodyModel,
  IllnessDocumentTemplateListBodyModel,
  IllnessHistoryForm,
  type CheckServiceOrderModel,
  type IllnessDocumentBodyModel,
  type IllnessEditModel,
  type OrderItemEntity,
} from '@/api_repository/models';
import { textOf } from '@/base_business/forms/drafts/Draft';
import { Form } from '@/base_business/forms/drafts/Form';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { signedByServer } from '@/base_business/web/signing/signedByServer';
import { outcomeOf, type Answer, type Outcome } from '@/core/ask';
import { stringifyJson, type JsonObject } from '@/core/records';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { recordTexts, textKeys, type RecordText } from '../recordTexts';

interface Diagnosis {
  name: string;
  id: string;
}

interface TemplateField {
  field: IllnessDocumentTemplateItemBodyModel;
  value: TextEditingController;
}

const signedState = 2;

/** Neither their ids nor their names have to differ. */
const ownKey = ({ id, fieldName }: IllnessDocumentTemplateItemBodyModel, position: number) => `field ${position} ${id} ${fieldName}`;

/**
 * A field that does not say whether it is required counts as required.
 */
export const isRequired = ({ require = 1 }: IllnessDocumentTemplateItemBodyModel): boolean => require === 1;

/** A medical record while the doctor writes it. */
export class IllnessHistoryCreateBloc extends Form<IllnessHistoryCreateBloc> {
  readonly isCustom: boolean;
  readonly texts: Readonly<Record<RecordText, TextEditingController>>;
  readonly templateFields: readonly TemplateField[];
  diagnosis: Diagnosis;

  constructor(
    private readonly record: IllnessDocumentBodyModel,
    private readonly order?: OrderItemEntity,
  ) {
    super();
    this.isCustom = record.emrType === 'CUSTOM';
    this.texts = Object.fromEntries(textKeys.map((key) => [key, new TextEditingController(record[key])])) as typeof this.texts;
    // Keeps the template's order, on which the draft keys and the posted template rely.
    this.templateFields = (record.template?.templateFields ?? []).map((field) => ({ field, value: new TextEditingController(field.value) }));
    this.diagnosis = { name: record.diagnose ?? '', id: record.diagnoseId ?? '' };
    this.hold(['diagnosis']);
  }

  /** What keeps the record from being signed; an empty text when nothing does. */
  get complaint(): string {
    // Complaints are listed in the order of the form and the first one that is not empty wins. A
    // text of exactly `most` characters passes: 50 for the past history is fine, 51 gives
    // '既往病史最多50个字符'.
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
    // The last empty field is the one named: with positions 2 and 3 empty, the doctor hears of 3
    // first. Optional fields may stay empty.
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

  /** A department's own fields have no names that all records share. */
  override get content(): Record<string, unknown> {
    // The position makes the key unique even if two fields share id and name, as with 'field 0 7
    // x' and 'field 1 7 x'.
    const ownFields = this.templateFields.map(({ field, value }, position) => [ownKey(field, position), value.text] as const);
    return { ...super.content, ...this.entries, ...Object.fromEntries(ownFields) };
  }

  /**
   * The counterpart of `content`: it reads the same keys back, so a change to the keys there has
   * to be made here too.
   */
  override fill(texts: JsonObject): void {
    super.fill(texts);
    for (const key of textKeys) this.texts[key].setText(texts[key] as string);
    this.templateFields.forEach(({ field, value }, position) => value.setText(texts[ownKey(field, position)] as string));
  }

  written(texts: JsonObject): Record<string, string> {
    // Labels are paired with keys, not used as keys, since two template fields of one name would
    // otherwise merge into one. A heart rate of 78 reads '心率（bpm)：78'.
    const fields = this.templateFields.map(({ field }, position) => [ownKey(field, position), field.fieldName] as const);
    const names = [...textKeys.map((key) => [key, recordTexts[key]] as const), ...fields];
    const { name: diagnosis } = texts.diagnosis as unknown as Diagnosis;
    return { diagnosis: `诊断：${diagnosis}`, ...Object.fromEntries(names.map(([key, name]) => [key, `${name ?? ''}：${textOf(texts[key])}`])) };
  }

  /** Brings the record to the hospital unsigned, however complete it is. */
  save(): Promise<Outcome<Answer>> {
    // `complaint` is not consulted, and `false` goes out as isCheckEmpty, which lets a
    // half-written record be stored.
    return outcomeOf(() => this.post(false), { loading: true });
  }

  /** Hands the record to the doctor's signature; gives the address of its page, or what stands in its place. Nothing when he has been told why. */
  async submit(): Promise<{ shortUrl: string } | undefined> {
    // The content goes along so that a later find can compare what was sent with what the hospital
    // holds.
    const sent = await sendOnce({
      name: `signature of the record of order ${this.order?.id ?? 0}`,
      content: this.content,
      send: () => this.post(true) as Promise<IllnessEditModel>,
      // Until it is signed it can be handed in again; signed elsewhere, it may say something else.
      find: async (sent) => {
        const { caseHistoryId, caseHistoryState } = await this.findStored();
        // No record, or one not yet signed, means that nothing final was found.
        if (!caseHistoryId || caseHistoryState !== signedState) return [];
        const signed = await dataOf(new IllnessHistoryRepository().getIllnessHistory(caseHistoryId));
        // The stored record goes through a bloc of its own, which gives it the same keys in the
        // same order as the sent content; only then can the two be compared as JSON. Advice of
        // '停药' against '按时服药' yields no match.
        return signed && stringifyJson(new IllnessHistoryCreateBloc(signed).content) === stringifyJson(sent) ? [caseHistoryId] : [];
      },
      finalText: '病历已按上次提交的内容签名，不能再修改',
    });
    // Three results are possible: undefined when sendOnce gives nothing, signedByServer when the
    // record was found signed without an answer, and otherwise the address from the answer, or an
    // empty text if that has none.
    return sent && { shortUrl: sent.answer ? (sent.answer.data?.shortUrl ?? '') : signedByServer };
  }

  /**
   * What the form does not show, such as allergies and present history, is copied from the loaded
   * record; otherwise saving would drop it. An order whose caseHistoryId is 0 or missing is looked
   * up first, and 0 is sent if that finds nothing.
   */
  private async post(isCheckEmpty: boolean): Promise<Answer> {
    const { order, record, diagnosis } = this;
    const form = new IllnessHistoryForm({
      isCheckEmpty,
      // One that was saved without an answer is there already.
      caseHistoryId: order?.caseHistoryId || ((await this.findStored()).caseHistoryId ?? 0),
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

  /** Which record the order has by now. */
  private async findStored(): Promise<Partial<CheckServiceOrderModel>> {
    // Without an order id no request is made. That case and an empty answer both give an empty
    // object, so callers can read its fields without a check.
    return (this.order?.id && (await dataOf(orderApi.checkServiceOrder(this.order.id)))) || {};
  }

  private get entries(): Record<RecordText, string> {
    return Object.fromEntries(textKeys.map((key) => [key, this.texts[key].text])) as Record<RecordText, string>;
  }

  /**
   * Makes new items with the typed values and leaves the loaded record untouched. A template
   * without a field list keeps it undefined instead of gaining an empty one.
   */
  private get template(): IllnessDocumentTemplateListBodyModel {
    const { template } = this.record;
    const filledIn = this.templateFields.map(({ field, value }) => new IllnessDocumentTemplateItemBodyModel({ ...field, value: value.text }));
    return new IllnessDocumentTemplateListBodyModel({ ...template, templateFields: template?.templateFields && filledIn });
  }
}
