import type { CSSProperties, ReactNode } from 'react';
import { lengthIfGiven, type Size } from '../styles/size';
import './buttons.css';

interface Props {
  children: ReactNode;
  /** Without it the button can't be pressed. */
  onTap: (() => void) | undefined;
  /** `fitted` is filled too, and as wide as what it holds; the others take the width that they get. */
  look?: 'filled' | 'outlined' | 'bare' | 'fitted';
  /** Of the area, or of the outline and the text. */
  color?: string;
  textColor?: string;
  fontSize?: Size;
  height?: Size;
  style?: CSSProperties;
}

/** The one button: green, as wide as its place and as high as all that end a page, unless told otherwise. */
export function Button({ children, onTap, look = 'filled', color, textColor, fontSize, height, style }: Props) {
  const isOutlined = look === 'outlined';
  return (
    <button
      type="button"
      className={`kit-button kit-button-${look}`}
      disabled={!onTap}
      style={{
        [isOutlined ? 'borderColor' : 'background']: color,
        color: textColor ?? (isOutlined ? color : undefined),
        // What is lower than the others has a smaller text too.
        fontSize: lengthIfGiven(fontSize ?? (height && 'var(--font-body)')),
        height: lengthIfGiven(height),
        ...style,
      }}
      onClick={() => onTap?.()}
    >
      {children}
    </button>
  );
}
