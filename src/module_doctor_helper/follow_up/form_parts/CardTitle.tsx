import type { ReactNode } from 'react';
import { WidgetImage } from '@/ui_kit';
import './form-parts.css';

/** Heads a part of a form that has to be filled in; its control stands at the end. */
export const CardTitle = ({ title, children }: { title: string; children?: ReactNode }) => (
  <header className="follow-up-card-title">
    {WidgetImage.asset('images/common_star_tip_icon.png')}
    <h2>{title}</h2>
    {children}
  </header>
);
