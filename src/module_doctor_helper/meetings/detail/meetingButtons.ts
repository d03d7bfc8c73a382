import type { MeetingDoctorDetailBodyModel } from '@/api_repository/models';

export type MeetingButton = 'enter' | 'cancel' | 'end' | 'accept' | 'refuse' | 'withdraw' | 'video' | 'advice';

/** What the doctor can do now, by his part in the meeting and by how it stands. */
export function meetingButtons({ status, owned, canCancel, hzType, involvedDr }: MeetingDoctorDetailBodyModel): MeetingButton[] {
  const enter: MeetingButton[] = hzType === 'ONLINE' ? ['enter'] : [];
  switch (status) {
    case 'WAITING':
      if (!canCancel) return enter;
      if (owned) return ['cancel', ...enter];
      return involvedDr?.status === 'ACCEPT' ? ['withdraw', ...enter] : ['refuse', 'accept'];
    case 'PROCESSING':
      return owned ? ['end', ...enter] : enter;
    case 'DONE':
      return ['video', 'advice'];
    case 'CANCLED_SY':
    case 'REFUSE':
      return owned ? [] : ['video', 'advice'];
    default:
      return [];
  }
}
