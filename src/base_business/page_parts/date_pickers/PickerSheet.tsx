/*
 * Frames the content of a picker with a title bar and lets the finger drag the whole panel by that
 * bar. Pressing the bar stores the starting height in a ref, moving shifts the panel through its
 * style without a new render, and letting go either closes the route or puts the panel back.
 */
import { useRef, type CSSProperties, type PointerEvent, type ReactNode } from 'react';
import { useRoute } from '@/core/navigation';
import './datePickers.css';

interface Props {
  title: string;
  /** With it the title stands between "取消" and "确认"; the sheet closes after either. */
  onConfirm?: () => void;
  className?: string;
  style?: CSSProperties;
  children: ReactNode;
}

const closingPull = 60;

/** A white panel at the bottom of the screen, closed also by pulling it down at its title. */
export function PickerSheet({ title, onConfirm, className = '', style, children }: Props) {
  const route = useRoute();
  const sheet = useRef<HTMLElement>(null);
  const pullFrom = useRef<number>(undefined);

  const pull = (event: PointerEvent) => {
    if (pullFrom.current === undefined || !sheet.current) return;
    // The lower bound of 0 keeps an upward pull from lifting the panel off its place.
    sheet.current.style.translate = `0 ${Math.max(0, event.clientY - pullFrom.current)}px`;
  };
  const release = (event: PointerEvent) => {
    if (pullFrom.current === undefined || !sheet.current) return;
    // A pull of 61 pixels closes the sheet, one of exactly 60 lets it return.
    if (event.clientY - pullFrom.current > closingPull) route.close();
    else sheet.current.style.translate = '';
    pullFrom.current = undefined;
  };

  return (
    <section ref={sheet} className={`picker-sheet ${className}`} style={style}>
      <header
        onPointerDown={(event) => {
          // A press on 取消 or 确认 must stay a click and not begin a pull.
          if (event.target instanceof HTMLButtonElement) return;
          pullFrom.current = event.clientY;
          // With the pointer captured, moves and the release still arrive here after the finger
          // has left the bar.
          event.currentTarget.setPointerCapture(event.pointerId);
        }}
        onPointerMove={pull}
        onPointerUp={release}
        onPointerCancel={release}
      >
        {onConfirm && (
          <button type="button" onClick={() => route.close()}>
            取消
          </button>
        )}
        <h2>{title}</h2>
        {onConfirm && (
          <button
            type="button"
            className="picker-sheet-confirm"
            onClick={() => {
              // The caller gets the choice before the sheet begins to close.
              onConfirm();
              route.close();
            }}
          >
            确认
          </button>
        )}
      </header>
      {children}
    </section>
  );
}
