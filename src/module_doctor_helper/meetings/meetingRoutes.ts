import { lazyPage, type RouteTable } from '@/core/navigation';

export const meetingRoutes: RouteTable = {
  '/pageDoctorMeetingCommit': lazyPage(async () => (await import('./application/DoctorMeetingCommitPage')).DoctorMeetingCommitPage),
  '/pageMeetingSearchDoctor': lazyPage(async () => (await import('./doctor_picker/SearchDoctorMorePage')).SearchDoctorMorePage),
  '/videoPlayer': lazyPage(
    async () => (await import('./video/NvrVideoPlayer')).NvrVideoPlayer,
    (url) => ({ url: url as string }),
  ),
};
