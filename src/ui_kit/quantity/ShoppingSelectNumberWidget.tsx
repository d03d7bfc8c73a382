import { useState } from 'react';
import { useHeldRepeat } from '../gestures/useHeldRepeat';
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

/** The "− n +" for a quantity from 1 up to a maximum; a held button goes on counting. From a broken number it steps to the next whole one. */
export function ShoppingSelectNumberWidget(props: ShoppingSelectNumberProps) {
  const { number, maxNumber, onChanged, isRetake = false, label = '数量', text } = props;
  const [counted, setCounted] = useState(number);
  const current = isRetake ? number : counted;
  const isLowest = current <= 1;
  /** Tells whether there was such a number. */
  const change = (next: number): boolean => {
    if (next < 1 || next > Math.max(current, maxNumber)) return false;
    setCounted(next);
    onChanged(next);
    return true;
  };
  const less = useHeldRepeat(() => change(Math.ceil(current) - 1));
  const more = useHeldRepeat(() => current < maxNumber && change(Math.floor(current) + 1));
  return (
    <div className={isLowest ? 'select-number select-number-lowest' : 'select-number'} role="group" aria-label={label}>
      <button type="button" aria-label="减少" disabled={isLowest} {...less}>
        −
      </button>
      {/* Out of stock there is nothing to take. */}
      <output>{text ?? (maxNumber < 1 ? 0 : current)}</output>
      <button type="button" aria-label="增加" aria-disabled={current >= maxNumber} {...more}>
        +
      </button>
    </div>
  );
}
