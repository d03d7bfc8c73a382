/*
 * Makes the ready-made buttons and bottom bars of pages and dialogs, each drawn by Button in the
 * end. The static methods keep no state and are called as plain functions that return elements.
 * Most of them build on commonButton, singleConfirmButton or borderButton, which stand for the
 * bare, filled and outlined looks, so a change to one of these three reaches the methods that call
 * it.
 */
import type { CSSProperties, ReactElement } from 'react';
import { CommonTextStyle } from '../styles/CommonTextStyle';
import type { Size } from '../styles/size';
import { Button } from './Button';

interface BorderOptions {
  color?: string;
  fontSize?: Size;
  height?: Size;
  /** The outline's colour when not given. */
  textColor?: string;
}

interface TwoButtonOptions {
  backgroundColor?: string;
  leftBorderColor?: string;
  leftTextColor?: string;
  leftTitle?: string;
}

export class CommonButton {
  /** A bare text that reacts on its whole width. */
  static commonButton(style: CSSProperties, onTap: () => void, { height, text = '确定' }: { height?: Size; text?: string } = {}): ReactElement {
    // Button spreads style last, so a height, colour or font size in it wins over the height
    // option.
    return (
      <Button look="bare" onTap={onTap} height={height} style={style}>
        {text}
      </Button>
    );
  }

  static confirmButton(onTap: () => void): ReactElement {
    return CommonButton.commonButton(CommonTextStyle.buttonTextStyle(), onTap);
  }

  static cancelButton(onTap: () => void): ReactElement {
    return CommonButton.commonButton(CommonTextStyle.cancelTextStyle(), onTap, { text: '取消' });
  }

  /** The green pill. */
  static singleConfirmButton(onTap: () => void, { text = '确定', ...sizes }: { fontSize?: Size; height?: Size; text?: string } = {}): ReactElement {
    // A height without a fontSize makes Button use var(--font-body) for the text; a given fontSize
    // wins.
    return (
      <Button onTap={onTap} {...sizes}>
        {text}
      </Button>
    );
  }

  static borderButton(onTap: () => void, text: string, options: BorderOptions = {}): ReactElement {
    return (
      <Button look="outlined" onTap={onTap} {...options}>
        {text}
      </Button>
    );
  }

  /** The bar with the one action of a page. */
  static bottomButton(onTap: () => void, { title = '确定' } = {}): ReactElement {
    return <div className="bottom-bar">{CommonButton.singleConfirmButton(onTap, { text: title })}</div>;
  }

  /** The bar with "提交" and a second way out. */
  static bottomTwoButton(onLeft: () => void, onRight: () => void, options: TwoButtonOptions = {}): ReactElement {
    // The text has a default of its own, so changing only leftBorderColor leaves the text at
    // var(--text).
    const { backgroundColor, leftBorderColor = 'var(--line)', leftTextColor = 'var(--text)', leftTitle = '取消' } = options;
    return (
      <div className="bottom-bar bottom-bar-two" style={{ background: backgroundColor }}>
        {CommonButton.borderButton(onLeft, leftTitle, { color: leftBorderColor, textColor: leftTextColor })}
        {CommonButton.singleConfirmButton(onRight, { text: '提交' })}
      </div>
    );
  }

  static redBorderButton(onTap: () => void): ReactElement {
    // Without a textColor an outlined Button uses color for the text as well, so both turn red.
    return CommonButton.borderButton(onTap, '删除分组', { color: 'var(--red)' });
  }

  static colorButton(height: Size, onTap: () => void): ReactElement {
    // The gradient works as a color because Button writes it to the background for this look. With
    // the outlined look it would go to borderColor, which takes no gradient.
    return (
      <Button onTap={onTap} color="linear-gradient(90deg, #FFB800, var(--orange))" fontSize="var(--font-small)" height={height} style={{ width: 'calc(60 * var(--w))' }}>
        去开通
      </Button>
    );
  }
}
