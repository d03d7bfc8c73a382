/*
 * Lays out an agreement dialog, with the title and text in one block above a refuse and an accept
 * button, and supplies the link used within such text. It closes nothing itself; taps only run the
 * callbacks passed in.
 */
import type { ReactNode } from 'react';
import { W } from '@/core/screen';
import { WidgetButton } from '../buttons/WidgetButton';
import './agreements.css';

interface Props {
  title: string;
  height: number;
  paddingTop: number;
  /**
   * The text comes first in these pairs, but the WidgetButton helpers take the callback first,
   * hence [1] before [0] below.
   */
  refuse: [text: string, onTap: () => void];
  accept: [text: string, onTap: () => void];
  children: ReactNode;
}

export function AgreementCard({ title, height, paddingTop, refuse, accept, children }: Props) {
  return (
    <section className="agreement-card" style={{ height: W(height), paddingTop: W(paddingTop) }}>
      <div className="agreement-scroll goes-on">
        <h2 className="agreement-title">{title}</h2>
        <div className="agreement-body">{children}</div>
      </div>
      <div className="agreement-buttons">
        {WidgetButton.getBtnNormalWhiteBlack(refuse[1], refuse[0])}
        <span className="agreement-buttons-line" />
        {WidgetButton.getBtnOldNormal(accept[1], accept[0])}
      </div>
    </section>
  );
}

export function AgreementLink({ children, onOpen }: { children: string; onOpen: () => void }) {
  return (
    <button type="button" className="agreement-link" onClick={() => onOpen()}>
      {children}
    </button>
  );
}
