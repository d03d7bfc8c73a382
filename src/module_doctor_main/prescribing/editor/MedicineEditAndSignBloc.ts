import { PrescriptionManagerRepository } from '@/api_repository';
import type { IllnessSearchItemModel, MedicineSearchItemModel, MedicineSuggestContentModel, MedicineSuggestModel } from '@/api_repository/models';
import { storedDiagnosis } from '@/base_business/prescriptions/diagnoses';
import { outcomeOf, type Outcome } from '@/core/ask';
import { KeyedList } from '@/core/list';
import { ToastUtil } from '@/ui_kit';

export enum Submission {
  /** The draft is kept for later. */
  save,
  sign,
}

/** A prescription while the doctor works on it. What it came from stays as it was; the server learns of changes when it is submitted. */
export class MedicineEditAndSignBloc {
  readonly diagnoses: KeyedList<IllnessSearchItemModel>;
  readonly lines: KeyedList<MedicineSearchItemModel>;

  constructor(private readonly prescription: MedicineSuggestContentModel) {
    this.diagnoses = new KeyedList(prescription.diagnosisIcdList?.map(storedDiagnosis));
    this.lines = new KeyedList(prescription.list);
  }

  get isChanged(): boolean {
    return this.diagnoses.isChanged || this.lines.isChanged;
  }

  /** Tells how it ended; nothing, and the doctor why, when the prescription can't be sent yet. */
  async submit(status: Submission): Promise<Outcome<MedicineSuggestModel> | undefined> {
    if (this.diagnoses.length === 0) {
      ToastUtil.show('请选择诊断结果');
      return undefined;
    }
    const { serviceOrderId = 0, patientAccountId = 0, patientId = 0, id } = this.prescription;
    const body = { serviceOrderId, patientAccountId, patientId, id, status, diagnosisIcdList: this.diagnoses.values, list: this.lines.values };
    return outcomeOf(() => new PrescriptionManagerRepository().submit(body), { loading: true });
  }
}
