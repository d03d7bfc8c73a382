import { computed, makeObservable } from 'mobx';
import type { PatientEntity } from '@/api_repository/models';
import type { Answer } from '@/core/ask';
import { PagedList } from '@/core/list';

interface Entry {
  section: string;
  patient: PatientEntity;
}

interface Options<A extends Answer> {
  load: (page: number) => Promise<A>;
  /** The patients under the titles of their sections. */
  read: (answer: A) => Map<string, PatientEntity[]> | undefined;
  pageSize: number | ((page: number) => number);
}

/** Tells patients apart; one without ids is only himself. */
export const keyOfPatient = (patient: PatientEntity): string | PatientEntity =>
  patient.patientId || patient.patientAccountId ? `${patient.patientId}/${patient.patientAccountId}` : patient;

/** Patients in the sections of the server, in its order. */
export class SectionedPatients<A extends Answer> extends PagedList<Entry, A> {
  constructor({ load, read, pageSize }: Options<A>) {
    super({
      load,
      read: (answer) => ({
        items: [...(read(answer) ?? [])].flatMap(([section, patients]) => patients.map((patient) => ({ section, patient }))),
      }),
      keyOf: ({ section, patient }) => {
        const key = keyOfPatient(patient);
        return typeof key === 'string' ? `${section}/${key}` : key;
      },
      pageSize,
    });
    makeObservable(this, { sections: computed, patients: computed });
  }

  get sections(): Map<string, PatientEntity[]> {
    const sections = new Map<string, PatientEntity[]>();
    for (const { section, patient } of this.items) {
      const known = sections.get(section);
      if (known) known.push(patient);
      else sections.set(section, [patient]);
    }
    return sections;
  }

  /** Everybody once, also who stands in several sections. */
  get patients(): PatientEntity[] {
    return [...new Map(this.items.map(({ patient }) => [keyOfPatient(patient), patient])).values()];
  }
}
