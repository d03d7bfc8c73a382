import type { CSSProperties, ReactElement } from 'react';
import { H, R, S, W } from '@/core/screen';
import { CommonDecoration } from '../styles/CommonDecoration';
import { CommonTextStyle } from '../styles/CommonTextStyle';
import { length, type Size } from '../styles/size';
import './buttons.css';

const half = (height: Size) => `calc(${length(height)} / 2)`;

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
  static commonButton(style: CSSProperties, onTap: () => void, { height = 44, text = '确定' }: { height?: Size; text?: string } = {}): ReactElement {
    return (
      <button type="button" className="kit-button kit-button-wide" style={{ ...style, height }} onClick={() => onTap()}>
        {text}
      </button>
    );
  }

  static confirmButton(onTap: () => void): ReactElement {
    return CommonButton.commonButton(CommonTextStyle.buttonTextStyle(), onTap);
  }

  static cancelButton(onTap: () => void): ReactElement {
    return CommonButton.commonButton(CommonTextStyle.cancelTextStyle(), onTap, { text: '取消' });
  }

  /** The green pill. */
  static singleConfirmButton(
    onTap: () => void,
    { fontSize = 16, height = 44, text = '确定' }: { fontSize?: Size; height?: Size; text?: string } = {},
  ): ReactElement {
    const style = { ...CommonDecoration.containerDecoration({ color: '#1AB370', radius: half(height) }), color: '#fff', fontSize };
    return CommonButton.commonButton(style, onTap, { height, text });
  }

  static borderButton(
    onTap: () => void,
    text: string,
    { color = '#1AB370', fontSize = 14, height = 44, textColor = color }: BorderOptions = {},
  ): ReactElement {
    const style = { border: `${W(1)} solid ${color}`, borderRadius: half(height), color: textColor, fontSize };
    return CommonButton.commonButton(style, onTap, { height, text });
  }

  /** The bar with the one action of a page. */
  static bottomButton(onTap: () => void, { title = '确定' } = {}): ReactElement {
    return (
      <div className="bottom-bar" style={{ padding: `${H(10)} ${W(25.5)} ${H(30)}` }}>
        {CommonButton.commonButton({ background: '#1AB370', borderRadius: H(22), color: '#fff' }, onTap, { height: H(44), text: title })}
      </div>
    );
  }

  /** The bar with "提交" and a second way out. */
  static bottomTwoButton(onLeft: () => void, onRight: () => void, options: TwoButtonOptions = {}): ReactElement {
    const { backgroundColor = '#FFFFFF', leftBorderColor = '#EEEEEE', leftTextColor = '#333333', leftTitle = '取消' } = options;
    return (
      <div className="bottom-bar bottom-bar-two" style={{ padding: `${H(10)} ${W(20)} ${H(30)}`, background: backgroundColor }}>
        {CommonButton.borderButton(onLeft, leftTitle, { color: leftBorderColor, fontSize: S(16), height: H(44), textColor: leftTextColor })}
        {CommonButton.singleConfirmButton(onRight, { fontSize: S(16), height: H(44), text: '提交' })}
      </div>
    );
  }

  static redBorderButton(onTap: () => void): ReactElement {
    const style = { border: `${W(1)} solid #FF4D4F`, borderRadius: R(22), color: '#FF4D4F' };
    return CommonButton.commonButton(style, onTap, { text: '删除分组' });
  }

  static colorButton(height: Size, onTap: () => void): ReactElement {
    const style = { width: 60, background: 'linear-gradient(90deg, #FFB800, #FF8200)', borderRadius: half(height), color: '#fff', fontSize: S(12) };
    return CommonButton.commonButton(style, onTap, { height, text: '去开通' });
  }
}
