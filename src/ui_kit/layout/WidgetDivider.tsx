import type { ReactElement } from 'react';
import type { Size } from '../styles/size';
import './dividers.css';

export class WidgetDivider {
  static getDivider(
    color: string,
    { height = 1, paddingLeft, paddingRight }: { height?: Size; paddingLeft?: Size; paddingRight?: Size } = {},
  ): ReactElement {
    return (
      <div className="kit-divider" style={{ borderColor: color, borderTopWidth: height, marginLeft: paddingLeft, marginRight: paddingRight }} />
    );
  }
}
