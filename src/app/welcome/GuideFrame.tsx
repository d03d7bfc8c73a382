/*
 * Frames a guide page for visitors: a title bar on top, the given content in the middle, and a
 * footer whose button opens the sign-in. The content is all that differs between guides.
 */
import type { ReactNode } from 'react';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { WidgetButton } from '@/ui_kit/buttons/WidgetButton';
import { openSignIn } from './openSignIn';
import './guides.css';

/** A visitor's guide, with the way to his certification always in reach. */
export function GuideFrame({ title, children }: { title: string; children: ReactNode }) {
  return (
    <div className="page guide">
      {NvrAppBar.getTitleAppBarNormal({ title })}
      <main className="guide-content">{children}</main>
      <footer className="guide-footer">{WidgetButton.getBtnNormalForAllNew(openSignIn, '去认证', { fontSize: 18 })}</footer>
    </div>
  );
}
