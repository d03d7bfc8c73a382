import { action, makeObservable, observable, observableRef } from 'mobx';
import { MedicineSearchItemModel } from '@/api_repository/models';
import { stringifyJson } from '@/core/records';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';

/** A dose as the line has it; 1 where it has none. */
export const writtenDose = (line: MedicineSearchItemModel | undefined): string =>
  !line?.perDosage || Number(line.perDosage) <= 0 ? '1' : line.perDosage;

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
  readonly #atFirst: string;

  constructor(line?: MedicineSearchItemModel) {
    this.drug = line;
    this.amount = Math.max(1, line?.drugAmount ?? 1);
    this.dose = writtenDose(line);
    this.frequency = line?.frequency ?? '';
    this.method = line?.drugUsage ?? '';
    this.days = new TextEditingController(String(line?.medicationCycle ?? ''));
    this.#atFirst = stringifyJson(this.line);
    makeObservable(this, {
      drug: observableRef,
      amount: observable,
      dose: observable,
      frequency: observable,
      method: observable,
      choose: action,
      set: action,
    });
  }

  choose(drug: MedicineSearchItemModel, dose = 1): void {
    this.drug = drug;
    this.dose = String(Math.max(1, dose));
  }

  set(values: Partial<Pick<DrugLineForm, 'amount' | 'dose' | 'frequency' | 'method'>>): void {
    Object.assign(this, values);
  }

  get isChanged(): boolean {
    return stringifyJson(this.line) !== this.#atFirst;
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
