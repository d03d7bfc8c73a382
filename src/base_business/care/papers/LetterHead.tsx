/*
 * Draws the hospital, the title and rows of named values above a paper's content, with an optional
 * action in the corner. The caller decides what the rows hold.
 */
import type { ReactNode } from 'react';
import { WidgetSmall } from '@/ui_kit/layout/WidgetSmall';
import '../prescriptions/prescriptions.css';
import './LetterHead.css';

/**
 * An undefined value still shows its name, with nothing after the colon.
 */
export type Entry = readonly [name: string, value: string | number | undefined];

interface Props {
  hospital: string;
  title: string;
  /**
   * A row is keyed by the name of its first entry, and entries by their own names, so first names
   * must differ between rows and names within a row.
   */
  rows: readonly (readonly Entry[])[];
  /** Stands in the upper right corner. */
  action?: ReactNode;
}

/** The head of a prescription or a medical record. */
export function LetterHead({ hospital, title, rows, action }: Props) {
  return (
    <section className="prescription-card letter-head">
      {action && <div className="letter-head-action">{action}</div>}
      <h2>{hospital}</h2>
      <p>{title}</p>
      {WidgetSmall.genDividerDot()}
      {rows.map((entries) => (
        <dl key={entries[0]?.[0]}>
          {entries.map(([name, value]) => (
            <div key={name}>
              <dt>{name}：</dt>
              <dd>{value}</dd>
            </div>
          ))}
        </dl>
      ))}
    </section>
  );
}
