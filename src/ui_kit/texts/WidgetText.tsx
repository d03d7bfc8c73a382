import type { ReactElement } from 'react';
import { length, lengthIfGiven, type Size } from '../styles/size';
import './texts.css';

interface TextOptions {
  color?: string;
  fontSize?: Size;
  fontWeight?: number;
  /** Line height as a factor of the font size. */
  height?: number;
  maxLines?: number;
}

export class WidgetText {
  /** White, size 16 and one line unless told otherwise; what doesn't fit ends in an ellipsis. */
  static getTextNormal(text: string, { color, fontSize, fontWeight, height, maxLines = 1 }: TextOptions = {}): ReactElement {
    return (
      <span
        className={maxLines === 1 ? 'kit-text kit-text-line' : 'kit-text kit-text-lines'}
        style={{ color, fontSize: lengthIfGiven(fontSize), fontWeight, lineHeight: height, WebkitLineClamp: maxLines === 1 ? undefined : maxLines }}
      >
        {text}
      </span>
    );
  }

  /** Wraps onto as many lines as it needs. */
  static getTextNormalMaxLine(text: string, color: string, fontSize: Size, { fontWeight }: { fontWeight?: number } = {}): ReactElement {
    return (
      <span className="kit-text kit-text-free" style={{ color, fontSize: length(fontSize), fontWeight }}>
        {text}
      </span>
    );
  }
}
