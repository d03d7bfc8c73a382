import { makeObservable, observableRef, runInAction } from 'mobx';
import { PrescriptionManagerRepository } from '@/api_repository';
import { MedicineSearchItemModel, type ChildrenBean, type ProcessTypeModel } from '@/api_repository/models';
import { writtenDose } from '@/base_business/care/prescriptions/drug_line/DrugLineForm';
import { decoctedAsOrdered, herbText } from '@/base_business/care/prescriptions/drugTexts';
import { isSameDrug } from '@/base_business/care/prescriptions/isSameDrug';
import { textOf } from '@/base_business/forms/drafts/Draft';
import { Form } from '@/base_business/forms/drafts/Form';
import { ask } from '@/core/ask';
import { KeyedList } from '@/core/list';
import type { Json, JsonObject } from '@/core/records';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';

type Herb = MedicineSearchItemModel;

const mostHerbs = 30;

/**
 * A herbal prescription as the doctor puts it together: the herbs, the one that he is about to add, and what holds for all
 * of them. What can be made of the herbs depends on each, so the server is asked before the list changes. The lines that
 * the form was opened with are never touched.
 */
export class HerbalForm extends Form<HerbalForm> {
  readonly herbs: KeyedList<Herb>;
  processTypes: ProcessTypeModel | undefined;

  herb: Herb | undefined;
  amount = 1;
  specialUsage = '';

  decoction: string;
  usage: string;
  frequency: string;
  /** As it was written until the doctor changes it. */
  doses: string;
  readonly days: TextEditingController;
  boilCode: string | undefined;
  boilName: string | undefined;

  constructor(lines: Herb[] = []) {
    super();
    const [first] = lines;
    const last = lines.at(-1);
    this.herbs = new KeyedList(lines.map((line) => new MedicineSearchItemModel({ ...line, drugAmount: line.drugAmount ?? 1 })));
    this.decoction = first?.boilUsage === decoctedAsOrdered ? '遵医嘱' : '';
    this.usage = first?.drugUsage ?? '';
    this.frequency = first?.frequency ?? '';
    this.doses = writtenDose(first);
    this.days = new TextEditingController(String(first?.medicationCycle ?? ''));
    this.boilCode = last?.boilCode;
    this.boilName = last?.boilName;
    this.hold(['amount', 'specialUsage', 'decoction', 'usage', 'frequency', 'doses', 'days', 'boilCode', 'boilName'], {
      herbs: MedicineSearchItemModel,
      herb: MedicineSearchItemModel,
    });
    makeObservable(this, { processTypes: observableRef });
  }

  /** What can be made of the herbs is asked anew for others. */
  override fill(content: JsonObject): void {
    super.fill(content);
    if (!this.processTypes) return;
    this.set({ processTypes: undefined });
    void this.loadProcessTypes();
  }

  written({ herbs, doses, days, boilName }: JsonObject): Record<string, string> {
    const process = `加工方式：${textOf(boilName)}`;
    return {
      herbs: (herbs as Json[]).map((herb) => herbText(MedicineSearchItemModel.fromJson(herb))).join('\n'),
      doses: `剂数：${textOf(doses)}`,
      days: `服药周期：${textOf(days)}天`,
      boilCode: process,
      boilName: process,
    };
  }

  process({ code, desc }: ChildrenBean): void {
    this.set({ boilCode: code, boilName: desc });
  }

  /** For herbs that were there from the start. */
  async loadProcessTypes(): Promise<void> {
    if (this.herbs.length === 0) return;
    const { entries } = this.herbs;
    const types = await processTypesOf(this.herbs.values);
    // A herb that came or went meanwhile has brought its own.
    if (!types || this.processTypes) return;
    if (entries === this.herbs.entries) this.set({ processTypes: types });
    else await this.loadProcessTypes();
  }

  choose(herb: Herb): void {
    if (this.herbs.values.some((listed) => isSameDrug(listed, herb))) ToastUtil.show('药品选择重复');
    else this.set({ herb });
  }

  /** Puts the chosen herb on the list; what was entered stays until it is there. */
  async add(): Promise<void> {
    const { herb, amount, specialUsage, herbs } = this;
    if (herbs.length >= mostHerbs) return ToastUtil.show(`最多添加${mostHerbs}个药品`);
    if (!herb) return ToastUtil.show('请选择药品');
    if (!specialUsage) return ToastUtil.show('请选择小用法');
    const types = await processTypesOf([...herbs.values, herb], { loading: true });
    if (!types) return;
    runInAction(() => {
      herbs.add(new MedicineSearchItemModel({ ...herb, drugAmount: amount, specialUsage }));
      this.set({ herb: undefined, amount: 1, specialUsage: '' });
      this.take(types);
    });
  }

  async remove(key: number): Promise<void> {
    const rest = this.herbs.entries.filter((entry) => entry.key !== key).map(({ value }) => value);
    const types = await processTypesOf(rest, { loading: true });
    if (!types) return;
    runInAction(() => {
      this.herbs.remove(key);
      this.take(types);
    });
  }

  /** The chosen way of processing stands while it is offered, otherwise the first one. */
  private take(types: ProcessTypeModel): void {
    this.processTypes = types;
    const isStillOffered = types.data?.some(({ children }) => children?.some(({ code }) => code === this.boilCode));
    const first = types.data?.[0]?.children?.[0];
    if (first && !isStillOffered) this.process(first);
  }

  /** What is still missing. */
  get complaint(): string {
    if (this.herbs.length === 0) return '请添加药品';
    if (!this.decoction) return '请选择煎制法';
    if (!this.usage) return '请选择用法';
    if (!this.frequency) return '请选择频次';
    return this.days.text ? '' : '请输入服药周期';
  }

  /** The herbs, each with what holds for all of them. */
  get lines(): Herb[] {
    const { usage, frequency, doses, days, boilCode, boilName } = this;
    const whole = {
      boilUsage: decoctedAsOrdered,
      drugUsage: usage,
      frequency,
      perDosage: doses,
      medicationCycle: wholeNumber(days.text),
      boilCode,
      boilName,
    };
    return this.herbs.values.map((herb) => new MedicineSearchItemModel({ ...herb, ...whole }));
  }
}

function processTypesOf(herbs: Herb[], options?: { loading: boolean }): Promise<ProcessTypeModel | undefined> {
  const codes = herbs.map(({ processingCode = '' }) => `,${processingCode}`).join('');
  return ask(() => new PrescriptionManagerRepository().queryProcessTypes(codes), options);
}
