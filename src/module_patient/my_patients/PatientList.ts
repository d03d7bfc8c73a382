import { patientApi } from '@/api_repository';
import type { PatientModel } from '@/api_repository/models';
import { SectionedPatients } from './SectionedPatients';

const everybody = 1;
const firstRows = 100;
const pageSize = 1000;

/** All patients of a doctor; 0 is who is signed in. The first rows come alone, the thousands from the start after them. */
export class PatientList extends SectionedPatients<PatientModel> {
  constructor(doctorAccountId = 0) {
    super({
      load: (page) => {
        const [pageNo, size] = page === 1 ? [1, firstRows] : [page - 1, pageSize];
        return doctorAccountId === 0 ?
            patientApi.getPatientList(pageNo, size, everybody)
          : patientApi.getPatientListByDoctor(doctorAccountId, pageNo, size);
      },
      read: ({ data }) => data,
      pageSize: (page) => (page === 1 ? firstRows : pageSize),
    });
  }

  /** Whoever chooses among all needs all pages. */
  async loadAll(): Promise<boolean> {
    if (!(await this.refresh())) return false;
    while (this.hasMore) if (!(await this.loadMore())) return false;
    return true;
  }
}
