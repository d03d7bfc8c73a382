import { cutPage, Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

/** What the platform tells its doctors, and who has read it. */
export function announcements({ api, data }: Hospital): void {
  api.get('notice/list', { keys: ['pageNo', 'pageSize'] }, ({ values }) => cutPage(data.announcements.all, values));

  api.get('notice/detail/*', {}, ({ doctor, rest }) => {
    const announcement = data.announcements.find(rest);
    if (!announcement) throw new Refusal(1, '公告不存在');
    data.announcements.read(announcement, doctor.id);
    return announcement;
  });
}
