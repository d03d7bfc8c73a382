import { observer } from 'mobx-react-lite';
import { CommonBorder } from '../styles/CommonBorder';
import type { TextEditingController } from './TextEditingController';
import { TextInput } from './TextInput';
import './TextArea.css';

export interface TextAreaOptions {
  hint?: string;
  /** What a screen reader calls the field. */
  label?: string;
  /** How many lines are in sight. */
  lines?: number;
  maxLength?: number;
}

interface Props extends TextAreaOptions {
  controller: TextEditingController;
}

/** A box for free text, with a count of what has been typed. */
export const TextArea = observer(function TextArea({ controller, hint = '请输入', label = hint, lines = 4, maxLength = 200 }: Props) {
  return (
    <div className="text-area">
      <TextInput
        multiline
        controller={controller}
        maxLength={maxLength}
        placeholder={hint}
        aria-label={label}
        style={{ ...CommonBorder.outLineBorder(), height: `calc(${lines * 1.5}em + 20px)` }}
      />
      <p className="text-area-count">
        {controller.text.length}/{maxLength}
      </p>
    </div>
  );
});
