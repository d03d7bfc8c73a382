import type { ReactElement } from 'react';
import { TextArea, type TextAreaOptions } from './TextArea';
import type { TextEditingController } from './TextEditingController';

export class WidgetTextField {
  /** A box for free text; 4 lines and 200 characters unless told otherwise. */
  static getBigTextField(controller: TextEditingController, options: TextAreaOptions = {}): ReactElement {
    return <TextArea controller={controller} {...options} />;
  }
}
