import { action, makeObservable, observable, observableRef } from 'mobx';
import { MedicineSearchItemModel } from '@/api_repository/models';
import { int, record, required, text, type JsonObject } from '@/core/records';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';

/** A dose as the line has it; 1 where it has none. */
export const writtenDose = (line: MedicineSearchItemModel | undefined): string =>
  !line?.perDosage || Number(line.perDosage) <= 0 ? '1' : line.perDosage;

class Content extends record({
  drug: MedicineSearchItemModel,
  amount: required(int),
  dose: required(text),
  frequency: required(text),
  method: required(text),
  days: required(text),
}) {}

/**
 * One drug with its amount and dose, as the doctor fills them in. A dose that came as no whole number stays as it was
 * written until he changes it, and the line that the form was opened with is never touched.
 */
export class DrugLineForm {
  drug: MedicineSearchItemModel | undefined;
  amount: number;
  dose: string;
  frequency: string;
  method: string;
  readonly days: TextEditingController;

  constructor(line?: MedicineSearchItemModel) {
    this.drug = line;
    this.amount = Math.max(1, line?.drugAmount ?? 1);
    this.dose = writtenDose(line);
    this.frequency = line?.frequency ?? '';
    this.method = line?.drugUsage ?? '';
    this.days = new TextEditingController(String(line?.medicationCycle ?? ''));
    makeObservable(this, {
      drug: observableRef,
      amount: observable,
      dose: observable,
      frequency: observable,
      method: observable,
      choose: action,
      set: action,
      fill: action,
    });
  }

  choose(drug: MedicineSearchItemModel, dose = 1): void {
    this.drug = drug;
    this.dose = String(Math.max(1, dose));
  }

  set(values: Partial<Pick<DrugLineForm, 'amount' | 'dose' | 'frequency' | 'method'>>): void {
    Object.assign(this, values);
  }

  get content(): Content {
    const { drug, amount, dose, frequency, method, days } = this;
    return new Content({ drug, amount, dose, frequency, method, days: days.text });
  }

  fill(content: JsonObject): void {
    const { days, drug, ...choices } = Content.fromJson(content);
    this.drug = drug;
    this.set(choices);
    this.days.setText(days);
  }

  /** What is still missing. */
  get complaint(): string {
    if (!this.drug) return '请选择药品';
    return this.usageComplaint || (this.days.text ? '' : '请输入服药周期');
  }

  get usageComplaint(): string {
    if (!this.frequency) return '请选择频次';
    return this.method ? '' : '请选择服药方法';
  }

  get line(): MedicineSearchItemModel {
    return new MedicineSearchItemModel({
      ...this.drug,
      drugUsage: this.method,
      frequency: this.frequency,
      perDosage: this.dose,
      medicationCycle: wholeNumber(this.days.text),
      drugAmount: this.amount,
    });
  }
}
