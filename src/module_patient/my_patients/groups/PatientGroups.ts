import { patientApi } from '@/api_repository';
import type { PatientGroupListModel, PatientGroupModel } from '@/api_repository/models';
import { PagedList } from '@/core/list';

/** The doctor's groups of patients. */
export class PatientGroups extends PagedList<PatientGroupModel, PatientGroupListModel> {
  constructor() {
    super({
      load: () => patientApi.patientGroupsList(),
      read: ({ data = [] }) => ({ items: data, total: data.length }),
      keyOf: ({ id }) => id,
      pageSize: Infinity,
    });
  }
}
