import { MedicineSearchItemModel } from '@/api_repository/models';
import type { JsonObject } from '@/core/records';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { textOf } from '../../../forms/drafts/Draft';
import { Form } from '../../../forms/drafts/Form';

/** A dose as the line has it; 1 where it has none. */
export const writtenDose = (line: MedicineSearchItemModel | undefined): string =>
  !line?.perDosage || Number(line.perDosage) <= 0 ? '1' : line.perDosage;

/**
 * One drug with its amount and dose, as the doctor fills them in. A dose that came as no whole number stays as it was
 * written until he changes it, and the line that the form was opened with is never touched.
 */
export class DrugLineForm extends Form<DrugLineForm> {
  drug: MedicineSearchItemModel | undefined;
  amount: number;
  dose: string;
  frequency: string;
  method: string;
  readonly days: TextEditingController;

  constructor(line?: MedicineSearchItemModel) {
    super();
    this.drug = line;
    this.amount = Math.max(1, line?.drugAmount ?? 1);
    this.dose = writtenDose(line);
    this.frequency = line?.frequency ?? '';
    this.method = line?.drugUsage ?? '';
    this.days = new TextEditingController(String(line?.medicationCycle ?? ''));
    this.hold(['amount', 'dose', 'frequency', 'method', 'days'], { drug: MedicineSearchItemModel });
  }

  written({ drug, amount, dose, days }: JsonObject): Record<string, string> {
    const { drugName, specification, manufacturer } = MedicineSearchItemModel.fromJson(drug ?? {});
    return {
      drug: `${drugName} ${specification} ${manufacturer}`,
      amount: `数量：${textOf(amount)}`,
      dose: `每次剂量：${textOf(dose)}`,
      days: `周期：${textOf(days)}天`,
    };
  }

  choose(drug: MedicineSearchItemModel, dose = 1): void {
    this.set({ drug, dose: String(Math.max(1, dose)) });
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
