import { useEffect, useRef, type PointerEvent } from 'react';
import { logger } from '@/core/log/logger';
import { WidgetImage } from '@/ui_kit';
import './PressToTalk.css';

interface Props {
  isRecording: boolean;
  onStart: () => void;
  /** He has let go: what was said is sent. */
  onRelease: () => void;
  onCancel: () => void;
}

const longPressMs = 500;
/** A finger that moves further before the press counts is on its way to something else. */
const slack = 18;
const cancelAbove = 200;

interface Press {
  x: number;
  y: number;
  timer: ReturnType<typeof setTimeout>;
  hasBegun: boolean;
}

/** Held down, it records; a finger that slides up takes it back. */
export function PressToTalk({ isRecording, onStart, onRelease, onCancel }: Props) {
  const press = useRef<Press>(undefined);
  useEffect(() => () => clearTimeout(press.current?.timer), []);

  const begin = (event: PointerEvent<HTMLButtonElement>) => {
    if (press.current || event.button !== 0) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    const timer = setTimeout(() => {
      press.current!.hasBegun = true;
      onStart();
    }, longPressMs);
    press.current = { x: event.clientX, y: event.clientY, timer, hasBegun: false };
  };
  const end = (finish: () => void) => {
    const ended = press.current;
    if (!ended) return;
    press.current = undefined;
    clearTimeout(ended.timer);
    if (ended.hasBegun) finish();
    else logger.info('the press was too short for a recording');
  };
  const move = ({ clientX, clientY }: PointerEvent) => {
    if (!press.current) return;
    const { x, y, hasBegun } = press.current;
    if (hasBegun && clientY - y < -cancelAbove) onCancel();
    else if (!hasBegun && Math.hypot(clientX - x, clientY - y) > slack) end(onCancel);
  };

  return (
    <button
      type="button"
      className={isRecording ? 'press-to-talk press-to-talk-recording' : 'press-to-talk'}
      onPointerDown={begin}
      onPointerMove={move}
      onPointerUp={() => end(onRelease)}
      // The phone took the finger away, for a call perhaps: nobody meant to send.
      onPointerCancel={() => end(onCancel)}
      onContextMenu={(event) => event.preventDefault()}
    >
      {isRecording && <AudioClipPath />}
      {isRecording ? WidgetImage.asset('images/im_message_voice_3.png') : '按住 说话'}
    </button>
  );
}

/** The panel under the finger, with an arch as its upper edge. */
function AudioClipPath() {
  return (
    <svg viewBox="0 0 100 150" preserveAspectRatio="none" aria-hidden>
      <linearGradient id="press-to-talk-shade" x1="0" y1="0" x2="0" y2="1">
        <stop offset="0" stopColor="#c8cccf" />
        <stop offset="1" stopColor="#fff" />
      </linearGradient>
      <path d="M0 50Q25 0 50 0Q75 0 100 50V150H0Z" fill="url(#press-to-talk-shade)" />
    </svg>
  );
}
