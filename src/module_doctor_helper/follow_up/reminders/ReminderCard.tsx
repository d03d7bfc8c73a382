/*
 * Shows one saved reminder as a card, with a switch beside its title and a button below that opens
 * it. It keeps no state: the switch shows what the reminder says, and taps are passed on to the
 * parent.
 */
import type { HospitalRemindModel } from '@/api_repository/models';
import { S } from '@/core/screen';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { Switch } from '@/ui_kit';
import './reminders.css';

interface Props {
  title: string;
  textSize: number;
  reminder: HospitalRemindModel;
  onToggle: (isOn: boolean) => void;
  onTap: () => void;
}

export function ReminderCard({ title, textSize, reminder, onToggle, onTap }: Props) {
  const { enable, way, intervalTimes, startTime } = reminder;
  // "wx,sms" becomes 微信/短信; a single way has no comma and gets no slash.
  const ways = way.replace('wx', '微信').replace('sms', '短信').replace(',', '/');
  // "08:00,20:00" gives two times, and their number is shown as 2次.
  const times = intervalTimes.split(',');
  return (
    <article className="follow-up-card reminder-card">
      <header>
        <h2>{title}</h2>
        <Switch label={title} value={enable === 1} onToggle={onToggle} />
      </header>
      <button type="button" style={{ fontSize: S(textSize) }} onClick={onTap}>
        <span>{ways} 提醒</span>
        <span>{`${times.length}次 | ${TimeUtil.getNowTimeFormat3(startTime)} ${times.join('，')}`}</span>
      </button>
    </article>
  );
}
