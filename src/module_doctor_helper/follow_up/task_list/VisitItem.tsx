/*
 * Draws one task as a card in the list of its status and opens the page that fits it. The status
 * comes from the list, not from the task, and decides the text, the date, the label and whether
 * the card can be tapped.
 */
import type { RecentListBean } from '@/api_repository/models';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { ThreeDayCheck } from './ThreeDayCheck';
import { VisitPatient } from './VisitPatient';
import { VisitStatus } from './VisitStatus';
import './task-list.css';

interface Props {
  status: VisitStatus;
  task: RecentListBean;
  /** The doctor was where he can change the task. */
  onRefresh: () => void;
}

/**
 * There is no entry for tasks to do, whose label depends on the date instead.
 */
const labels = { [VisitStatus.doing]: '随访中', [VisitStatus.done]: '已随访', [VisitStatus.cancel]: '已取消' };

export function VisitItem({ status, task, onRefresh }: Props) {
  const isToDo = status === VisitStatus.todo;
  const { expectTime = 0, expectTimeStr, planName, imDesc } = task;
  const description = isToDo ? planName : imDesc;
  // A waiting task is labelled only when overdue: -1 gives 超时未随访, while 0 or a missing value gives
  // false, which React renders as nothing.
  const label = isToDo ? (expectTimeStr ?? 0) < 0 && '超时未随访' : labels[status];

  const open = async () => {
    // A finished task is only looked at, so its page is opened without waiting and without a
    // refresh afterwards.
    if (status === VisitStatus.done) {
      void nav.push('/page_visit_detail', task);
      return;
    }
    await nav.push('/page_visit_todo_or_doing_detail', task);
    // Runs only once the doctor is back, as the push above is awaited; earlier, the lists would
    // miss what he did there.
    onRefresh();
  };
  const isCancelled = status === VisitStatus.cancel;
  // A cancelled task has no page to open: it becomes a plain div without the type and the click
  // handler that a button gets.
  const Card = isCancelled ? 'div' : 'button';
  return (
    <Card className="follow-up-card visit-item" {...(!isCancelled && { type: 'button', onClick: () => void open() })}>
      <VisitPatient task={task} hint={isCancelled ? undefined : '查看详情'} />
      {description && !isCancelled && <span className="visit-item-text">{description}</span>}
      <span className="visit-item-date">
        {isToDo && <ThreeDayCheck days={expectTimeStr} />}
        {isToDo
          ? TimeUtil.getNowTimeFormat3(expectTime)
          : // A task that was cancelled in time never began.
            TimeUtil.getNowTimeFormat1({ milliseconds: task.beginTime || expectTime })}
        <span className="visit-item-status" data-status={status}>
          {label}
        </span>
      </span>
    </Card>
  );
}
