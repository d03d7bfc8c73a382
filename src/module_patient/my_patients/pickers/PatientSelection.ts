import { action, makeObservable, observable, observableRef } from 'mobx';
import type { PatientEntity } from '@/api_repository/models';
import { overlay } from '@/core/overlay';
import type { JsonObject } from '@/core/records';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { PatientList } from '../PatientList';
import { keyOfPatient } from '../SectionedPatients';

const idsOf = (patients: readonly PatientEntity[]) => patients.map(({ patientId = 0 }) => patientId);

/** All patients, of whom the doctor chooses some. */
export class PatientSelection extends PatientList {
  /** `ready` once everybody is there: a choice among half of them would lose the others. */
  phase: 'loading' | 'ready' | 'failed' = 'loading';
  /** By what tells them apart, in the order of their choice. */
  chosen: ReadonlyMap<unknown, PatientEntity> = new Map();
  /** Who is to be chosen once everybody is there. */
  #wanted: readonly number[];

  constructor(given: readonly PatientEntity[] = []) {
    super();
    this.#wanted = idsOf(given);
    makeObservable(this, { phase: observable, chosen: observableRef, choose: action, enter: action });
  }

  open = async (): Promise<void> => {
    this.#wanted = this.ids;
    this.enter('loading');
    const isLoaded = await overlay.during(this.loadAll());
    if (isLoaded) this.chooseWanted();
    this.enter(isLoaded ? 'ready' : 'failed');
  };

  /** Each patient stands for himself: the others may have been chosen or left out on another phone since. */
  get content(): Record<string, true> {
    return Object.fromEntries(this.ids.map((id) => [`patient ${id}`, true]));
  }

  fill(content: JsonObject): void {
    const chosen = Object.keys(content).filter((name) => content[name]);
    this.#wanted = chosen.map((name) => wholeNumber(name.slice('patient '.length)) ?? 0);
    if (this.phase === 'ready') this.chooseWanted();
  }

  private get ids(): readonly number[] {
    return this.phase === 'ready' ? idsOf([...this.chosen.values()]) : this.#wanted;
  }

  private chooseWanted(): void {
    this.choose(this.patients.filter(({ patientId }) => patientId && this.#wanted.includes(patientId)));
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
