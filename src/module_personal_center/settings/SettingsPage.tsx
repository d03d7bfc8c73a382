import type { ReactNode } from 'react';
import { NvrAppBar } from '@/ui_kit';
import './settings.css';

interface Props {
  title: string | undefined;
  /** Runs in place of closing the page. */
  onBack?: () => void;
  /** A `main` with cards, perhaps below something that doesn't scroll. */
  children: ReactNode;
}

/** The frame of all pages here: grey, with white cards of the class `detail-card` or `row-card`. */
export function SettingsPage({ title, onBack, children }: Props) {
  return (
    <div className="page settings-page">
      {NvrAppBar.getTitleAppBarNormal({ title, onBackClickCallback: onBack })}
      {children}
    </div>
  );
}
