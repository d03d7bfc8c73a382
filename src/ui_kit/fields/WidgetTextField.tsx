import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import '../layout/formRows.css';
import { CommonBorder } from '../styles/CommonBorder';
import type { TextEditingController } from './TextEditingController';
import { TextInput } from './TextInput';

const longest = 200;

export class WidgetTextField {
  /** A box for free text, with a count of what has been typed. */
  static getBigTextField(controller: TextEditingController): ReactElement {
    return <BigTextField controller={controller} />;
  }
}

const BigTextField = observer(function BigTextField({ controller }: { controller: TextEditingController }) {
  return (
    <div className="big-text-field">
      <TextInput multiline controller={controller} maxLength={longest} placeholder="请输入" aria-label="请输入" style={CommonBorder.outLineBorder()} />
      <p className="big-text-field-count">
        {Math.min(controller.text.length, longest)}/{longest}
      </p>
    </div>
  );
});
