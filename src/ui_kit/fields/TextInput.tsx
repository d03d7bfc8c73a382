import { observer } from 'mobx-react-lite';
import { useRef, type ChangeEvent, type CompositionEvent, type InputHTMLAttributes, type KeyboardEvent, type Ref } from 'react';
import type { TextEditingController } from './TextEditingController';
import './TextInput.css';

/** What an input lets through of a text, such as `digitsOnly`. */
export type TextInputFormatter = (text: string) => string;

export const digitsOnly: TextInputFormatter = (text) => text.replace(/[^0-9]/g, '');

/** A copied or filled-in phone number often has blanks in it, or the country in front. */
export const phoneDigits: TextInputFormatter = (text) =>
  digitsOnly(text)
    .replace(/^86(?=1\d{10}$)/, '')
    .slice(0, 11);

/** What a field with a number keyboard lets through when it has no rules of its own. */
export const formattersOf = (keyboard: InputHTMLAttributes<Field>['inputMode']): TextInputFormatter[] => {
  if (keyboard === 'tel') return [phoneDigits];
  return keyboard === 'numeric' ? [digitsOnly] : [];
};

type Field = HTMLInputElement | HTMLTextAreaElement;

export interface TextInputProps extends Omit<InputHTMLAttributes<Field>, 'value' | 'defaultValue' | 'onChange'> {
  controller: TextEditingController;
  inputFormatters?: readonly TextInputFormatter[];
  /** A text area instead of a line. */
  multiline?: boolean;
  /** Called with each text that the input method has committed. */
  onChanged?: (text: string) => void;
  ref?: Ref<Field>;
}

function closeKeyboard(event: KeyboardEvent<Field>): void {
  if (event.key !== 'Enter' || event.nativeEvent.isComposing) return;
  event.preventDefault();
  event.currentTarget.blur();
}

/**
 * The bare input beneath every text field: it shows a controller's text and waits with its rules for the input method. A
 * "done" key closes the keyboard, also where the text has several lines.
 */
export const TextInput = observer(function TextInput(props: TextInputProps) {
  const { className = '', controller, inputFormatters = [], maxLength = Infinity, multiline = false, onChanged, ...attributes } = props;
  const Element = (multiline ? 'textarea' : 'input') as 'input';

  const format = (text: string) => inputFormatters.reduce((rest, formatter) => formatter(rest), text);
  const lengthBefore = useRef(0);
  const commit = (field: Field) => {
    if (!controller.isComposing) lengthBefore.current = controller.text.length;
    const end = field.selectionStart ?? field.value.length;
    const typed = format(field.value);
    const before = format(field.value.slice(0, end));
    // The browser's own limit would count the blanks of a pasted number, and cut before they are taken out. A text that
    // was longer from the start loses nothing by an edit.
    const surplus = Math.max(0, typed.length - Math.max(maxLength, lengthBefore.current));
    const kept = surplus ? before.slice(0, -surplus).replace(/[\uD800-\uDBFF]$/, '') : before;
    const text = surplus ? kept + typed.slice(before.length) : typed;
    if (text !== field.value) {
      const caret = kept.length;
      field.value = text;
      field.setSelectionRange(caret, caret);
    }
    const isNew = text !== controller.text || controller.isComposing;
    controller.setText(text);
    if (isNew) onChanged?.(text);
  };

  return (
    <Element
      autoComplete="off"
      {...(attributes as InputHTMLAttributes<HTMLInputElement>)}
      className={`text-input ${className}`}
      value={controller.text}
      onChange={(event: ChangeEvent<Field>) => {
        if ((event.nativeEvent as InputEvent).isComposing) controller.setText(event.target.value, true);
        else commit(event.target);
      }}
      onKeyDown={attributes.onKeyDown ?? (attributes.enterKeyHint === 'done' ? closeKeyboard : undefined)}
      onCompositionStart={() => (lengthBefore.current = controller.text.length)}
      onCompositionEnd={(event: CompositionEvent<Field>) => commit(event.currentTarget)}
    />
  );
});
