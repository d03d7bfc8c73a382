import { apiClient } from '@/api_repository';
import { PatientEntity, type MedicineSuggestModel, type OrderItemEntity } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { nav } from '@/core/navigation';

/** The ways out of a chat into the other features. Each resolves when the doctor is back. */
export class IMPushManager {
  /** The prescription as the server knows it; nothing when the doctor has been told why not. */
  static pushPrescriptionDetail(prescriptionOrderId: number): Promise<MedicineSuggestModel | undefined> {
    return ask(() => apiClient.getPrescriptionOrder(prescriptionOrderId), { loading: true });
  }

  static async pushIllnessEdit(caseHistoryId: number | undefined, order: OrderItemEntity): Promise<void> {
    order.caseHistoryId = caseHistoryId ?? 0;
    await nav.push('/page_illness_history', { argsOrderItemEntity: order });
  }

  static async pushHealth(patientId: number): Promise<void> {
    const answer = await ask(() => apiClient.getPatient(patientId));
    if (answer) await nav.push('/patientDetailPage', { patientEntity: answer.data, type: 0 });
  }

  static async pushMedicineSuggest(order: OrderItemEntity): Promise<void> {
    const patientEntity = new PatientEntity({
      patientAccountId: order.patientAccountId,
      patientId: order.patientId,
      patientName: order.patientName,
      sex: order.patientSex,
      age: order.patientAge,
      serviceOrderId: order.id,
    });
    await nav.push('/page_medicine_suggest', { showType: 1, patientEntity, orderItemEntity: order });
  }
}
