/*
 * Gives each of four kinds of health record its own paged list. The classes differ only in their
 * record type and in the request they hand to RecordList, which supplies the page number.
 */
import { patientApi } from '@/api_repository';
import type { BloodGlucoseListRespModel, BloodPressureListRespModel, HeartRateListRespModel, WeightListRespModel } from '@/api_repository/models';
import { RecordList } from '@/core/list';

export class PatientBloodGlucoseListController extends RecordList<BloodGlucoseListRespModel> {
  /**
   * The request keeps the patient id it was created with, so another patient needs a new
   * controller.
   */
  constructor(patientId: number) {
    super((page) => patientApi.getBloodGlucoseList(patientId, page));
  }
}

export class PatientBloodPressureListController extends RecordList<BloodPressureListRespModel> {
  constructor(patientId: number) {
    super((page) => patientApi.getBloodPressureList(patientId, page));
  }
}

export class PatientHeartRateListController extends RecordList<HeartRateListRespModel> {
  constructor(patientId: number) {
    super((page) => patientApi.getHeartRateList(patientId, page));
  }
}

export class PatientWeightListController extends RecordList<WeightListRespModel> {
  constructor(patientId: number) {
    super((page) => patientApi.getWeightList(patientId, page));
  }
}
