/*
 * Joins the announcements and the team notices as two tabs under one title bar.
 */
import { NvrAppBar } from '@/ui_kit';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { NoticeMessageListPage } from '../announcements/NoticeMessageListPage';
import { TeamNotifyListPage } from '../invitations/TeamNotifyListPage';

/**
 * These elements are made once, when the module loads; the pages' own state begins when TabPages
 * mounts them.
 */
const tabs = [
  { label: '公告', page: <NoticeMessageListPage /> },
  { label: '通知', page: <TeamNotifyListPage /> },
];

/** What the platform and other doctors tell this one. */
export const NoticeParent = () => (
  <div className="page">
    {NvrAppBar.getTitleAppBarNormal({ title: '消息' })}
    <TabPages tabs={tabs} />
  </div>
);
