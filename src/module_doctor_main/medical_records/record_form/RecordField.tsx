/*
 * Draws the rows of a medical record form, one with a text input and one with a button that shows
 * the chosen diagnosis. The text lives in the caller's controller and nothing is stored or checked
 * here; a row only reports edits and taps. Both rows lead with the same star and caption.
 */
import type { CSSProperties } from 'react';
import { TextInput, WidgetImage, type TextEditingController } from '@/ui_kit';
import './record-form.css';

interface FieldProps {
  label: string;
  controller: TextEditingController;
  /** How far the field grows with its text. */
  lines?: number;
  maxLength?: number;
  /**
   * Draws the star only; an empty field is not refused here.
   */
  isRequired?: boolean;
  isNumber?: boolean;
  onChanged?: () => void;
}

/**
 * With lines at 3 the input is multiline and hands --lines: 3 to the stylesheet; at the default of
 * 1 it stays a single line.
 */
export function RecordField({ label, controller, lines = 1, maxLength = 100, isRequired = true, isNumber = false, onChanged }: FieldProps) {
  return (
    <label className="record-row">
      <Label text={label} isRequired={isRequired} />
      <TextInput
        controller={controller}
        enterKeyHint="done"
        inputMode={isNumber ? 'decimal' : 'text'}
        maxLength={maxLength}
        multiline={lines > 1}
        placeholder="请输入"
        style={{ '--lines': lines } as CSSProperties}
        onChanged={onChanged}
      />
    </label>
  );
}

export function DiagnosisRow({ name, onTap }: { name: string; onTap: () => void }) {
  return (
    <button type="button" className="record-row" onClick={onTap}>
      <Label text="诊断" isRequired />
      {name ? <span>{name}</span> : <span className="record-hint">请填写标准诊断术语</span>}
    </button>
  );
}

const Label = ({ text, isRequired }: { text: string; isRequired: boolean }) => (
  <>
    <span className="record-star">{isRequired && WidgetImage.asset('images/common_star_tip_icon.png')}</span>
    <span className="record-label">{text}</span>
  </>
);
