import { observer } from 'mobx-react-lite';
import type { Ref, TextareaHTMLAttributes } from 'react';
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
  enterKeyHint?: TextareaHTMLAttributes<HTMLTextAreaElement>['enterKeyHint'];
  ref?: Ref<HTMLTextAreaElement>;
}

/** A box for free text, with a count of what has been typed. */
export const TextArea = observer(function TextArea(props: Props) {
  const { controller, enterKeyHint, hint = '请输入', lines = 4, maxLength = 200, ref } = props;
  return (
    <div className="text-area">
      <TextInput
        ref={ref as Ref<HTMLInputElement | HTMLTextAreaElement>}
        multiline
        controller={controller}
        enterKeyHint={enterKeyHint}
        maxLength={maxLength}
        placeholder={hint}
        aria-label={props.label ?? hint}
        style={{ ...CommonBorder.outLineBorder(), height: `calc(${lines * 1.5}em + 20px)` }}
      />
      <p className="text-area-count">
        {controller.text.length}/{maxLength}
      </p>
    </div>
  );
});
