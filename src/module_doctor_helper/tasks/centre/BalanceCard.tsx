/*
 * Draws one balance with a button to use it and a link to its ledger. It serves score and money
 * alike, as the texts, the colour and both callbacks come from the parent.
 */
import { NumberUtil } from '@/core/utils/NumberUtil';
import { WidgetImage } from '@/ui_kit';
import { Button } from '@/ui_kit/buttons/Button';

interface Props {
  name: string;
  /**
   * Put straight before the number; score goes without it.
   */
  currency?: string;
  /**
   * Counts as 0 while undefined.
   */
  amount?: number;
  /**
   * Colours both the number and the action button.
   */
  color: string;
  /** What the doctor can do with it. */
  action: string;
  onAction: () => void;
  ledger: string;
  onLedger: () => void;
}

/** What the doctor has in score or in money. */
export const BalanceCard = ({ name, currency = '', amount = 0, color, action, onAction, ledger, onLedger }: Props) => (
  <section className="detail-card task-balance">
    <p>{name}</p>
    <div>
      <strong style={{ color }}>{currency + NumberUtil.removeZeros(amount)}</strong>
      <Button color={color} height={28} fontSize="var(--font-small)" onTap={onAction}>
        {action}
      </Button>
      <button type="button" className="task-ledger" onClick={onLedger}>
        {ledger}
        {WidgetImage.asset('images/common_to_right.png')}
      </button>
    </div>
  </section>
);
