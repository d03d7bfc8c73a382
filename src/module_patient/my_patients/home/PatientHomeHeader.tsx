/*
 * Draws the top of the patients' home page: the search field and two entries, one to add a patient
 * and one to those waiting for a follow-up. The search gets account 0, which stands for the
 * signed-in doctor.
 */
import { nav } from '@/core/navigation';
import { W } from '@/core/screen';
import { CommonDivider, CommonListItem } from '@/ui_kit';
import { openPicker } from '@/ui_kit/lists/openPicker';
import { PatientNewOrderPage } from '../follow_ups/PatientNewOrderPage';
import { openPatientQuery } from '../search/PatientQueryPage';
import { PatientSearchField } from '../search/PatientSearchField';

export function PatientHomeHeader() {
  return (
    <>
      <PatientSearchField doctorAccountId={0} />
      <EntryRow icon="images/page_me_center.png" label="新增患者" onTap={openPatientQuery} />
      {CommonDivider.commonDivider()}
      <EntryRow icon="images/page_patient_visit.png" label="待随诊患者" onTap={() => nav.openPage(() => <PatientNewOrderPage />)} />
    </>
  );
}

/**
 * Hands the tap to `openPicker` instead of calling it directly, so both entries open in the same
 * way.
 */
function EntryRow({ icon, label, onTap }: { icon: string; label: string; onTap: () => void }) {
  return (
    <button type="button" className="patient-home-entry" onClick={() => openPicker(onTap)}>
      {CommonListItem.listItemWithIcon(W(72), icon, label)}
    </button>
  );
}
