import { useState } from 'react';
import './ShoppingSelectNumberWidget.css';

interface ShoppingSelectNumberProps {
  number: number;
  maxNumber: number;
  onChanged: (number: number) => void;
  /** Follows `number` at every render, where the stepper otherwise keeps its own count. */
  isRetake?: boolean;
  /** What is counted, for a screen reader. */
  label?: string;
  /** Stands in the number's place, for a quantity that came as words. */
  text?: string;
}

/** The "- n +" for a quantity from 1 up to a maximum. From a broken number it steps to the next whole one. */
export function ShoppingSelectNumberWidget(props: ShoppingSelectNumberProps) {
  const { number, maxNumber, onChanged, isRetake = false, label = '数量', text } = props;
  const [counted, setCounted] = useState(number);
  const current = isRetake ? number : counted;
  const isLowest = current <= 1;
  const change = (next: number) => {
    setCounted(next);
    onChanged(next);
  };
  return (
    <div className={isLowest ? 'select-number select-number-lowest' : 'select-number'} role="group" aria-label={label}>
      <button type="button" aria-label="减少" disabled={isLowest} onClick={() => change(Math.ceil(current) - 1)}>
        -
      </button>
      {/* Out of stock there is nothing to take. */}
      <output>{text ?? (maxNumber < 1 ? 0 : current)}</output>
      <button
        type="button"
        aria-label="增加"
        aria-disabled={current >= maxNumber}
        onClick={() => current < maxNumber && change(Math.floor(current) + 1)}
      >
        +
      </button>
    </div>
  );
}
