/*
 * Builds form rows from FormRow, RowValue and the plain rows of WidgetSmall, with look, star and
 * arrow settled for each kind. Nothing is kept here: text rows show the value they are given and
 * pass on a tap, while the input row works on the caller's TextEditingController, which must
 * therefore outlive a single render.
 */
import type { HTMLAttributes, ReactElement, ReactNode } from 'react';
import type { TextEditingController } from '../fields/TextEditingController';
import { formattersOf, TextInput } from '../fields/TextInput';
import { FormRow, RowValue } from '../lists/FormRow';
import { length, type Size } from '../styles/size';
import { WidgetSmall } from './WidgetSmall';

interface StarTextOptions {
  /** In place of the value. */
  content?: ReactNode;
  hint?: string;
  /** Keeps the value at the left, next to the label. */
  isRightAlignmentLeft?: boolean;
  onClick?: () => void;
}

interface CommonRowOptions {
  /** In place of the arrow. */
  numberUnitWidget?: ReactNode;
  /** In place of the value. */
  numberWidget?: ReactNode;
  /** Makes the whole row a button. */
  onClick?: () => void;
  tip?: string;
  value?: string;
}

/** The rows of forms. */
export class WidgetRowColumn {
  static layoutRowLeftLeftRightRight(isRightExpand: boolean, left1: ReactNode, left2: ReactNode, right1: ReactNode, right2: ReactNode): ReactElement {
    return WidgetSmall.layoutRowLeftLeftRightRight(left1, left2, right1, right2, { isRightExpand });
  }

  static layoutRowLeftLeftExpandRight(height: Size, leading: ReactNode, middle: ReactNode, trailing: ReactNode): ReactElement {
    // The height is fixed, and the middle takes the width that leading and trailing leave.
    return (
      <div className="kit-row" style={{ height: length(height) }}>
        {leading}
        <div className="kit-grow">{middle}</div>
        {trailing}
      </div>
    );
  }

  static buildRowWithStarText(hasArrow: boolean, isRequired: boolean, label: string, value: string, options: StarTextOptions = {}): ReactElement {
    const { content, hint = '请输入', isRightAlignmentLeft = false, onClick } = options;
    // The value decides the look even when content replaces it, so a caller with content should
    // still pass the value. An empty value shows the hint, marked as a hint and at the left; a
    // value such as 张 goes to the right unless isRightAlignmentLeft is set.
    return (
      <FormRow look="wide" label={label} isRequired={isRequired} hasArrow={hasArrow} onTap={onClick}>
        <RowValue isHint={!value} style={{ textAlign: value && !isRightAlignmentLeft ? 'right' : 'left' }}>
          {content ?? <span className="two-lines">{value || hint}</span>}
        </RowValue>
      </FormRow>
    );
  }

  static buildRowWithStarInput(
    controller: TextEditingController,
    maxLength: number,
    label: string,
    { textInputType = 'text' }: { textInputType?: HTMLAttributes<HTMLElement>['inputMode'] } = {},
  ): ReactElement {
    // Keyboard and formatters come from the same type, so that what the keys offer and what the
    // field accepts go together.
    return (
      <FormRow look="wide" label={label} isRequired isField>
        <TextInput
          className="list-item-input"
          controller={controller}
          enterKeyHint="done"
          inputFormatters={formattersOf(textInputType)}
          inputMode={textInputType}
          maxLength={maxLength}
          placeholder="请输入"
        />
      </FormRow>
    );
  }

  static genCommonRow(label: string, { numberUnitWidget, numberWidget, onClick, tip = '', value = '' }: CommonRowOptions = {}): ReactElement {
    // The unit and the arrow share one place, so the arrow goes when a unit is given. The row
    // shows numberWidget first, then value, then tip, and counts as a hint whenever value is
    // empty.
    return (
      <FormRow look="large" label={label} isRequired hasArrow={!numberUnitWidget} onTap={onClick}>
        <RowValue isHint={!value}>{numberWidget ?? (value || tip)}</RowValue>
        {numberUnitWidget}
      </FormRow>
    );
  }
}
