/*
 * Shows how a meeting stands: a coloured title with a picture, a sentence below it and the time of
 * the status. The status code picks a `Look` from `looks`, and the function in it makes the
 * sentence from the meeting itself. The words of the title come from `DoctorHelper`, not from this
 * table.
 */
import type { MeetingDoctorDetailBodyModel } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { WidgetImage } from '@/ui_kit';

type Meeting = MeetingDoctorDetailBodyModel;
type Look = [picture: string, color: string, explain: (meeting: Meeting) => string | undefined];

/**
 * Serves both cancelled codes: the owner reads `cancelReason`, everyone else the `refuseReason` of
 * `involvedDr`, or nothing if that is absent.
 */
const cancelled: Look = ['cancel', 'var(--text-faint)', ({ owned, cancelReason, involvedDr }) => (owned ? cancelReason : involvedDr?.refuseReason)];
const looks: Record<string, Look> = {
  WAITING: ['waiting', 'var(--orange)', () => '等待受邀医生审核…'],
  PROCESSING: ['processing', 'var(--red)', () => '会诊正在进行中……'],
  WAIT_WRITE: ['wait_write', 'var(--blue)', () => '请填写会诊综合意见'],
  DONE: ['done', 'var(--green)', () => '会诊已结束'],
  CANCLED_YQ: cancelled,
  CANCLED_SY: cancelled,
  REFUSE: ['refuse', 'var(--text-soft)', () => '您已拒绝会诊'],
};

export function MeetingStatusHeader({ meeting }: { meeting: Meeting }) {
  // A status that the table lacks yields an empty array, so picture, colour and sentence drop out
  // while title and time remain.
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
