import type { HTMLAttributes, ReactElement, ReactNode } from 'react';
import { S, W } from '@/core/screen';
import type { TextEditingController } from '../fields/TextEditingController';
import { formattersOf, TextInput } from '../fields/TextInput';
import { openPicker } from '../lists/openPicker';
import { WidgetImage } from '../pictures/WidgetImage';
import { length, type Size } from '../styles/size';
import { WidgetText } from '../texts/WidgetText';
import { WidgetSmall } from './WidgetSmall';
import './formRows.css';

interface StarTextOptions {
  /** In place of the value. */
  content?: ReactNode;
  hint?: string;
  /** Keeps the value at the left, next to the label. */
  isRightAlignmentLeft?: boolean;
  onClick?: () => void;
}

interface CommonRowOptions {
  isRightExpand?: boolean;
  /** In place of the arrow. */
  numberUnitWidget?: ReactNode;
  /** In place of the value. */
  numberWidget?: ReactNode;
  /** Makes the whole row a button. */
  onClick?: () => void;
  tip?: string;
  value?: string;
}

const star = () => WidgetImage.asset('images/common_star_tip_icon.png');
const arrow = () => WidgetImage.asset('images/common_to_right.png');

/** The rows of forms. */
export class WidgetRowColumn {
  static layoutRowLeftLeftRightRight(isRightExpand: boolean, left1: ReactNode, left2: ReactNode, right1: ReactNode, right2: ReactNode): ReactElement {
    return WidgetSmall.layoutRowLeftLeftRightRight(left1, left2, right1, right2, { isRightExpand });
  }

  static layoutRowLeftLeftExpandRight(height: Size, leading: ReactNode, middle: ReactNode, trailing: ReactNode): ReactElement {
    return (
      <div className="kit-row" style={{ height: length(height) }}>
        {leading}
        <div className="kit-grow">{middle}</div>
        {trailing}
      </div>
    );
  }

  static buildRowWithStarText(hasArrow: boolean, isRequired: boolean, label: string, value: string, options: StarTextOptions = {}): ReactElement {
    const { content: given, hint = '请输入', isRightAlignmentLeft = false, onClick } = options;
    const textAlign = value && !isRightAlignmentLeft ? 'right' : 'left';
    const content = (
      <>
        <span className="form-row-star" style={{ width: isRequired ? undefined : 0 }}>
          {isRequired && star()}
        </span>
        <span className="form-row-label">{label}</span>
        <span className="kit-grow form-row-value" style={{ textAlign }}>
          {given ?? WidgetText.getTextNormal(value || hint, { color: value ? 'var(--text)' : 'var(--text-faint)', fontSize: S(14), maxLines: 2 })}
        </span>
        <span className="form-row-arrow">{hasArrow && arrow()}</span>
      </>
    );
    if (!onClick) return <div className="form-row">{content}</div>;
    return (
      <button type="button" className="form-row" onClick={() => openPicker(onClick)}>
        {content}
      </button>
    );
  }

  static buildRowWithStarInput(
    controller: TextEditingController,
    maxLength: number,
    label: string,
    { textInputType = 'text' }: { textInputType?: HTMLAttributes<HTMLElement>['inputMode'] } = {},
  ): ReactElement {
    return (
      <label className="form-row">
        <span className="form-row-star">{star()}</span>
        <span className="form-row-label">{label}</span>
        <TextInput
          className="form-row-input"
          controller={controller}
          enterKeyHint="done"
          inputFormatters={formattersOf(textInputType)}
          inputMode={textInputType}
          maxLength={maxLength}
          placeholder="请输入"
        />
      </label>
    );
  }

  static genCommonRow(label: string, options: CommonRowOptions = {}): ReactElement {
    const { isRightExpand = false, numberUnitWidget, numberWidget, onClick, tip = '', value = '' } = options;
    const content = WidgetSmall.layoutRowLeftLeftRightRight(
      <span style={{ flex: 'none', padding: `0 ${W(8)} 0 ${W(12)}` }}>{star()}</span>,
      WidgetText.getTextNormal(label, { color: 'var(--text)', fontSize: S(16) }),
      numberWidget ?? WidgetText.getTextNormalMaxLine(value || tip, value ? 'var(--text)' : 'var(--text-faint)', S(16)),
      numberUnitWidget ?? <span style={{ flex: 'none', padding: `0 ${W(12)} 0 ${W(8)}` }}>{arrow()}</span>,
      { isRightExpand },
    );
    if (!onClick) return <div className="form-row common-row">{content}</div>;
    return (
      <button type="button" className="form-row common-row" onClick={() => openPicker(onClick)}>
        {content}
      </button>
    );
  }
}
