/*
 * Draws an order as a card and turns the numeric states of inquiries and appointments into a text
 * with its colour. A page passes the result of `inquiryStatus` or `appointmentStatus` as `status`,
 * and may pass an `AcceptButton` as `action`. Nothing here keeps state.
 */
import type { ReactNode } from 'react';
import { RegExpUtil } from '@/core/utils/RegExpUtil';
import { sexText } from '../patients/sexText';
import './OrderCard.css';

interface Patient {
  patientName?: string;
  patientSex?: number;
  patientAge?: number;
  diseaseDesc?: string;
}

export type OrderStatus = readonly [text: string, color: string];

/**
 * Each entry of `lines` is its own React key, so two equal lines in one order would clash. Even an
 * empty `lines` displaces the disease.
 */
interface Props {
  order: Patient;
  status?: OrderStatus;
  time: string;
  /** In the grey box, in place of the disease: what was ordered, its number. */
  lines?: string[];
  /** Names the patient in full, however long it takes. */
  hasFullName?: boolean;
  /** The buttons or the link in the corner. */
  action?: ReactNode;
  onTap?: () => void;
}

/** An order in a list: its patient, what it is about, and what the doctor can do with it. */
export function OrderCard({ order, status, time, lines, hasFullName = false, action, onTap }: Props) {
  // The defaults step in for undefined only, not for null. A missing sex counts as 1 and is shown
  // as 男.
  const { patientName = '', patientSex = 1, patientAge = '', diseaseDesc = '' } = order;
  // Only the body becomes a button. The action stands beside it in the article, so tapping 接诊 does
  // not also set off `onTap`, and no button lies within another.
  const Body = onTap ? 'button' : 'div';
  return (
    <article className="order-card">
      <Body className="order-card-body" {...(onTap && { type: 'button', onClick: onTap })}>
        <span className="order-card-patient">
          <strong>{hasFullName ? patientName : RegExpUtil.getPreStringByCount(patientName)}</strong>
          <span>{sexText(patientSex)}</span>
          <span>{patientAge}岁</span>
          {status && (
            <span className="order-card-status" style={{ color: status[1] }}>
              {status[0]}
            </span>
          )}
        </span>
        <span className="order-card-disease">
          {lines ? lines.map((line) => <span key={line} className="two-lines order-card-line">{line}</span>) : <span className="two-lines">{diseaseDesc}</span>}
        </span>
        <span className="order-card-time">{time}</span>
      </Body>
      {action && <div className="order-card-action">{action}</div>}
    </article>
  );
}

export const AcceptButton = ({ onTap }: { onTap: () => void }) => (
  <button type="button" className="order-accept finger-room" onClick={onTap}>
    接诊
  </button>
);

const cancelled = ['已取消', 'var(--text-faint)'] as const;
const inService = ['服务中', 'var(--orange)'] as const;
const finished = ['已完成', 'var(--green)'] as const;

/**
 * The type promises a status for every number, but a state not listed gives undefined; the two
 * functions below catch that.
 */
const inquiryStatuses: Record<number, OrderStatus> = { 2: ['新建', 'var(--blue)'], 3: inService, 4: finished };
const appointmentStatuses: Record<number, OrderStatus> = {
  2: ['预约成功', 'var(--blue)'],
  3: inService,
  4: finished,
  9: ['待确认', 'var(--orange)'],
  10: ['预约驳回', 'var(--orange)'],
};

/**
 * A missing state becomes 0, which is not listed, and so reads 已取消. The tables differ: state 9 is
 * 已取消 for an inquiry but 待确认 for an appointment.
 */
export const inquiryStatus = (state = 0): OrderStatus => inquiryStatuses[state] ?? cancelled;
export const appointmentStatus = (state: number): OrderStatus => appointmentStatuses[state] ?? cancelled;
