/*
 * Makes filled, fitted and outlined buttons and the diagnosis chip from static methods that keep
 * no state. Apart from the chip, which draws its own element, they all end in Button and leave the
 * disabled state and the look to it. Some methods only forward to another one with fewer options,
 * so a change to getBtnNormalForAllNew or getBtnOldNormal also shows in the methods that call
 * them.
 */
import type { ReactElement, ReactNode } from 'react';
import { WidgetImage } from '../pictures/WidgetImage';
import { lengthIfGiven, type Size } from '../styles/size';
import { Button } from './Button';

interface NormalOptions {
  borderColor?: string;
  radius?: Size;
  /** The smallest size. */
  size?: { width?: Size; height?: Size };
}

interface PillOptions {
  bgColor?: string;
  fontSize?: Size;
  textColor?: string;
}

export class WidgetButton {
  /** As large as what it holds, with square corners unless told otherwise. */
  static getBtnNormal(color: string, child: ReactNode, onTap: (() => void) | undefined, { borderColor, radius = 0, size }: NormalOptions = {}): ReactElement {
    // Without a borderColor no border is set inline; with red it becomes 0.5px solid red.
    const border = borderColor && `0.5px solid ${borderColor}`;
    // The size goes into minimums rather than into Button's height, so a child that needs more
    // room makes the button grow.
    const style = { border, borderRadius: lengthIfGiven(radius), minWidth: lengthIfGiven(size?.width), minHeight: lengthIfGiven(size?.height) };
    // An undefined onTap is passed on as it is, because Button disables itself by that; wrapping
    // it in a function here would keep the button enabled.
    return (
      <Button look="fitted" color={color} onTap={onTap} style={style}>
        {child}
      </Button>
    );
  }

  static getBtnNormalForAll(onTap: () => void, text: string): ReactElement {
    return WidgetButton.getBtnNormalForAllNew(onTap, text);
  }

  static getBtnNormalForAllNew(
    onTap: () => void,
    text: string,
    { bgColor, borderRadius, fontSize, textColor }: PillOptions & { borderRadius?: Size } = {},
  ): ReactElement {
    // The corners travel in style, since Button has no property for them.
    return (
      <Button look="fitted" color={bgColor} textColor={textColor} fontSize={fontSize} onTap={onTap} style={{ borderRadius: lengthIfGiven(borderRadius) }}>
        {text}
      </Button>
    );
  }

  /** The wide pill that ends a form. */
  static getBtnOldNormal(onTap: () => void, text: string, { bgColor, fontSize, textColor }: PillOptions = {}): ReactElement {
    return (
      <Button color={bgColor} textColor={textColor} fontSize={fontSize} onTap={onTap}>
        {text}
      </Button>
    );
  }

  static getBtnNormalWhiteBlack(onTap: () => void, text: string): ReactElement {
    // The textColor is needed here: without it Button would draw the text in the outline's colour.
    return (
      <Button look="outlined" color="var(--outline)" textColor="var(--text)" onTap={onTap}>
        {text}
      </Button>
    );
  }

  /** The grey chip of a diagnosis; plain text unless it does something. */
  static getBtnIllnessName(text: string, { onPressed }: { onPressed?: () => void } = {}): ReactElement {
    // The span and the button share their classes and label, so a chip without onPressed keeps the
    // same styling but can't be focused or pressed.
    const label = <span className="two-lines">{text}</span>;
    if (!onPressed) return <span className="kit-button kit-button-fitted kit-chip">{label}</span>;
    return (
      <button type="button" className="kit-button kit-button-fitted kit-chip" onClick={() => onPressed()}>
        {label}
      </button>
    );
  }

  static bottomButton(onTap: () => void, text: string, { fontSize }: { fontSize?: Size } = {}): ReactElement {
    return WidgetButton.getBtnOldNormal(onTap, text, { fontSize });
  }

  static buttonWithIcon(onTap: () => void): ReactElement {
    return (
      <Button onTap={onTap}>
        {WidgetImage.asset('images/bank_card_add.png')}
        添加银行卡
      </Button>
    );
  }
}
