/*
 * Shows the patients of one group and leads to its settings. The member list created here is
 * shared with the settings page, which refreshes it before patients are chosen. What that page
 * closes with decides whether this one closes too or stays and refreshes.
 */
import type { PatientGroupModel } from '@/api_repository/models';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { nav, useRoute } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { openPatient } from '../openPatient';
import { PatientRow } from '../PatientRow';
import { PatientSections } from '../PatientSections';
import { PatientDivideController } from './PatientDivideController';
import { PatientDivideEditPage, type GroupChange } from './PatientDivideEditPage';
import './groups.css';

/** A group with its patients. */
export function PatientDivideDetailPage({ group }: { group: PatientGroupModel }) {
  const page = useRoute();
  const members = useRecordList(() => new PatientDivideController(group.id), { loading: true });

  const edit = async () => {
    // The result is 'rename' or 'delete' when the group itself changed. It is empty after a plain
    // way back or a new choice of patients, and then only the members are fetched again.
    const settings = nav.openPage<GroupChange>(() => <PatientDivideEditPage group={group} members={members} />);
    // A group with another name, or none any more, is seen among the others.
    if (await settings.result) page.close();
    else void members.refresh();
  };
  return (
    <div className="page">
      {NvrAppBar.titleAppbarWithRightImage(() => void edit(), 'images/common_appbar_more.png', group.groupName, { label: '分组设置' })}
      <PatientSections list={members}>
        {(patient) => <PatientRow patient={patient} hasArrow onTap={() => void openPatient(patient)} />}
      </PatientSections>
    </div>
  );
}
