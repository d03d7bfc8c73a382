import { patientApi, visitApi } from '@/api_repository';
import type { HealthArchivesModel, PatientEntity, VisitCountModel } from '@/api_repository/models';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { moveOn } from '@/base_business/forms/sent_once/moveOn';
import { ask, complaintOf, outcomeOf, type Answer } from '@/core/ask';
import { Cubit } from '@/core/bloc';
import { ConfigGlobal } from '@/core/config';
import { newest } from '@/core/list';
import { overlay } from '@/core/overlay';

export interface PatientDetailState {
  /** How many follow-up tasks the patient has. */
  readonly visitCount?: VisitCountModel;
  /** Read here for the patient's labels. */
  readonly document?: HealthArchivesModel;
}

/** The doctor doesn't wait for it: a lost connection goes without a word, a refusal is told. */
async function askBeside<T extends Answer>(call: () => Promise<T>): Promise<T | undefined> {
  const outcome = await outcomeOf(call);
  if (outcome.kind === 'refused') overlay.showToast(complaintOf(outcome));
  return outcome.kind === 'ok' ? outcome.answer : undefined;
}

const byKeyWord = 1;

/** What stands around the tabs of a patient's page, and what the doctor can do with the patient there. */
export class PatientDetailCubit extends Cubit<PatientDetailState> {
  readonly #patientId: number;
  readonly #askForDocument = newest(() => askBeside(() => patientApi.getPatientDocument(this.#patientId)));

  constructor(private readonly patient: PatientEntity) {
    super({});
    this.#patientId = patient.patientId ?? 0;
  }

  async load(): Promise<void> {
    void this.loadPatientDetail();
    void this.queryAllLabels();
    const visitCount = await ask(() => visitApi.visitTaskCount(this.#patientId), { loading: true });
    if (visitCount) this.emit({ ...this.state, visitCount });
  }

  async loadPatientDetail(): Promise<void> {
    const document = await this.#askForDocument();
    if (document) this.emit({ ...this.state, document });
  }

  async queryAllLabels(): Promise<void> {
    const labels = await askBeside(() => patientApi.getPatientLabels());
    if (labels) ConfigGlobal.patientLabels = labels.data ?? [];
  }

  async addLabel(labelId: number): Promise<void> {
    await ask(() => patientApi.addLabel([labelId], this.#patientId), { loading: true });
    // Also when the answer got lost: the patient may have the label all the same.
    await this.loadPatientDetail();
  }

  /** Whether the patient has left the doctor. */
  unbindPatient(): Promise<boolean> {
    const { patientAccountId = 0, patientName } = this.patient;
    return moveOn(
      () => patientApi.unBindPatient(patientAccountId),
      async () => {
        const { data: found, total = 0 } = (await dataOf(patientApi.queryPatientList(patientName, byKeyWord))) ?? {};
        // Of many with that name the server gives only the first.
        return !!found && found.length >= total && !found.some((one) => one.patientAccountId === patientAccountId);
      },
    );
  }
}
