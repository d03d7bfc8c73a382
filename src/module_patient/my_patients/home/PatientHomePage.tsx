/*
 * Brings together the doctor's patients, the groups and a menu for the QR code, a new group and a
 * message to many. The groups are created here and shared by the menu and the groups tab, so a
 * group added from the menu appears there after the refresh. A message starts from an unsent draft
 * if there is one, otherwise from the picker.
 */
import { useEffect, useState } from 'react';
import type { PatientEntity } from '@/api_repository/models';
import { useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { NvrAppBar, TextEditingController } from '@/ui_kit';
import { agrees } from '@/ui_kit/dialogs/askFirst';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { PatientPage } from '../all_patients/PatientPage';
import { forgetMessageTo, unsentTo } from '../group_message/messageDrafts';
import { askGroupName } from '../groups/askGroupName';
import { PatientDividePage } from '../groups/PatientDividePage';
import { PatientGroups } from '../groups/PatientGroups';
import { PatientHomeHeader } from './PatientHomeHeader';
import './PatientHomePage.css';

/** The second tab of the main page: everything about the doctor's patients starts here. */
export function PatientHomePage() {
  const groups = useOwned(() => new PatientGroups());
  // Lives as long as the page: `askGroupName` clears it only after a successful save, so a name
  // given up halfway is offered again.
  const [groupName] = useState(() => new TextEditingController());
  useEffect(() => void groups.refresh(), [groups]);

  const addGroup = async () => {
    await askGroupName('新建分组', groupName, (name) => groups.add(name));
    void groups.refresh();
  };
  // The bar hands back an index, so the order counts: 0 opens the QR code, 1 adds a group, 2
  // writes to many.
  const menu = [() => void nav.push('/me_qrcode'), () => void addGroup(), () => void writeToMany()];
  return (
    <div className="page patient-home">
      {NvrAppBar.titleAppbarWithRightImageAndPop((value) => menu[value]!())}
      <TabPages
        header={<PatientHomeHeader />}
        tabs={[
          { label: '患者列表', page: <PatientPage doctorAccountId={0} /> },
          { label: '患者分组', page: <PatientDividePage groups={groups} /> },
        ]}
      />
    </div>
  );
}

/** The message takes the picker's place: from there the way back leads to the patients. */
async function writeToMany(): Promise<void> {
  const patientIds = unsentTo();
  if (patientIds) {
    // Only true goes on with the draft and ends here. Both other outcomes lead to the picker, but
    // only false drops the draft.
    const goesOn = await agrees(`上次写给${patientIds.length}位患者的消息尚未发送，是否继续编辑？`, { buttons: ['放弃', '继续编辑'] });
    if (goesOn) return void nav.push('/sendRichMessagePage', patientIds);
    // Who leaves the question open is asked again.
    if (goesOn === false) forgetMessageTo(patientIds);
  }
  // The callback uses `picker`, which is assigned by the time patients have been chosen.
  const picker = nav.openNamed('/patientListWithMultiSelectPage', {
    afterSelectEntity: (patients: PatientEntity[]) => {
      const ids = patients.map(({ patientId = 0 }) => String(patientId));
      void nav.replace('/sendRichMessagePage', ids, picker);
    },
  });
}
