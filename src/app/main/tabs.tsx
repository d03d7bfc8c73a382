/*
 * Builds the list of tabs in the order of their positions: home 0, patients 1, then school if
 * shown, and the doctor's own last.
 */
import { HomePage } from '@/module_doctor_main/home/HomePage';
import { SchoolHomePage } from '@/module_doctor_helper/academic_centre/home/SchoolHomePage';
import { PatientHomePage } from '@/module_patient/my_patients/home/PatientHomePage';
import { MePage } from '@/module_personal_center/me/MePage';
import { tabHeads, type Tab } from './TabBar';

interface Options {
  showsSchool: boolean;
  /** The position of the tab in sight. */
  selected: number;
  patientBadge: number;
  select: (position: number) => void;
}

export function mainTabs({ showsSchool, selected, patientBadge, select }: Options): Tab[] {
  // The last tab is at 3 with the school and at 2 without it, so position 2 covers it only while
  // the school is shown.
  return [
    { ...tabHeads.home, page: <HomePage onSelectTab={select} isCovered={selected !== 0} /> },
    { ...tabHeads.patients, badge: patientBadge, page: <PatientHomePage /> },
    ...(showsSchool ? [{ ...tabHeads.school, page: <SchoolHomePage isCovered={selected !== 2} /> }] : []),
    { ...tabHeads.me, page: <MePage isCovered={selected < (showsSchool ? 3 : 2)} /> },
  ];
}
