import { action, makeObservable, observable, observableRef } from 'mobx';
import type { PatientEntity } from '@/api_repository/models';
import { overlay } from '@/core/overlay';
import { PatientList } from '../PatientList';
import { keyOfPatient } from '../SectionedPatients';

/** All patients, of whom the doctor chooses some. */
export class PatientSelection extends PatientList {
  /** `ready` once everybody is there: a choice among half of them would lose the others. */
  phase: 'loading' | 'ready' | 'failed' = 'loading';
  /** By what tells them apart, in the order of their choice. */
  chosen: ReadonlyMap<unknown, PatientEntity> = new Map();
  #atFirst: readonly PatientEntity[] = [];

  constructor(private readonly given: readonly PatientEntity[] = []) {
    super();
    makeObservable(this, { phase: observable, chosen: observableRef, choose: action, enter: action });
  }

  open = async (): Promise<void> => {
    this.enter('loading');
    const isLoaded = await overlay.during(this.loadAll());
    this.enter(isLoaded ? 'ready' : 'failed');
    if (!isLoaded) return;
    this.#atFirst = this.withIdsOf(this.given);
    // A choice that was interrupted goes on.
    this.choose(this.chosen.size > 0 ? this.withIdsOf([...this.chosen.values()]) : this.#atFirst);
  };

  get isChanged(): boolean {
    return this.chosen.size !== this.#atFirst.length || !this.#atFirst.every((patient) => this.isChosen(patient));
  }

  private withIdsOf(wanted: readonly PatientEntity[]): PatientEntity[] {
    const ids = new Set(wanted.map(({ patientId }) => patientId));
    return this.patients.filter(({ patientId }) => patientId && ids.has(patientId));
  }

  choose(patients: readonly PatientEntity[]): void {
    this.chosen = new Map(patients.map((patient) => [keyOfPatient(patient), patient]));
  }

  enter(phase: PatientSelection['phase']): void {
    this.phase = phase;
  }

  isChosen(patient: PatientEntity): boolean {
    return this.chosen.has(keyOfPatient(patient));
  }

  toggle(patient: PatientEntity): void {
    const others = [...this.chosen.values()].filter((one) => keyOfPatient(one) !== keyOfPatient(patient));
    this.choose(this.isChosen(patient) ? others : [...others, patient]);
  }
}
