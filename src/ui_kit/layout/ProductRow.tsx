import type { ReactNode } from 'react';
import './ProductRow.css';

interface Props {
  picture: ReactNode;
  /** Its name, and at the lower edge what it costs. */
  children: ReactNode;
}

/** Something that can be had, beside its picture. */
export const ProductRow = ({ picture, children }: Props) => (
  <div className="product-row">
    {picture}
    <div>{children}</div>
  </div>
);
