import type { ReactElement, ReactNode } from 'react';
import { S, W } from '@/core/screen';
import { WidgetImage } from '../pictures/WidgetImage';
import type { Size } from '../styles/size';
import { WidgetText } from '../texts/WidgetText';
import './buttons.css';

const green = '#1AB370';

interface NormalOptions {
  borderColor?: string;
  radius?: Size;
  /** The smallest size; a width of '100%' takes what the parent allows. */
  size?: { width?: Size; height?: Size };
}

export class WidgetButton {
  static getBtnNormal(
    color: string,
    child: ReactNode,
    onTap: (() => void) | undefined,
    { borderColor = 'transparent', radius = 0, size }: NormalOptions = {},
  ): ReactElement {
    return (
      <button
        type="button"
        className="kit-button kit-button-text"
        disabled={!onTap}
        style={{
          background: color,
          border: borderColor === 'transparent' ? undefined : `0.5px solid ${borderColor}`,
          borderRadius: radius,
          minWidth: size?.width,
          minHeight: size?.height,
        }}
        onClick={() => onTap?.()}
      >
        {child}
      </button>
    );
  }

  static getBtnNormalForAll(onTap: () => void, text: string): ReactElement {
    return WidgetButton.getBtnNormal(green, WidgetText.getTextNormal(text, { fontSize: S(14) }), onTap, { radius: 22 });
  }

  static getBtnNormalForAllNew(
    onTap: () => void,
    text: string,
    { bgColor = green, borderRadius = 22, fontSize = 14, textColor = '#FFFFFF' }: { bgColor?: string; borderRadius?: Size; fontSize?: number; textColor?: string } = {},
  ): ReactElement {
    return WidgetButton.getBtnNormal(bgColor, WidgetText.getTextNormal(text, { color: textColor, fontSize: S(fontSize) }), onTap, { radius: borderRadius });
  }

  /** The wide green pill that ends a form. */
  static getBtnOldNormal(
    onTap: () => void,
    text: string,
    { bgColor = green, fontSize = 18, textColor = '#FFFFFF' }: { bgColor?: string; fontSize?: Size; textColor?: string } = {},
  ): ReactElement {
    return WidgetButton.getBtnNormal(bgColor, WidgetText.getTextNormal(text, { color: textColor, fontSize }), onTap, {
      radius: W(22),
      size: { width: '100%', height: W(44) },
    });
  }

  static getBtnNormalWhiteBlack(onTap: () => void, text: string): ReactElement {
    return (
      <button
        type="button"
        className="kit-button kit-button-wide"
        style={{ height: W(44), background: '#fff', border: '1px solid #E5E5E5', borderRadius: W(22) }}
        onClick={() => onTap()}
      >
        {WidgetText.getTextNormal(text, { color: '#333333', fontSize: S(18) })}
      </button>
    );
  }

  /** The grey chip of a diagnosis; plain text unless it does something. */
  static getBtnIllnessName(text: string, { onPressed }: { onPressed?: () => void } = {}): ReactElement {
    const label = <span style={{ padding: `${W(6)} ${W(10)}` }}>{WidgetText.getTextNormal(text, { color: '#333333', fontSize: S(14), maxLines: 2 })}</span>;
    if (onPressed) return WidgetButton.getBtnNormal('#F5F5F5', label, onPressed, { radius: 22 });
    return (
      <span className="kit-button kit-button-text" style={{ display: 'inline-flex', background: '#F5F5F5', borderRadius: 22 }}>
        {label}
      </span>
    );
  }

  static bottomButton(onTap: () => void, text: string, { fontSize = 18 }: { fontSize?: Size } = {}): ReactElement {
    return (
      <button type="button" className="kit-button kit-button-wide" style={{ height: 44, background: green, borderRadius: 22, color: '#fff', fontSize }} onClick={() => onTap()}>
        {text}
      </button>
    );
  }

  static buttonWithIcon(onTap: () => void): ReactElement {
    return (
      <button type="button" className="kit-button" style={{ width: '100%', height: '100%', gap: 12, background: green, borderRadius: 22, color: '#fff', fontSize: 16 }} onClick={() => onTap()}>
        {WidgetImage.asset('images/bank_card_add.png')}
        添加银行卡
      </button>
    );
  }
}
