import { HomePage } from '@/module_doctor_main/home/HomePage';
import { MissingPage } from '../MissingPage';
import { tabHeads, type Tab } from './TabBar';

interface Options {
  showsSchool: boolean;
  patientBadge: number;
  select: (position: number) => void;
}

export function mainTabs({ showsSchool, patientBadge, select }: Options): Tab[] {
  return [
    { ...tabHeads.home, page: <HomePage onSelectTab={select} /> },
    { ...tabHeads.patients, badge: patientBadge, page: <MissingPage /> },
    ...(showsSchool ? [{ ...tabHeads.school, page: <MissingPage /> }] : []),
    { ...tabHeads.me, page: <MissingPage /> },
  ];
}
