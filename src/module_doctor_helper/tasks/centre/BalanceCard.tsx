import { NumberUtil } from '@/core/utils/NumberUtil';
import { WidgetImage } from '@/ui_kit';

interface Props {
  name: string;
  currency?: string;
  amount?: number;
  color: string;
  /** What the doctor can do with it. */
  action: string;
  onAction: () => void;
  ledger: string;
  onLedger: () => void;
}

/** What the doctor has in score or in money. */
export const BalanceCard = ({ name, currency = '', amount = 0, color, action, onAction, ledger, onLedger }: Props) => (
  <section className="task-card task-balance">
    <h2>{name}</h2>
    <div>
      <strong style={{ color }}>{currency + NumberUtil.removeZeros(amount)}</strong>
      <button type="button" className="task-button" style={{ background: color }} onClick={onAction}>
        {action}
      </button>
      <button type="button" className="task-ledger" onClick={onLedger}>
        {ledger}
        {WidgetImage.asset('images/common_to_right.png')}
      </button>
    </div>
  </section>
);
