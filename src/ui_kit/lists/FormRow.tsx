import type { CSSProperties, ReactNode } from 'react';
import { WidgetImage } from '../pictures/WidgetImage';
import { length, type Size } from '../styles/size';
import { openPicker } from './openPicker';
import './lists.css';

interface Props {
  label?: ReactNode;
  labelStyle?: CSSProperties;
  isRequired?: boolean;
  /** The space in place of a missing mark, so that labels stay in line with those that have one. */
  markWidth?: Size;
  /** What fills the rest of the row: a value, a field, choices. */
  children?: ReactNode;
  hasArrow?: boolean;
  /** Makes the whole row a button that opens a picker. */
  onTap?: () => void;
  isDisabled?: boolean;
  /** A tap anywhere in the row is one on its field. */
  isField?: boolean;
  /** `wide` labels leave room for long ones, `large` rows have the answer at their end, `bare` ones no room around them. */
  look?: 'card' | 'wide' | 'large' | 'bare';
  style?: CSSProperties;
}

/** The one row of a form: a mark, what is asked, the answer, and an arrow where a picker opens. */
export function FormRow({ label, labelStyle, isRequired = false, markWidth = 0, children, hasArrow = false, onTap, isDisabled, isField, look = 'card', style }: Props) {
  const content = (
    <>
      {isRequired ? (
        <span className="list-item-mark">{WidgetImage.asset('images/page_certify_require_warning.png', { width: 12 })}</span>
      ) : (
        markWidth !== 0 && <span style={{ flex: 'none', width: length(markWidth) }} />
      )}
      {label !== undefined && (
        <span className="list-item-label" style={labelStyle}>
          {label}
        </span>
      )}
      {children}
      {hasArrow && <span className="list-item-arrow">{WidgetImage.asset('images/common_to_right.png')}</span>}
    </>
  );
  const shape = { className: `list-item list-item-${look}`, style };
  if (isField) return <label {...shape}>{content}</label>;
  if (!onTap) return <div {...shape}>{content}</div>;
  return (
    <button type="button" {...shape} disabled={isDisabled} onClick={() => openPicker(onTap)}>
      {content}
    </button>
  );
}

/** The answer of a row that is read, or picked. */
export const RowValue = ({ children, isHint = false, style }: { children?: ReactNode; isHint?: boolean; style?: CSSProperties }) => (
  <span className={isHint ? 'list-item-grow list-item-hint' : 'list-item-grow'} style={style}>
    {children}
  </span>
);
