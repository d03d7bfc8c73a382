import type { ReactNode } from 'react';
import { ProductRow, WidgetImage } from '@/ui_kit';
import { firstPicture } from './firstPicture';
import './mall.css';

interface Props {
  images: string | undefined;
  name: string | undefined;
  /** What it costs, and how many there are. */
  children: ReactNode;
}

/** A good beside its picture. */
export const GoodRow = ({ images, name, children }: Props) => (
  <ProductRow picture={WidgetImage.getImageRect(4, 84, firstPicture(images), 84)}>
    <h2 className="good-name">{name}</h2>
    <p className="good-price">{children}</p>
  </ProductRow>
);
