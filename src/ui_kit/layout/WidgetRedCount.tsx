import type { ReactElement, ReactNode } from 'react';
import { length, type Size } from '../styles/size';
import { WidgetSmall } from './WidgetSmall';

export class WidgetRedCount {
  /** A red pill for a count, set off from what it lies on by its outline. */
  static getRedCountWithWhiteCircle(outlineColor: string, width: Size, child: ReactNode, height: Size): ReactElement {
    const pill = WidgetSmall.bgRadiusCircleWithBorder(`calc(${length(height)} / 2)`, { borderColor: outlineColor, color: 'var(--red)' });
    return <span style={{ ...pill, display: 'grid', placeItems: 'center', flex: 'none', width: length(width), height: length(height) }}>{child}</span>;
  }
}
