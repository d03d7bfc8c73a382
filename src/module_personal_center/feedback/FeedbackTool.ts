/** How far a feedback ticket has come. */
export enum FeedbackStatus {
  todo,
  doing,
  done,
  toComment,
  commentDone,
}

interface Listed {
  status: FeedbackStatus;
  label: string;
  color: string;
}

const orange = 'var(--orange)';
const grey = 'var(--text-faint)';

const statuses: Record<string, Listed> = {
  WAIT_PROCESS: { status: FeedbackStatus.todo, label: '待处理', color: orange },
  PROCESSING: { status: FeedbackStatus.doing, label: '处理中', color: orange },
  PROCESSED: { status: FeedbackStatus.done, label: '已处理', color: 'var(--green)' },
  WAIT_EVALUATE: { status: FeedbackStatus.toComment, label: '待评价', color: 'var(--blue)' },
  EVALUATED: { status: FeedbackStatus.commentDone, label: '已评价', color: grey },
};

/** A status that the app doesn't know offers nothing to do. */
const unknown: Listed = { status: FeedbackStatus.todo, label: '已评价', color: grey };

const listed = (status: string) => statuses[status] ?? unknown;

/** Reads the server's word for a ticket's status. */
export class FeedbackTool {
  static stringToStatus(status: string): FeedbackStatus {
    return listed(status).status;
  }

  static stringToChineseStatus(status: string): string {
    return listed(status).label;
  }

  static stringToChineseStatusColor(status: string): string {
    return listed(status).color;
  }
}
