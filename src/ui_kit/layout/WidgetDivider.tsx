/*
 * Draws a horizontal line in the caller's colour, 1px thick unless told otherwise; the paddings
 * become outer margins, so they shorten the line at its ends.
 */
import type { ReactElement } from 'react';
import { length, lengthIfGiven, type Size } from '../styles/size';
import './dividers.css';

export class WidgetDivider {
  static getDivider(
    color: string,
    { height = '1px', paddingLeft, paddingRight }: { height?: Size; paddingLeft?: Size; paddingRight?: Size } = {},
  ): ReactElement {
    return (
      <div className="kit-divider" style={{ borderColor: color, borderTopWidth: length(height), marginLeft: lengthIfGiven(paddingLeft), marginRight: lengthIfGiven(paddingRight) }} />
    );
  }
}
