import type { ReactElement } from 'react';
import { W } from '@/core/screen';
import type { Size } from '../styles/size';
import './dividers.css';

export class CommonDivider {
  /** The hairline between the rows of a list. */
  static commonDivider({ color, height = 0.5 }: { color?: string; height?: Size } = {}): ReactElement {
    return <div className="kit-divider" style={{ borderColor: color, borderTopWidth: height }} />;
  }

  /** Between the two buttons at the bottom of a dialog. */
  static commonVerticalDivider(): ReactElement {
    return <div className="kit-divider" style={{ borderColor: '#E5E5E5', borderLeftWidth: W(0.5) }} />;
  }
}
