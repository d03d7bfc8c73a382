/*
 * Holds the doctor's groups, loaded in one request, and adds new ones. Adding doesn't touch the
 * loaded items, so the caller has to refresh the list afterwards.
 */
import { patientApi } from '@/api_repository';
import type { PatientGroupListModel, PatientGroupModel } from '@/api_repository/models';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { idsWith } from '@/base_business/forms/sent_once/idsWith';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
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

  /** True once the server has it. */
  async add(groupName: string): Promise<boolean> {
    // Besides the request itself, `sendOnce` gets the means to look for the group in the server's
    // list and to rename one by its id.
    return !!(await sendOnce({
      name: 'new group of patients',
      content: { groupName },
      send: () => patientApi.patientGroupsAdd(groupName),
      // Asks the server anew instead of reading `items`, which may be older than the attempt.
      find: async (group) => idsWith(await dataOf(patientApi.patientGroupsList()), group),
      title: (group) => group.groupName,
      amend: (id) => patientApi.patientGroupsUpdate(id, groupName),
    }));
  }
}
