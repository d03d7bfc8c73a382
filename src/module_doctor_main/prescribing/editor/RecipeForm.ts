import { IllnessSearchItemModel, MedicineSearchItemModel } from '@/api_repository/models';
import { KeyedList } from '@/core/list';
import type { Json, JsonObject } from '@/core/records';

/** What a prescription or template says, while the doctor writes it. What it came from stays as it was. */
export class RecipeForm {
  readonly diagnoses: KeyedList<IllnessSearchItemModel>;
  readonly lines: KeyedList<MedicineSearchItemModel>;

  constructor(diagnoses?: IllnessSearchItemModel[], lines?: MedicineSearchItemModel[]) {
    this.diagnoses = new KeyedList(diagnoses);
    this.lines = new KeyedList(lines);
  }

  /** Each drug stands for itself: the dose of another may have been changed at the server. */
  get content(): object {
    const lines = this.lines.values.map((line, position) => [`drug ${line.drugId || `at ${position}`}`, line] as const);
    return { diagnoses: this.diagnoses.values, ...Object.fromEntries(lines) };
  }

  fill({ diagnoses, ...lines }: JsonObject): void {
    this.diagnoses.reset((diagnoses as Json[]).map((diagnosis) => IllnessSearchItemModel.fromJson(diagnosis)));
    const left = Object.values(lines).filter((line) => line !== null);
    this.lines.reset(left.map((line) => MedicineSearchItemModel.fromJson(line)));
  }
}
