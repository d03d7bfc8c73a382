/*
 * Gives the shared list its request: the base class supplies page and patient, the constructor
 * adds the fixed states 3 and 4.
 */
import { orderApi } from '@/api_repository';
import type { OrderItemEntity } from '@/api_repository/models';
import { RecordsOfPatient } from '@/base_business/care/patients/RecordsOfPatient';

const waitingOrDone = [3, 4];

/** The examinations that patients have ordered. */
export class ExamineServiceController extends RecordsOfPatient<OrderItemEntity> {
  constructor() {
    super((page, patientId) => orderApi.queryDoctorServerJCFW(page, waitingOrDone, patientId));
  }
}
