/*
 * Binds one patient's two ids to the report request, so that the list has only to supply a page
 * number.
 */
import { examinationApi } from '@/api_repository';
import type { PatientEntity, ReportModel } from '@/api_repository/models';
import { RecordList } from '@/core/list';

export class PatientReportListController extends RecordList<ReportModel> {
  constructor({ patientId = 0, patientAccountId = 0 }: PatientEntity) {
    super((pageNo) => examinationApi.detectionReportList({ patientId, patientAccountId, pageNo }));
  }
}
