import { HomePage } from '@/module_doctor_main/home/HomePage';
import { MissingPage } from '../MissingPage';
import type { Tab } from './TabBar';

interface Options {
  showsSchool: boolean;
  patientBadge: number;
  select: (position: number) => void;
}

const pictures = (name: string) => ({
  normal: `images/page_${name}_tab_normal.png`,
  selected: `images/page_${name}_tab_selected.png`,
});

export function mainTabs({ showsSchool, patientBadge, select }: Options): Tab[] {
  return [
    { key: 'home', label: '工作室', pictures: pictures('main'), page: <HomePage onSelectTab={select} /> },
    { key: 'patients', label: '我的患者', pictures: pictures('patient'), badge: patientBadge, page: <MissingPage /> },
    ...(showsSchool ? [{ key: 'school', label: '学术中心', pictures: pictures('school'), page: <MissingPage /> }] : []),
    { key: 'me', label: '个人中心', pictures: pictures('me'), page: <MissingPage /> },
  ];
}
