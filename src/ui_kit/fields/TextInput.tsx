import { observer } from 'mobx-react-lite';
import type { ChangeEvent, CompositionEvent, InputHTMLAttributes, Ref } from 'react';
import type { TextEditingController } from './TextEditingController';

/** What an input lets through of a text, such as `digitsOnly`. */
export type TextInputFormatter = (text: string) => string;

export const digitsOnly: TextInputFormatter = (text) => text.replace(/[^0-9]/g, '');

type Field = HTMLInputElement | HTMLTextAreaElement;

export interface TextInputProps extends Omit<InputHTMLAttributes<Field>, 'value' | 'defaultValue' | 'onChange'> {
  controller: TextEditingController;
  inputFormatters?: TextInputFormatter[];
  /** A text area instead of a line. */
  multiline?: boolean;
  /** Called with each text that the input method has committed. */
  onChanged?: (text: string) => void;
  ref?: Ref<Field>;
}

/** The bare input beneath every text field: it shows a controller's text and waits with its rules for the input method. */
export const TextInput = observer(function TextInput(props: TextInputProps) {
  const { controller, inputFormatters = [], multiline = false, onChanged, ...attributes } = props;
  const Element = (multiline ? 'textarea' : 'input') as 'input';

  const format = (text: string) => inputFormatters.reduce((rest, formatter) => formatter(rest), text);
  const commit = (field: Field) => {
    const text = format(field.value);
    if (text !== field.value) {
      const caret = format(field.value.slice(0, field.selectionStart ?? undefined)).length;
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
      value={controller.text}
      onChange={(event: ChangeEvent<Field>) => {
        if ((event.nativeEvent as InputEvent).isComposing) controller.setText(event.target.value, true);
        else commit(event.target);
      }}
      onCompositionEnd={(event: CompositionEvent<Field>) => commit(event.currentTarget)}
    />
  );
});
