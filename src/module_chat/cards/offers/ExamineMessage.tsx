import { nav } from '@/core/navigation';
import type { ExamineModel } from '../../messages/payloads';
import { OfferCard } from './OfferCard';

/** 99 is written as 99.0. */
const priceText = (price = 0) => (Number.isInteger(price) ? price.toFixed(1) : String(price));

export class ExamineMessage {
  static readonly examineProduct = ({ message: { productId = 0, productName, price, img } }: { message: ExamineModel }) => (
    <OfferCard kind="检测产品" picture={img} title={productName} onTap={() => void nav.push('/pageExamineDetail', { id: productId, price })}>
      <p className="offer-price">¥{priceText(price)}</p>
    </OfferCard>
  );
}
