import { prescriptionApi, PrescriptionManagerRepository } from '@/api_repository';
import { MedicineSuggestContentModel, type MedicineSuggestModel } from '@/api_repository/models';
import { storedDiagnosis } from '@/base_business/care/prescriptions/diagnoses';
import { signedPrescription } from '@/base_business/enumerations';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { signedByServer } from '@/base_business/web/signing/signedByServer';
import { outcomeOf, type Outcome } from '@/core/ask';
import { RecipeForm } from './RecipeForm';
import { writtenText } from './writtenText';

/** A prescription while the doctor works on it; the server learns of changes when it is saved or handed to his signature. */
export class MedicineEditAndSignBloc extends RecipeForm {
  constructor(private readonly prescription: MedicineSuggestContentModel) {
    super(prescription.diagnosisIcdList?.map(storedDiagnosis), prescription.list);
  }

  /** What keeps the prescription from being sent. */
  get complaint(): string {
    return this.diagnoses.length === 0 ? '请选择诊断结果' : '';
  }

  save(): Promise<Outcome<MedicineSuggestModel>> {
    return outcomeOf(() => this.submit(0), { loading: true });
  }

  /** Gives the prescription as it is to be signed, or as the server has signed it; nothing when the doctor has been told why. */
  async sign(): Promise<{ prescription?: MedicineSuggestContentModel } | undefined> {
    const { prescription } = this;
    const sent = await sendOnce({
      name: `signature of prescription ${prescription.id}`,
      content: { text: writtenText(this.diagnoses.values, this.lines.values) },
      send: () => this.submit(1),
      // Until it is signed it can be handed in again; signed elsewhere, it may say something else.
      find: async ({ text }) => {
        const { id, status = 0, diagnosisIcdList, list } = (await dataOf(prescriptionApi.getPrescriptionOrder(prescription.id))) ?? {};
        return id && signedPrescription.includes(status) && writtenText(diagnosisIcdList, list) === text ? [id] : [];
      },
      finalText: '处方已按上次提交的内容签名，不能再修改',
    });
    if (!sent) return undefined;
    const signed = () => new MedicineSuggestContentModel({ ...prescription, shortUrl: signedByServer });
    return { prescription: sent.answer ? sent.answer.data : signed() };
  }

  private submit(status: 0 | 1): Promise<MedicineSuggestModel> {
    const { serviceOrderId = 0, patientAccountId = 0, patientId = 0, id } = this.prescription;
    const ids = { serviceOrderId, patientAccountId, patientId, id };
    return new PrescriptionManagerRepository().submit({ ...ids, status, diagnosisIcdList: this.diagnoses.values, list: this.lines.values });
  }
}
