/*
 * Draws one meeting of a list: its title and status, the time, diagnosis and doctors, and a button
 * that calls `onOpen`. The card keeps no state and leaves it to its owner what opening means.
 */
import type { ListMeetingModel } from '@/api_repository/models';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { CommonButton, WidgetImage } from '@/ui_kit';

const colors: Record<string, string> = {
  WAITING: 'var(--orange)',
  PROCESSING: 'var(--red)',
  WAIT_WRITE: 'var(--blue)',
  DONE: 'var(--green)',
  CANCLED: 'var(--text-faint)',
  CANCLED_YQ: 'var(--text-faint)',
  CANCLED_SY: 'var(--text-faint)',
  REFUSE: 'var(--red)',
};
/**
 * A code without an entry gets the green of `DONE`, so a new status must be added to `colors` if
 * it is to stand out.
 */
const statusColor = (status: string) => colors[status] ?? 'var(--green)';

interface Props {
  meeting: ListMeetingModel;
  onOpen: () => void;
}

export function MeetingCard({ meeting, onOpen }: Props) {
  // `status` decides only the colour. The text shown is `statusDesc`, and the line through it
  // depends on that text being exactly 已取消, so other wording leaves a cancelled meeting without
  // the line.
  const { title, status, statusDesc, urgency, createTime = 0 } = meeting;
  const { hzTime, hzStartTime = '', hzEndTime = '', diagnosis = '', doctorName = '', involvedDoctorName } = meeting;
  return (
    <article className="meeting-card">
      {urgency === 'URGENCY' && <span className="meeting-card-urgent">{WidgetImage.asset('images/meeting_emergency.png')}</span>}
      <header>
        <h2>{title}</h2>
        <span style={{ color: statusColor(status), textDecoration: statusDesc === '已取消' ? 'line-through' : undefined }}>{statusDesc}</span>
      </header>
      <div className="meeting-card-facts">
        <p>{`会诊时间：${TimeUtil.getNowTimeFormat3(hzTime)} ${hzStartTime}-${hzEndTime}`}</p>
        <p>会诊诊断：{diagnosis}</p>
        <p>邀请医生：{doctorName}</p>
        <p>受邀医生：{involvedDoctorName}</p>
      </div>
      <footer>
        <time>{TimeUtil.getNowTimeFormat1IgnoreSS(createTime)}</time>
        {CommonButton.borderButton(onOpen, '查看详情', { height: 32 })}
      </footer>
    </article>
  );
}
