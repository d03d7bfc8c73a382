/*
 * Draws the frame shared by the offers: a head with the kind, then a row with picture, title and
 * whatever the caller adds as children.
 */
import type { ReactNode } from 'react';
import { W } from '@/core/screen';
import { ProductRow, WidgetImage } from '@/ui_kit';
import { IMCommonWidget } from '../frame/IMCommonWidget';
import './offers.css';

interface Props {
  /**
   * Stands in the head of the card, aligned left.
   */
  kind: string;
  picture?: string;
  title?: string;
  /**
   * Comes below the title, such as the price of a product.
   */
  children?: ReactNode;
  onTap: () => void;
}

/** Something that the patient was offered; a tap anywhere opens it. */
export function OfferCard({ kind, picture = '', title, children, onTap }: Props) {
  return (
    <div className="centred-card">
      <button type="button" className="white-card" onClick={() => onTap()}>
        {IMCommonWidget.imTopBackground(kind, { alignment: 'left' })}
        <div className="card-body">
          <ProductRow picture={WidgetImage.getImageRect(4, W(70), picture, W(70))}>
            <p className="two-lines">{title}</p>
            {children}
          </ProductRow>
        </div>
      </button>
    </div>
  );
}
