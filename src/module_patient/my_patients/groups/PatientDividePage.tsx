/*
 * Draws the doctor's groups as buttons with name and number of patients. The list belongs to the
 * caller, who can refresh it as well.
 */
import type { PatientGroupModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { nav } from '@/core/navigation';
import { CommonListItem } from '@/ui_kit';
import { PatientDivideDetailPage } from './PatientDivideDetailPage';
import type { PatientGroups } from './PatientGroups';
import './groups.css';

/** The groups, each of which opens with its patients. */
export function PatientDividePage({ groups }: { groups: PatientGroups }) {
  const open = async (group: PatientGroupModel) => {
    // Waits until the group's page has closed. The refresh then follows whatever was done there,
    // since name, count or the group itself may have changed.
    await nav.openPage(() => <PatientDivideDetailPage group={group} />).result;
    void groups.refresh();
  };
  return (
    <PagedListView list={groups} className="patient-groups">
      {(group) => (
        <button key={group.id} type="button" onClick={() => void open(group)}>
          {CommonListItem.listItemWithSubTitleInBottom(`${group.count}人`, group.groupName)}
        </button>
      )}
    </PagedListView>
  );
}
