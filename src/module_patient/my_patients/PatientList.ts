import { computed, makeObservable } from 'mobx';
import { patientApi } from '@/api_repository';
import type { PatientEntity, PatientModel } from '@/api_repository/models';
import { PagedList } from '@/core/list';
import { overlay } from '@/core/overlay';

interface Entry {
  /** The title of the section that the server puts the patient in. */
  section: string;
  patient: PatientEntity;
}

const pageSize = 1000;
const everybody = 1;

/** Tells patients apart; one without ids is only himself. */
export const keyOfPatient = (patient: PatientEntity): string | PatientEntity =>
  patient.patientId || patient.patientAccountId ? `${patient.patientId}/${patient.patientAccountId}` : patient;

/** All patients of a doctor, in the sections of the server and in their order; 0 is who is signed in. */
export class PatientList extends PagedList<Entry, PatientModel> {
  constructor(doctorAccountId = 0) {
    super({
      load: (page) =>
        doctorAccountId === 0 ?
          patientApi.getPatientList(page, pageSize, everybody)
        : patientApi.getPatientListByDoctor(doctorAccountId, page, pageSize),
      read: ({ data }) => ({
        items: [...(data ?? [])].flatMap(([section, patients = []]) => patients.map((patient) => ({ section, patient }))),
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

  /** Whoever chooses among all needs all pages. */
  async loadAll(): Promise<boolean> {
    if (!(await this.refresh())) return false;
    while (this.hasMore) if (!(await this.loadMore())) return false;
    return true;
  }

  override fail(complaint: string): void {
    super.fail(complaint);
    if (this.status === 'failed') overlay.showToast(complaint);
  }
}
