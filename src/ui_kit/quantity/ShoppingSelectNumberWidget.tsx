import { useState } from 'react';
import './ShoppingSelectNumberWidget.css';

interface ShoppingSelectNumberProps {
  number: number;
  maxNumber: number;
  onChanged: (number: number) => void;
  /** Follows `number` at every render, where the stepper otherwise keeps its own count. */
  isRetake?: boolean;
}

/** The "- n +" for a quantity from 1 up to a maximum. */
export function ShoppingSelectNumberWidget({ number, maxNumber, onChanged, isRetake = false }: ShoppingSelectNumberProps) {
  const [counted, setCounted] = useState(number);
  const current = isRetake ? number : counted;
  const isLowest = current <= 1;
  const change = (next: number) => {
    setCounted(next);
    onChanged(next);
  };
  return (
    <div className={isLowest ? 'select-number select-number-lowest' : 'select-number'} role="group" aria-label="数量">
      <button type="button" aria-label="减少" disabled={isLowest} onClick={() => change(current - 1)}>
        -
      </button>
      {/* Out of stock there is nothing to take. */}
      <output>{maxNumber < 1 ? 0 : current}</output>
      <button type="button" aria-label="增加" aria-disabled={current >= maxNumber} onClick={() => current < maxNumber && change(current + 1)}>
        +
      </button>
    </div>
  );
}
