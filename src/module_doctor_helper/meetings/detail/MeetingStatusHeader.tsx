import type { MeetingDoctorDetailBodyModel } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { WidgetImage } from '@/ui_kit';

type Meeting = MeetingDoctorDetailBodyModel;
type Look = [picture: string, color: string, explain: (meeting: Meeting) => string | undefined];

const cancelled: Look = ['cancel', '#999999', ({ owned, cancelReason, involvedDr }) => (owned ? cancelReason : involvedDr?.refuseReason)];
const looks: Record<string, Look> = {
  WAITING: ['waiting', '#FF8200', () => '等待受邀医生审核…'],
  PROCESSING: ['processing', '#FF4D4F', () => '会诊正在进行中……'],
  WAIT_WRITE: ['wait_write', '#1890FF', () => '请填写会诊综合意见'],
  DONE: ['done', '#1AB370', () => '会诊已结束'],
  CANCLED_YQ: cancelled,
  CANCLED_SY: cancelled,
  REFUSE: ['refuse', '#666666', () => '您已拒绝会诊'],
};

export function MeetingStatusHeader({ meeting }: { meeting: Meeting }) {
  const [picture, color, explain] = looks[meeting.status ?? ''] ?? [];
  return (
    <section className="meeting-card-status">
      <h2 style={{ color }}>
        {picture && WidgetImage.asset(`images/meeting_status_${picture}.png`)}
        {DoctorHelper.getMeetingStatus(meeting.status)}
      </h2>
      <p>{explain?.(meeting)}</p>
      <time>{TimeUtil.getNowTimeFormat1({ milliseconds: meeting.statusTime })}</time>
    </section>
  );
}
