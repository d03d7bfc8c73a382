/*
 * Counts down to a moment. A clock reading kept in state is renewed once a second, and each
 * renewal draws the remaining time afresh.
 */
import { useEffect, useState } from 'react';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { WidgetImage } from '@/ui_kit';
import { remainingText, type ServiceType } from './remainingText';
import './top-bars.css';

interface Props {
  service: ServiceType;
  /** When the inquiry ends or the appointment begins, in milliseconds. */
  time: number;
}

export function ChatTopStatusBar({ service, time }: Props) {
  const [now, setNow] = useState(() => TimeUtil.currentTimeMillis());
  useEffect(() => {
    const timer = setInterval(() => setNow(TimeUtil.currentTimeMillis()), 1000);
    return () => clearInterval(timer);
  }, []);
  // The timer runs on while nothing is drawn, so a later `time` brings the bar back without a new
  // mount.
  if (time < now) return null;
  return (
    <p className="chat-top-bar">
      {WidgetImage.asset('images/im_message_warning_left.png')}
      <span className="chat-top-bar-time">{remainingText(service, Math.round((time - now) / 1000))}</span>
      <span className="chat-top-bar-state">{service === 'inquiry' ? '服务中' : '预约成功'}</span>
    </p>
  );
}
