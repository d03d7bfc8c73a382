/*
 * Draws one questionnaire or one submission as a button, for the three lists that show them. The
 * optional parts are left out when the caller doesn't give them.
 */
import { TimeUtil } from '@/core/utils/TimeUtil';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import { StatusText, type StatusTexts } from '../StatusText';

/**
 * Keyed by words, unlike the numbers of the other task lists. A card whose status has no entry
 * here shows no status.
 */
const statuses: StatusTexts = {
  PROCESSING: ['进行中', 'var(--orange)'],
  PAUSED: ['暂停', 'var(--red)'],
  NOT_START: ['未开始', 'var(--blue)'],
  FINISHED: ['已结束', 'var(--green)'],
};

interface Props {
  title?: string;
  counts?: string;
  /** HTML. */
  description?: string;
  /**
   * In milliseconds or whatever unit TimeUtil takes; it is passed on unchanged, and a missing time
   * is formatted as 0.
   */
  time?: number;
  status?: string;
  onTap: () => void;
}

export function QuestionnaireCard({ title, counts, description, time = 0, status = '', onTap }: Props) {
  return (
    <button type="button" className="marketing-card questionnaire-card" onClick={onTap}>
      <strong>{title}</strong>
      {counts && <small>{counts}</small>}
      {description && <SafeHtml html={description} className="questionnaire-description" />}
      <span className="marketing-foot">
        <time>{TimeUtil.getNowTimeFormat2(time)}</time>
        <StatusText texts={statuses} status={status} />
      </span>
    </button>
  );
}
