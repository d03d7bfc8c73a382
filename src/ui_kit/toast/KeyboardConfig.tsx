import { useEffect, useState, type ReactElement } from 'react';
import { isIos } from '@/platform/platform';
import { hideKeyboard } from '../fields/hideKeyboard';
import './KeyboardConfig.css';

/** The number keyboard of iOS has no key that closes it, so a bar above it has one. */
export class KeyboardConfig {
  /** Stands anywhere in a page with number fields, and shows itself while the doctor types in one of them. */
  static buildDoneForIOSConfig(): ReactElement | null {
    return isIos ? <DoneBar /> : null;
  }
}

const numberField = ['numeric', 'decimal', 'tel'].map((keyboard) => `input[inputmode=${keyboard}]`).join();

function DoneBar() {
  const [bottom, setBottom] = useState<number>();
  useEffect(() => {
    const screen = window.visualViewport;
    const follow = () => {
      const isTyping = document.activeElement?.matches(numberField);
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
  }, []);
  if (bottom === undefined) return null;
  return (
    <div className="keyboard-bar" style={{ bottom }}>
      <button type="button" onClick={hideKeyboard}>
        完成
      </button>
    </div>
  );
}
