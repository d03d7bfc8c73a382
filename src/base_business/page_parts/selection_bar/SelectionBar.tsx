import { CommonButton } from '@/ui_kit/buttons/CommonButton';
import './SelectionBar.css';

interface Props {
  /** How many people are chosen. */
  count: number;
  onConfirm: () => void;
}

/** Ends a page on which the doctor ticks people. */
export function SelectionBar({ count, onConfirm }: Props) {
  return (
    <footer className="selection-bar">
      <span>
        已选择：<em>{count}</em>人
      </span>
      {CommonButton.singleConfirmButton(onConfirm)}
    </footer>
  );
}
