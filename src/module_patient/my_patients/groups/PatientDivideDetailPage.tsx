import { useEffect } from 'react';
import type { PatientGroupModel } from '@/api_repository/models';
import { useOwned } from '@/core/bloc';
import { nav, useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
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
  const members = useOwned(() => new PatientDivideController(group.id));
  useEffect(() => void overlay.during(members.refresh()), [members]);

  const edit = async () => {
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
