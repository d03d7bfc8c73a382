import { LabelledRows, type LabelledRow } from './LabelledRows';
import './detail-cards.css';

interface Props {
  rows: LabelledRow[];
  amount: string;
}

/** What was ordered when, and for how much; the end of an order's page. */
export const PaymentCard = ({ rows, amount }: Props) => (
  <section className="detail-card">
    <h2 className="detail-heading">订单明细</h2>
    <LabelledRows rows={rows} />
    <p className="detail-total">
      订单金额
      <strong>¥{amount}</strong>
    </p>
  </section>
);
