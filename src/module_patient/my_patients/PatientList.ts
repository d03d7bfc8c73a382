import { patientApi } from '@/api_repository';
import type { PatientModel } from '@/api_repository/models';
import { SectionedPatients } from './SectionedPatients';

const pageSize = 1000;
const everybody = 1;

/** All patients of a doctor; 0 is who is signed in. */
export class PatientList extends SectionedPatients<PatientModel> {
  constructor(doctorAccountId = 0) {
    super({
      load: (page) =>
        doctorAccountId === 0 ?
          patientApi.getPatientList(page, pageSize, everybody)
        : patientApi.getPatientListByDoctor(doctorAccountId, page, pageSize),
      read: ({ data }) => data,
      pageSize,
    });
  }

  /** Whoever chooses among all needs all pages. */
  async loadAll(): Promise<boolean> {
    if (!(await this.refresh())) return false;
    while (this.hasMore) if (!(await this.loadMore())) return false;
    return true;
  }
}
