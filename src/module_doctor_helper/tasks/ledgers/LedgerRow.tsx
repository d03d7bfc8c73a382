/*
 * Draws one line of a ledger: remark, time and a coloured amount that arrives as finished text.
 */
import { TimeUtil } from '@/core/utils/TimeUtil';
import './ledgers.css';

interface Props {
  record: { remark?: string; createTime?: number };
  /** With its sign. */
  amount: string;
  color: string;
  onTap?: () => void;
}

/** What was earned or spent, for what and when. */
export function LedgerRow({ record: { remark, createTime }, amount, color, onTap }: Props) {
  // A row with something to open is a real button and so works by keyboard; otherwise it is a
  // plain div without a handler.
  const Row = onTap ? 'button' : 'div';
  return (
    <Row className="detail-card ledger-row" {...(onTap && { type: 'button', onClick: onTap })}>
      <span>
        {remark}
        <time>{TimeUtil.getNowTimeFormat1({ milliseconds: createTime })}</time>
      </span>
      <strong style={{ color }}>{amount}</strong>
    </Row>
  );
}
