/*
 * Draws a patient's events as a column of buttons, each with a mark, a coloured kind, a time and a
 * text. The caller supplies the events, their tap handlers and the two marks; the card holds no
 * state of its own.
 */
import type { ReactNode } from 'react';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { W } from '@/core/screen';
import { WidgetSmall } from '@/ui_kit/layout/WidgetSmall';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';

interface Event {
  /**
   * Serves as the React key, so it must be unique within one list.
   */
  id: number;
  kind: Kind;
  /** In milliseconds. */
  time: number;
  text: string;
  onTap: () => void;
}

export interface Kind {
  name: string;
  /**
   * A CSS colour, applied to the name of the kind alone.
   */
  color: string;
}

/**
 * The events must come sorted, newest first: the card draws them in the given order and gives the
 * first mark to index 0, whatever its time.
 */
interface Props {
  events: Event[];
  /** The mark of the newest event, and that of all others. */
  marks: readonly [first: string, other: string];
}

/** What happened with the patient, the newest first, along one line. */
export function HistoryCard({ events, marks: [first, other] }: Props): ReactNode {
  return (
    <div className="history">
      {events.map(({ id, kind, time, text, onTap }, index) => (
        <button key={id} type="button" className="history-event" onClick={onTap}>
          <span className="history-mark">{WidgetImage.asset(index === 0 ? first : other, { width: W(18) })}</span>
          <span className="history-content">
            {WidgetSmall.layoutRowLeftLeftRight(
              W(44),
              <span className="history-kind" style={{ color: kind.color }}>
                {kind.name}
              </span>,
              <time>{TimeUtil.getNowTimeFormat1({ milliseconds: time })}</time>,
              WidgetImage.asset('images/common_to_right.png'),
            )}
            <span className="history-text">
              <span className="two-lines">{text}</span>
            </span>
          </span>
        </button>
      ))}
    </div>
  );
}
