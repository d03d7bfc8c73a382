import { lazy } from 'react';
import { MissingPage } from '../MissingPage';
import type { Tab } from './TabBar';

const HomePage = lazy(async () => ({ default: (await import('@/module_doctor_main/home/HomePage')).HomePage }));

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
