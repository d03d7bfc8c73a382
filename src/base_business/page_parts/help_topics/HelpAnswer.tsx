import type { ReactNode } from 'react';
import './help-topics.css';

/** A question with its answer. */
export const HelpAnswer = ({ question, children }: { question: string | undefined; children: ReactNode }) => (
  <article className="detail-card help-answer">
    <h2>{question}</h2>
    {children}
  </article>
);
