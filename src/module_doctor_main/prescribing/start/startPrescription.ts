/*
 * Gives `sendOnce` a create call together with a search for an earlier prescription of the same
 * consultation and wording. The search also leaves what it loaded in `newest`, which becomes the
 * result when `sendOnce` comes back without an answer of its own.
 */
import { orderApi, prescriptionApi } from '@/api_repository';
import type { MedicineSuggestContentModel, MedicineSuggestModel } from '@/api_repository/models';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { writtenText } from '../editor/writtenText';

interface Start {
  serviceOrderId: number;
  /** What it is going to say. */
  text: string;
  create: () => Promise<MedicineSuggestModel>;
}

/** Starts the prescription of a consultation, which shows its newest one. Gives nothing when the doctor has been told why. */
export async function startPrescription({ serviceOrderId, text, create }: Start): Promise<{ prescription?: MedicineSuggestContentModel } | undefined> {
  let newest: MedicineSuggestContentModel | undefined;
  const sent = await sendOnce({
    name: `prescription of order ${serviceOrderId}`,
    content: { text },
    send: create,
    find: async (content) => {
      const order = await dataOf(orderApi.getOne(serviceOrderId));
      if (!order?.prescriptionOrderId) return [];
      newest = await dataOf(prescriptionApi.getPrescriptionOrder(order.prescriptionOrderId));
      // Equal text isn't enough: a prescription with a status doesn't count as the same.
      const isSame = newest && !newest.status && writtenText(newest.diagnosisIcdList, newest.list) === content.text;
      return isSame ? [order.prescriptionOrderId] : [];
    },
    formerText: '上次开的处方已经保存，尚未签名',
  });
  // The object may hold an undefined `prescription` and still mean success, so callers test the
  // object and not its field.
  return sent && { prescription: sent.answer ? sent.answer.data : newest };
}
