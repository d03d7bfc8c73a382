import { digitsOnly, TextInput, type TextEditingController } from '@/ui_kit';
import { groupCardNumber } from './cardNumbers';

interface Props {
  hint: string;
  controller: TextEditingController;
}

/** 19 digits in groups of four. */
const longest = 23;
const groupDigits = (text: string) => groupCardNumber(digitsOnly(text));

/** The number of a bank card, grouped as on the card, however it comes in. */
export const BankCodeTextField = ({ hint, controller }: Props) => (
  <TextInput
    className="list-item-input"
    controller={controller}
    inputFormatters={[groupDigits]}
    inputMode="numeric"
    maxLength={longest}
    placeholder={hint}
    aria-label={hint}
  />
);
