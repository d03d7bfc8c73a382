import { lazyPage, type RouteTable } from '@/core/navigation';

export const meetingRoutes: RouteTable = {
  '/pageMeetingSearchDoctor': lazyPage(async () => (await import('./doctor_picker/SearchDoctorMorePage')).SearchDoctorMorePage),
};
