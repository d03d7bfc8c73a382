import { action, makeObservable, observableRef } from 'mobx';
import type { PatientEntity } from '@/api_repository/models';
import { RecordList } from '@/core/list';

type Load<T extends object> = ConstructorParameters<typeof RecordList<T>>[0];

/** Records of all patients, or of the one that the doctor has chosen in a `PatientFilter`. */
export class RecordsOfPatient<T extends object> extends RecordList<T> {
  patient: PatientEntity | undefined;

  constructor(load: (page: number, patientId?: number) => ReturnType<Load<T>>) {
    super((page) => load(page, this.patient?.patientId));
    makeObservable(this, { patient: observableRef, show: action });
  }

  show(patient: PatientEntity | undefined): void {
    this.patient = patient;
    void this.restart();
  }
}
