import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { TextInput, type TextInputProps } from './TextInput';
import { WidgetImage } from '../pictures/WidgetImage';
import './ClearableField.css';

interface Props extends TextInputProps {
  /** The clear icon stands there for an empty field too. */
  alwaysClearable?: boolean;
}

/** An underlined line of text that one tap empties. */
export const ClearableField = observer(function ClearableField({ alwaysClearable = false, ...input }: Props) {
  const field = useRef<HTMLInputElement>(null);
  const clear = () => {
    input.controller.clear();
    field.current?.focus();
  };
  return (
    <div className="clearable-field">
      <TextInput {...input} ref={field} />
      {(alwaysClearable || input.controller.text) && (
        <button type="button" aria-label="清除" onClick={clear}>
          {WidgetImage.asset('images/page_login_clear.png')}
        </button>
      )}
    </div>
  );
});
