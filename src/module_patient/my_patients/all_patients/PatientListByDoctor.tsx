/*
 * Frames one doctor's patients as a page with title, search field and list. Both get the same
 * `doctorAccountId`, so the search and the list concern the same doctor.
 */
import { NvrAppBar } from '@/ui_kit';
import { PatientSearchField } from '../search/PatientSearchField';
import { PatientPage } from './PatientPage';
import './PatientPage.css';

/** The patients of a doctor of the same team. */
export function PatientListByDoctor({ doctorAccountId }: { doctorAccountId: number }) {
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '患者列表' })}
      <PatientSearchField doctorAccountId={doctorAccountId} />
      <PatientPage doctorAccountId={doctorAccountId} />
    </div>
  );
}
