/*
 * Wraps TextInput in a box whose size, colours and hint style come from the caller. The text stays
 * in the caller's controller, and TextInput applies the formatters and the length limit.
 */
import type { HTMLAttributes } from 'react';
import type { TextEditingController } from './TextEditingController';
import { TextInput, type TextInputFormatter } from './TextInput';
import './CommonTextField.css';

interface CommonTextFieldProps {
  controller: TextEditingController;
  height: string | number;
  width: string | number;
  hint: string;
  /** What a screen reader calls the field. */
  label?: string;
  hintStyle: { color: string; fontSize: string | number };
  fillColor: string;
  borderColor: string;
  maxLength?: number;
  /**
   * Chooses the keyboard only. With 'numeric', a pasted letter still gets in unless
   * inputFormatters removes it.
   */
  keyboardType?: HTMLAttributes<HTMLElement>['inputMode'];
  inputFormatters?: TextInputFormatter[];
}

/** A boxed one-line input. */
export function CommonTextField(props: CommonTextFieldProps) {
  const { controller, height, width, hint, label = hint, hintStyle, fillColor, borderColor, maxLength = 100, keyboardType, inputFormatters } = props;
  const { color, fontSize } = hintStyle;
  // React adds no unit to custom properties, so a number needs one here: 14 becomes '14px'.
  // Strings pass as they are.
  const hintVariables = { '--hint-color': color, '--hint-size': typeof fontSize === 'number' ? `${fontSize}px` : fontSize };
  return (
    <TextInput
      className="common-text-field"
      style={{ height, width, background: fillColor, borderColor, ...hintVariables }}
      controller={controller}
      inputFormatters={inputFormatters}
      inputMode={keyboardType}
      maxLength={maxLength}
      placeholder={hint}
      aria-label={label}
    />
  );
}
