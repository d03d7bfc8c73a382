import type { ReactNode } from 'react';
import './rp-card.css';

interface Props {
  /** Opens the prescription, where there is one to see. */
  onPrescription?: () => void;
  /** The drugs, as list items that begin with a `DrugHeading`. */
  children: ReactNode;
}

/** The drugs that a patient has bought. */
export const RpCard = ({ onPrescription, children }: Props) => (
  <section className="detail-card rp-card">
    <header>
      <h2>Rp</h2>
      {onPrescription && (
        <button type="button" onClick={onPrescription}>
          查看处方
        </button>
      )}
    </header>
    <ul>{children}</ul>
  </section>
);

interface HeadingProps {
  name: string | undefined;
  amount: number;
  /** 1 for a drug that needs a prescription. */
  isRx: number | undefined;
  price?: string;
}

export const DrugHeading = ({ name, amount, isRx, price }: HeadingProps) => (
  <p>
    {isRx === 1 && <span className="rp-card-prescribed">处方药</span>}
    <strong>{name}</strong>
    <span className="rp-card-amount">x{amount}</span>
    {price && <span className="rp-card-price">{price}</span>}
  </p>
);
