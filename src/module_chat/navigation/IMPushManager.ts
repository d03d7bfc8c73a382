/*
 * Opens pages from a chat with what they need: a prescription fetched first, a patient's id, or
 * records built from the chat's order. The two pages that get the order are followed by
 * orderHasChanged with its id, once the awaited push has ended; a push that rejects skips it.
 */
import { prescriptionApi } from '@/api_repository';
import { OrderItemEntity, PatientEntity, type MedicineSuggestModel } from '@/api_repository/models';
import { orderHasChanged } from '@/base_business/care/orders/LiveOrder';
import { openPatientById } from '@/base_business/care/patients/openPatientById';
import { askThenOpen } from '@/core/askThenOpen';
import { nav } from '@/core/navigation';

/** The ways out of a chat into the other features. Each resolves when the doctor is back. */
export class IMPushManager {
  /** With the prescription as the server knows it. */
  static pushPrescriptionDetail(prescriptionOrderId: number, onLoaded: (answer: MedicineSuggestModel) => unknown): Promise<void> {
    return askThenOpen(() => prescriptionApi.getPrescriptionOrder(prescriptionOrderId), onLoaded, { loading: true });
  }

  static async pushIllnessEdit(caseHistoryId: number | undefined, order: OrderItemEntity): Promise<void> {
    // A copy, so the caller's order keeps its own caseHistoryId; the one given here overrides it,
    // and undefined becomes 0.
    const argsOrderItemEntity = new OrderItemEntity({ ...order, caseHistoryId: caseHistoryId ?? 0 });
    await nav.push('/page_illness_history', { argsOrderItemEntity });
    await orderHasChanged(order.id);
  }

  static pushHealth(patientId: number): Promise<void> {
    return openPatientById(patientId);
  }

  static async pushMedicineSuggest(order: OrderItemEntity): Promise<void> {
    // Put together from the order alone, without a request; serviceOrderId is the order's own id.
    const patientEntity = new PatientEntity({
      patientAccountId: order.patientAccountId,
      patientId: order.patientId,
      patientName: order.patientName,
      sex: order.patientSex,
      age: order.patientAge,
      serviceOrderId: order.id,
    });
    await nav.push('/page_medicine_suggest', { showType: 1, patientEntity, orderItemEntity: order });
    await orderHasChanged(order.id);
  }
}
