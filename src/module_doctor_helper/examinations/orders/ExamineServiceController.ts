import { action, makeObservable, observableRef } from 'mobx';
import { orderApi } from '@/api_repository';
import type { OrderItemEntity, PatientEntity } from '@/api_repository/models';
import { RecordList } from '@/core/list';

const waitingOrDone = [3, 4];

/** Who has ordered examinations: everybody, or one patient. */
export class ExamineServiceController extends RecordList<OrderItemEntity> {
  examinee: PatientEntity | undefined;

  constructor() {
    super((page) => orderApi.queryDoctorServerJCFW(page, waitingOrDone, this.examinee?.patientId));
    makeObservable(this, { examinee: observableRef, setExaminee: action });
  }

  show(examinee: PatientEntity | undefined): void {
    this.setExaminee(examinee);
    void this.restart();
  }

  setExaminee(examinee: PatientEntity | undefined): void {
    this.examinee = examinee;
  }
}
