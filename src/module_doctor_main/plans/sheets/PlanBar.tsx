import { WidgetImage } from '@/ui_kit';
import './sheets.css';

interface Props {
  income: string;
  /** Whether the details of the income are in sight. */
  isOpen?: boolean;
  onIncome: () => void;
  onCreate: () => void;
}

/** Ends the plan's page and the details of its income. */
export function PlanBar({ income, isOpen = false, onIncome, onCreate }: Props) {
  return (
    <footer className="plan-bar">
      <button type="button" aria-expanded={isOpen} onClick={onIncome}>
        服务收入：¥ <strong>{income}</strong>
        {WidgetImage.asset('images/common_tip_down.png')}
      </button>
      <button type="button" onClick={onCreate}>
        生成管理计划
      </button>
    </footer>
  );
}
