import type { PatientEntity } from '@/api_repository/models';
import { PatientPageRefreshEvent, patientPageBus } from '@/base_business/page_parts/refresh/buses';
import { nav } from '@/core/navigation';

/** What the patient's page closes with when the doctor has let him go. */
const isUnbound = 1;

export async function openPatient(patientEntity: PatientEntity): Promise<void> {
  const result = await nav.push('/patientDetailPage', { patientEntity, type: 0 });
  if (result === isUnbound) void patientPageBus.add(new PatientPageRefreshEvent());
}
