import type { ReactNode } from 'react';
import { useBackHandler } from '@/core/navigation';
import { TitleWidget } from '@/ui_kit';
import './web-page-frame.css';

interface Props {
  title: string;
  /** Runs for the arrow in the title bar and for the back key; nothing else closes the page. */
  onBack: () => void;
  /** What the arrow does where it leaves the page whatever the back key would do. */
  onArrow?: () => void;
  /** A text on the right of the title bar. */
  action?: { text: string; onTap: () => void };
  children: ReactNode;
}

/** What stands around a web page. */
export function WebPageFrame({ title, onBack, onArrow = onBack, action, children }: Props) {
  useBackHandler(() => {
    onBack();
    return true;
  });
  return (
    <div className="web-page">
      <TitleWidget title={title} onBackClickCallback={onArrow} rightText={action?.text} rightCallback={action?.onTap} />
      <main className="web-page-body">{children}</main>
    </div>
  );
}
