/*
 * Draws one card with the patient, an optional reason, the drugs with their amounts, and a foot
 * with the time and an action. It keeps no state; what the caller leaves out is not drawn.
 */
import type { ReactNode } from 'react';
import type { OrderStatus } from './OrderCard';
import './DrugOrderCard.css';

interface Props {
  patientName: string;
  isMale: boolean;
  patientAge: number | undefined;
  status?: OrderStatus;
  /** Why the patient wants the drugs. */
  reason?: string;
  /**
   * The rows are keyed by position, so the same drug may appear twice. An undefined `amount`
   * leaves a bare "x".
   */
  drugs: { name: string; note?: string; amount: number | undefined }[];
  time: string;
  /**
   * Drawn inside the card, so a tap on it bubbles up to `onTap` where both are given.
   */
  action?: ReactNode;
  onTap?: () => void;
}

/** Drugs that a patient asks for, or has bought. */
export function DrugOrderCard(props: Props) {
  // Without an age only 岁 is shown, not "undefined".
  const { patientName, isMale, patientAge = '', status, reason, drugs, time, action, onTap } = props;
  const Card = onTap ? 'button' : 'article';
  return (
    <Card className="detail-card drug-order" {...(onTap && { type: 'button', onClick: onTap })}>
      <span className="drug-order-patient">
        <strong>{patientName}</strong>
        <span>{isMale ? '男' : '女'}</span>
        <span>{patientAge}岁</span>
        {status && <span style={{ color: status[1] }}>{status[0]}</span>}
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
