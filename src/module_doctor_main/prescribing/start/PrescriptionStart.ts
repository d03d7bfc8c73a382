/*
 * Runs a draft's create call and remembers in `#isUnsure` whether an attempt ended without an
 * answer. While that doubt stands, the next run first follows the consultation's order to its
 * prescription and takes that over if it has no status and says the same; otherwise it creates
 * one.
 */
import { orderApi, prescriptionApi } from '@/api_repository';
import type { MedicineSuggestModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { writtenText } from '../editor/writtenText';

interface Draft {
  serviceOrderId: number;
  /** What it is going to say. */
  text: string;
  create: () => Promise<MedicineSuggestModel>;
}

/** Starts a prescription once: one whose answer got lost on the way is found again at its consultation. */
export class PrescriptionStart {
  #isUnsure = false;

  run(draft: Draft): Promise<MedicineSuggestModel | undefined> {
    return ask(async () => (this.#isUnsure && (await find(draft))) || this.create(draft), { loading: true });
  }

  private async create({ create }: Draft): Promise<MedicineSuggestModel> {
    // Set before the call and cleared only after it returns: a throw leaves it true, so the next
    // run searches first.
    this.#isUnsure = true;
    const answer = await create();
    this.#isUnsure = false;
    return answer;
  }
}

async function find({ serviceOrderId, text }: Draft): Promise<MedicineSuggestModel | undefined> {
  const { data: order } = await orderApi.getOne(serviceOrderId);
  if (!order?.prescriptionOrderId) return undefined;
  const answer = await prescriptionApi.getPrescriptionOrder(order.prescriptionOrderId);
  const { status, diagnosisIcdList, list } = answer.data ?? {};
  const isSame = !status && writtenText(diagnosisIcdList, list) === text;
  return isSame ? answer : undefined;
}
