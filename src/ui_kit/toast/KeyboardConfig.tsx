import { useEffect, useState, type ReactElement, type RefObject } from 'react';
import { isIos } from '@/platform/platform';
import './KeyboardConfig.css';

/** The number keyboard of iOS has no key that closes it, so a bar above it has one. */
export class KeyboardConfig {
  /** The `ref` of the number field that the bar serves. */
  static readonly focusNode: RefObject<HTMLInputElement | null> = { current: null };

  /** Stands anywhere in the page of the field. */
  static buildDoneForIOSConfig(): ReactElement | null {
    return isIos ? <DoneBar field={KeyboardConfig.focusNode} /> : null;
  }
}

function DoneBar({ field }: { field: RefObject<HTMLInputElement | null> }) {
  const [bottom, setBottom] = useState<number>();
  useEffect(() => {
    const screen = window.visualViewport;
    const follow = () => {
      const isTyping = field.current !== null && document.activeElement === field.current;
      setBottom(isTyping && screen ? window.innerHeight - screen.height - screen.offsetTop : undefined);
    };
    // Where the focus goes is known only once it has left.
    const followLater = () => setTimeout(follow);
    document.addEventListener('focusin', follow);
    document.addEventListener('focusout', followLater);
    screen?.addEventListener('resize', follow);
    screen?.addEventListener('scroll', follow);
    return () => {
      document.removeEventListener('focusin', follow);
      document.removeEventListener('focusout', followLater);
      screen?.removeEventListener('resize', follow);
      screen?.removeEventListener('scroll', follow);
    };
  }, [field]);
  if (bottom === undefined) return null;
  return (
    <div className="keyboard-bar" style={{ bottom }}>
      <button type="button" onClick={() => field.current?.blur()}>
        完成
      </button>
    </div>
  );
}
