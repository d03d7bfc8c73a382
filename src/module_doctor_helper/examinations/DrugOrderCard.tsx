/*
 * Draws one drug order as a card: the patient's line with a coloured status, an optional reason,
 * the drugs with their amounts, and a foot with the time and an optional action. It keeps no state
 * of its own; all it shows, and what a tap does, comes from the caller through the props.
 */
import type { ReactNode } from 'react';
import type { OrderStatus } from '@/base_business/care/order_lists/OrderCard';
import './drug-order-card.css';

interface Props {
  patientName: string;
  isMale: boolean;
  patientAge: number | undefined;
  status: OrderStatus;
  /** Why the patient wants the drugs. */
  reason?: string;
  drugs: { name: string; note?: string; amount: number | undefined }[];
  time: string;
  action?: ReactNode;
  onTap?: () => void;
}

/** Drugs that a patient asks for. */
export function DrugOrderCard(props: Props) {
  const { patientName, isMale, patientAge = '', status: [text, color], reason, drugs, time, action, onTap } = props;
  // With onTap the whole card is a real button, which the keyboard reaches too; without it, a
  // plain article. An action that is itself a button fits only a card without onTap, since HTML
  // does not allow a button inside a button.
  const Card = onTap ? 'button' : 'article';
  return (
    <Card className="drug-order" {...(onTap && { type: 'button', onClick: onTap })}>
      <span className="drug-order-patient">
        <strong>{patientName}</strong>
        <span>{isMale ? '男' : '女'}</span>
        <span>{patientAge}岁</span>
        <span style={{ color }}>{text}</span>
      </span>
      {reason && <span className="drug-order-reason">{reason}</span>}
      <span className="drug-order-drugs">
        {drugs.map(({ name, note, amount }, index) => (
          <span key={index}>
            <span>
              {name}
              {note && <small>{note}</small>}
            </span>
            <span>x{amount}</span>
          </span>
        ))}
      </span>
      <span className="drug-order-foot">
        <time>{time}</time>
        {action}
      </span>
    </Card>
  );
}
