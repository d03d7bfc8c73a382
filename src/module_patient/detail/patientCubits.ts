import { patientApi } from '@/api_repository';
import type { HealthArchivesModel, PatientServiceModel, PatientTestDetailModel, PatientTestModel } from '@/api_repository/models';
import { AnswerCubit } from '@/base_business/page_parts/answers/AnswerCubit';

export class HealthArchivesCubit extends AnswerCubit<HealthArchivesModel> {
  constructor(patientId: number) {
    super(() => patientApi.getPatientDocument(patientId));
  }
}

/** The orders that the patient had with the doctor. */
export class PatientServiceCubit extends AnswerCubit<PatientServiceModel> {
  constructor(patientId: number) {
    super(() => patientApi.getServerOrderList(patientId));
  }
}

/** The questionnaires that the patient filled in. */
export class PatientTestCubit extends AnswerCubit<PatientTestModel> {
  constructor(patientId: number) {
    super(() => patientApi.qaHistory(patientId));
  }
}

/** The questions of one of them, with the patient's answers. */
export class PatientTestDetailCubit extends AnswerCubit<PatientTestDetailModel> {
  constructor(questionUserRefId: number) {
    super(() => patientApi.qaDetail(questionUserRefId));
  }
}
