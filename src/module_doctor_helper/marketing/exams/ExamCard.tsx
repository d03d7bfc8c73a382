/*
 * Draws a quiz or a contest as one button with name, status, time and picture, and leaves loading
 * and opening to the two pages that use it.
 */
import type { ReactNode } from 'react';
import { W } from '@/core/screen';
import { WidgetImage } from '@/ui_kit';
import { StatusText } from '../StatusText';

interface Props {
  name?: string;
  status?: number;
  /** Of what is over. */
  grey: string;
  /**
   * Ready-made content, since a contest shows one date and a quiz a span of two.
   */
  time: ReactNode;
  picture?: string;
  onTap: () => void;
}

/** A quiz or a contest. */
export function ExamCard({ name, status = 0, grey, time, picture = '', onTap }: Props) {
  // The table of texts is built inside the markup because its last two colours come from the
  // caller's grey. A missing status counts as 0 and reads 未发布.
  return (
    <button type="button" className="marketing-card exam-card" onClick={onTap}>
      <span className="exam-text">
        <strong className="two-lines">{name}</strong>
        <StatusText
          status={status}
          texts={{ 0: ['未发布', 'var(--green)'], 1: ['未开始', 'var(--blue)'], 2: ['进行中', 'var(--red)'], 3: ['已结束', grey], 4: ['已失效', grey] }}
        />
        {time}
      </span>
      {WidgetImage.getImageRect(8, W(93), picture, W(176))}
    </button>
  );
}
