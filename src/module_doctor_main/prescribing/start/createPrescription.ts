/*
 * Sends the patient's ids and the chosen lines, then swaps the page for the editor with whatever
 * data came back.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import type { MedicineSearchItemModel, PatientEntity } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { nav, type Route } from '@/core/navigation';

/** Starts a prescription with these lines; the editor takes the page's place. */
export async function createPrescription(patient: PatientEntity, list: MedicineSearchItemModel[], page: Route): Promise<void> {
  const { serviceOrderId = 0, patientAccountId = 0, patientId = 0 } = patient;
  const repository = new PrescriptionManagerRepository();
  const answer = await ask(() => repository.create({ serviceOrderId, patientAccountId, patientId, list }), { loading: true });
  // A page that was closed during the request is left alone, even though the prescription may have
  // been created by then.
  if (answer && page.isOpen) void nav.replace('/page_medicine_detail_edit', answer.data ?? '', page);
}
