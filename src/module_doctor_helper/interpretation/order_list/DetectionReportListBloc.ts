/*
 * Supplies the order list with records by turning a page and a patient id into a repository
 * request for three order states.
 */
import { CommonManagerRepository } from '@/api_repository';
import type { OrderItemEntity } from '@/api_repository/models';
import { RecordsOfPatient } from '@/base_business/care/patients/RecordsOfPatient';

/**
 * DetectionReportListPage has a label for each of these; a state added here without one there
 * would read as cancelled.
 */
const shownStates = [2, 3, 4];

/** The reports that the doctor was asked to interpret. */
export class DetectionReportListBloc extends RecordsOfPatient<OrderItemEntity> {
  constructor() {
    super((page, patientId) => new CommonManagerRepository().getDetectionReportList(page, shownStates, patientId));
  }
}
