import { CommonManagerRepository } from '@/api_repository';
import type { OrderItemEntity } from '@/api_repository/models';
import { RecordList } from '@/core/list';

const shownStates = [2, 3, 4];

/** The reports that the doctor was asked to interpret, for one patient or for all. */
export class DetectionReportListBloc extends RecordList<OrderItemEntity> {
  constructor(patientId?: number) {
    super((page) => new CommonManagerRepository().getDetectionReportList(page, shownStates, patientId));
  }
}
