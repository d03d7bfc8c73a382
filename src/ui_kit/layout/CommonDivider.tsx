import type { ReactElement } from 'react';
import { length, type Size } from '../styles/size';
import './dividers.css';

export class CommonDivider {
  /** The hairline between the rows of a list. */
  static commonDivider({ color, height = '0.5px' }: { color?: string; height?: Size } = {}): ReactElement {
    return <div className="kit-divider" style={{ borderColor: color, borderTopWidth: length(height) }} />;
  }

  /** Between the two buttons at the bottom of a dialog. */
  static commonVerticalDivider(): ReactElement {
    return <div className="kit-divider" style={{ borderColor: 'var(--outline)', borderLeftWidth: '0.5px' }} />;
  }
}
