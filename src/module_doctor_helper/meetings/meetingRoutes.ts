/*
 * Maps the route names of the meeting pages to their components. Each component sits behind a
 * dynamic `import()`, so its module is fetched when the loader runs and not along with this table;
 * `AdviceArguments` is imported as a type only and loads nothing.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { AdviceArguments } from './advice/MeetingAdviceMainPage';

/**
 * The second function turns the argument of a push into the props of the page:
 * `nav.push('/pageDoctorMeetingDetail', 7)` gives `{ meetingId: 7 }`. The casts check nothing at
 * run time, so whoever pushes must pass the right type.
 */
export const meetingRoutes: RouteTable = {
  '/pageDoctorMeetingCommit': lazyPage(async () => (await import('./application/DoctorMeetingCommitPage')).DoctorMeetingCommitPage),
  '/videoPlayer': lazyPage(
    async () => (await import('./video/NvrVideoPlayer')).NvrVideoPlayer,
    (url) => ({ url: url as string }),
  ),
  '/pageConsultationList': lazyPage(async () => (await import('./list/PageConsultationList')).PageConsultationList),
  '/pageConsultationSchedule': lazyPage(async () => (await import('./schedule/PageConsultationSchedule')).PageConsultationSchedule),
  '/pageDoctorMeetingDetail': lazyPage(
    async () => (await import('./detail/DoctorMeetingDetailPage')).DoctorMeetingDetailPage,
    (args) => ({ meetingId: args as number }),
  ),
  '/pageMeetingSearchDoctor': lazyPage(async () => (await import('./doctor_picker/SearchDoctorMorePage')).SearchDoctorMorePage),
  '/pageMeetingCommitResult': lazyPage(
    async () => (await import('./commit_result/MeetingCommitResult')).MeetingCommitResult,
    (args) => ({ meetingId: args as number }),
  ),
  '/pageMeetingAdvice': lazyPage(
    async () => (await import('./advice/MeetingAdvice')).MeetingAdvice,
    (args) => ({ text: args as string }),
  ),
  '/pageMeetingAdviceMain': lazyPage(
    async () => (await import('./advice/MeetingAdviceMainPage')).MeetingAdviceMainPage,
    (args) => args as AdviceArguments,
  ),
  '/pageMeetingSuggestBook': lazyPage(async () => (await import('./advice/MeetingSuggestBook')).MeetingSuggestBook),
};
