import { WidgetImage } from '@/ui_kit';
import { FeedbackStatus } from '../FeedbackTool';

interface Look {
  icon: string;
  heading: string;
  color: string;
  message: string;
}

const finished = {
  icon: 'images/page_medicine_suggest_result_pass_icon.png',
  color: '#1AB370',
  message: '我们已处理您反馈的问题',
};

const looks: Record<FeedbackStatus, Look> = {
  [FeedbackStatus.todo]: {
    icon: 'images/page_medicine_suggest_result_passing_icon.png',
    heading: '待处理',
    color: '#FF8200',
    message: '请耐心等待，我们即将处理您反馈的问题',
  },
  [FeedbackStatus.doing]: {
    icon: 'images/common_status_doing.png',
    heading: '处理中',
    color: '#FF8200',
    message: '请稍后，我们正在处理您反馈的问题',
  },
  [FeedbackStatus.done]: { ...finished, heading: '已处理' },
  [FeedbackStatus.toComment]: { ...finished, heading: '待评价' },
  [FeedbackStatus.commentDone]: { ...finished, heading: '已评价' },
};

/** Where the ticket stands, and since when. */
export function FeedbackStatusWidget({ status, time }: { status: FeedbackStatus; time: string }) {
  const { icon, heading, color, message } = looks[status];
  return (
    <section className="detail-card ticket-status">
      <h2 style={{ color }}>
        {WidgetImage.asset(icon, { width: 24, height: 24 })}
        {heading}
      </h2>
      <p>{message}</p>
      <time>{time}</time>
    </section>
  );
}
