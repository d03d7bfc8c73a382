import { useState, type ChangeEvent } from 'react';
import { W } from '@/core/screen';
import { digitsOnly } from './TextInput';
import './VerificationBox.css';

const length = 6;
const cells = Array.from({ length }, (_, index) => index);

export enum VerificationBoxItemType {
  box = 'box',
  underline = 'underline',
}

interface VerificationBoxProps {
  /** Gets the six digits, again after each change that completes them anew. */
  onSubmitted: (code: string) => void;
  type: VerificationBoxItemType;
  isPassword?: boolean;
  /** The width of a cell. */
  itemWidget?: number;
}

/** Six cells for a code. It fills the height that its place gives it. */
export function VerificationBox({ onSubmitted, type, isPassword = false, itemWidget = 45 }: VerificationBoxProps) {
  const [code, setCode] = useState('');

  const onValueChange = ({ target }: ChangeEvent<HTMLInputElement>) => {
    const text = digitsOnly(target.value).slice(0, length);
    if (text === code) return;
    setCode(text);
    if (text.length < length) return;
    target.blur();
    onSubmitted(text);
  };

  return (
    <div className="verification-box">
      <div className="verification-box-cells" aria-hidden>
        {cells.map((index) => (
          <VerificationBoxItem
            key={index}
            text={isPassword && code[index] ? '•' : (code[index] ?? '')}
            type={type}
            isNext={index === code.length}
            width={itemWidget}
          />
        ))}
      </div>
      <input
        autoFocus
        aria-label={isPassword ? '密码' : '验证码'}
        type={isPassword ? 'password' : 'text'}
        inputMode="numeric"
        autoComplete={isPassword ? 'off' : 'one-time-code'}
        value={code}
        onChange={onValueChange}
        // The cells fill and empty from the end, wherever a tap has put the unseen cursor.
        onSelect={({ currentTarget: input }) => {
          if (input.selectionStart === input.selectionEnd && input.selectionEnd !== input.value.length) {
            input.setSelectionRange(input.value.length, input.value.length);
          }
        }}
      />
    </div>
  );
}

function VerificationBoxItem(props: { text: string; type: VerificationBoxItemType; isNext: boolean; width: number }) {
  const { text, type, isNext, width } = props;
  return (
    <span className={`verification-box-item verification-box-item-${type} ${isNext ? 'verification-box-item-next' : ''}`} style={{ width: W(width) }}>
      {text}
    </span>
  );
}
