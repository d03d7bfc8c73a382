import type { ReactNode } from 'react';
import './frame.css';

interface Props {
  children: ReactNode;
  /** What the doctor can do about it. */
  label: string;
  onTap: () => void;
}

/** A document of the consultation and the next step with it. */
export function ActionCard({ children, label, onTap }: Props) {
  return (
    <div className="centred-card">
      <section className="white-card">
        {children}
        <button type="button" className="card-action" onClick={() => onTap()}>
          {label}
        </button>
      </section>
    </div>
  );
}
