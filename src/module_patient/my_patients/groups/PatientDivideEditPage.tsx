/*
 * Offers renaming a group, choosing its patients and deleting it. Each action closes the page once
 * it has succeeded, and the value it closes with tells the page below what happened. An action
 * that fails or is given up leaves the settings open.
 */
import { useState } from 'react';
import { patientApi } from '@/api_repository';
import type { PatientGroupModel } from '@/api_repository/models';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { moveOn } from '@/base_business/forms/sent_once/moveOn';
import { ask } from '@/core/ask';
import { nav, useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { CommonButton, CommonDialog, CommonListItem, NvrAppBar, TextEditingController } from '@/ui_kit';
import { askGroupName } from './askGroupName';
import { PatientDivideAddPage } from './PatientDivideAddPage';
import type { PatientDivideController } from './PatientDivideController';
import './groups.css';

/** What has become of the group itself; nothing when only its patients may have changed. */
export type GroupChange = 'rename' | 'delete';

interface Props {
  group: PatientGroupModel;
  members: PatientDivideController;
}

/** The settings of a group. */
export function PatientDivideEditPage({ group, members }: Props) {
  const page = useRoute<GroupChange>();
  // Kept in state so that a name typed but not saved is still there when the dialog is opened
  // again.
  const [newName] = useState(() => new TextEditingController());
  const { id, groupName } = group;

  const rename = async () => {
    // `askGroupName` keeps its dialog open on false, so the doctor can try again with the same
    // text.
    const save = async (name: string) => !!(await ask(() => patientApi.patientGroupsUpdate(id, name), { loading: true }));
    if (await askGroupName('重命名', newName, save)) page.close('rename');
  };
  const choosePatients = async () => {
    // Whoever isn't chosen leaves the group: the choice starts from those who are in it now.
    if (!(await overlay.during(members.refresh())) || nav.top !== page) return;
    // `patients` holds each person once, even one who stands in several sections, and is read only
    // after the refresh above has succeeded.
    const choice = nav.openPage<boolean>(() => <PatientDivideAddPage group={group} members={members.patients} />);
    // Closes without a value on purpose: the group still exists under its name, so the page below
    // stays and refreshes its members.
    if (await choice.result) page.close();
  };
  const remove = () => {
    const confirm = async () => {
      const isGone = async () => !(await dataOf(patientApi.patientGroupsList()))?.some((one) => one.id === id);
      if (!(await moveOn(() => patientApi.patientGroupsDelete(id), isGone))) return;
      // The dialog lies above the page and goes first; 'delete' then makes the group's own page
      // close as well.
      dialog.close();
      page.close('delete');
    };
    // `confirm` names `dialog` before it is assigned. That works because it runs only on a tap,
    // when the dialog already exists.
    const dialog = nav.openDialog(() => CommonDialog.confirmDialog(() => void confirm()));
  };
  return (
    <div className="page">
      {NvrAppBar.titleAppbar(groupName)}
      <div className="patient-group-settings">
        {CommonListItem.listItemWithTitleAndSub(groupName, () => void rename(), '分组名称')}
        {CommonListItem.listItemWithTitleAndSub('点击添加', () => void choosePatients(), '添加患者', { hintColor: 'var(--green)' })}
        {CommonButton.redBorderButton(remove)}
      </div>
    </div>
  );
}
