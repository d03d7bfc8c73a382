/*
 * Draws the status card of a ticket. The status picks an entry from a fixed table, which gives the
 * icon, title, colour and hint, while the time comes ready formatted from the caller.
 */
import { StatusCard, type StatusLook } from '@/base_business/page_parts/detail_pages/StatusCard';
import { FeedbackStatus } from '../FeedbackTool';

interface Look extends StatusLook {
  hint: string;
}

/**
 * Shared by the three states after handling, which differ only in their title.
 */
const finished = {
  icon: 'images/page_medicine_suggest_result_pass_icon.png',
  color: 'var(--green)',
  hint: '我们已处理您反馈的问题',
};

/**
 * Typed as a Record over the whole enum, so a status added there won't compile until it has a look
 * here. That is why the lookup below needs no fallback.
 */
const looks: Record<FeedbackStatus, Look> = {
  [FeedbackStatus.todo]: {
    icon: 'images/page_medicine_suggest_result_passing_icon.png',
    title: '待处理',
    color: 'var(--orange)',
    hint: '请耐心等待，我们即将处理您反馈的问题',
  },
  [FeedbackStatus.doing]: {
    icon: 'images/common_status_doing.png',
    title: '处理中',
    color: 'var(--orange)',
    hint: '请稍后，我们正在处理您反馈的问题',
  },
  [FeedbackStatus.done]: { ...finished, title: '已处理' },
  [FeedbackStatus.toComment]: { ...finished, title: '待评价' },
  [FeedbackStatus.commentDone]: { ...finished, title: '已评价' },
};

/** Where the ticket stands, and since when. */
export function FeedbackStatusWidget({ status, time }: { status: FeedbackStatus; time: string }) {
  return <StatusCard look={looks[status]} hint={looks[status].hint} time={time} />;
}
