/*
 * Holds diagnoses and drug lines as two keyed lists that can be edited, and hands them to Form for
 * its drafts. The written method turns their stored JSON back into models and then into plain
 * text.
 */
import { IllnessSearchItemModel, MedicineSearchItemModel } from '@/api_repository/models';
import { lineText } from '@/base_business/care/prescriptions/drugTexts';
import { Form } from '@/base_business/forms/drafts/Form';
import { KeyedList } from '@/core/list';
import type { Json, JsonObject } from '@/core/records';

/** What a prescription or template says, while the doctor writes it. What it came from stays as it was. */
export class RecipeForm extends Form<RecipeForm> {
  readonly diagnoses: KeyedList<IllnessSearchItemModel>;
  readonly lines: KeyedList<MedicineSearchItemModel>;

  constructor(diagnoses?: IllnessSearchItemModel[], lines?: MedicineSearchItemModel[]) {
    super();
    this.diagnoses = new KeyedList(diagnoses);
    this.lines = new KeyedList(lines);
    // Comes after both lists are set, and names the model class for the items of each.
    this.hold([], { diagnoses: IllnessSearchItemModel, lines: MedicineSearchItemModel });
  }

  /**
   * The keys match the held fields, with one item per line of text. Of a diagnosis only its
   * description counts.
   */
  written({ diagnoses, lines }: JsonObject): Record<string, string> {
    return {
      diagnoses: (diagnoses as Json[]).map((one) => IllnessSearchItemModel.fromJson(one).diseaseDesc).join('\n'),
      lines: (lines as Json[]).map((line) => lineText(MedicineSearchItemModel.fromJson(line))).join('\n'),
    };
  }
}
