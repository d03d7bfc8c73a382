import { useRef } from 'react';
import type { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { TextInput } from '@/ui_kit/fields/TextInput';
import './wallet.css';

interface Props {
  hint: string;
  controller: TextEditingController;
}

/** 19 digits in groups of four. */
const longest = 23;

/** The number of a bank card, with a space after each group that the doctor types. */
export function BankCodeTextField({ hint, controller }: Props) {
  const previous = useRef(controller.text);
  const groupDigits = (text: string) => {
    const hasGrown = text.length > previous.current.length;
    previous.current = text;
    const digits = text.replaceAll(' ', '').length;
    if (hasGrown && digits % 4 === 0 && text.length !== longest) controller.setText(`${text} `);
  };
  return (
    <TextInput
      className="bank-code"
      controller={controller}
      inputMode="numeric"
      maxLength={longest}
      placeholder={hint}
      aria-label={hint}
      onChanged={groupDigits}
    />
  );
}
