/*
 * Maps the paths of the notice pages to components that are imported when they are needed. The two
 * detail pages turn the argument of the push into their prop.
 */
import type { NoticeMessageListItemModel, TeamMemberNotifyListItemModel } from '@/api_repository/models';
import { lazyPage, type RouteTable } from '@/core/navigation';

/**
 * The casts check nothing at run time: whoever pushes a detail path must hand over the whole
 * record, not its id.
 */
export const noticeRoutes: RouteTable = {
  '/pageNoticeMessageList': lazyPage(async () => (await import('./message_centre/NoticeParent')).NoticeParent),
  '/pageNoticeMessageDetail': lazyPage(
    async () => (await import('./announcements/NoticeMessageDetailPage')).NoticeMessageDetailPage,
    (args) => ({ announcement: args as NoticeMessageListItemModel }),
  ),
  '/pageTeamNotifyDetail': lazyPage(
    async () => (await import('./invitations/TeamNotifyDetailPage')).TeamNotifyDetailPage,
    (args) => ({ invitation: args as TeamMemberNotifyListItemModel }),
  ),
};
