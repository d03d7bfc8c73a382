/*
 * Offers an examination product as an OfferCard with its price; a tap opens the product's page.
 */
import { nav } from '@/core/navigation';
import { withDecimals } from '@/core/utils/withDecimals';
import type { ExamineModel } from '../../messages/payloads';
import { OfferCard } from './OfferCard';

export class ExamineMessage {
  /**
   * Without a price the card shows zero, but the page gets undefined.
   */
  static readonly examineProduct = ({ message: { productId = 0, productName, price, img } }: { message: ExamineModel }) => (
    <OfferCard kind="检测产品" picture={img} title={productName} onTap={() => void nav.push('/pageExamineDetail', { id: productId, price })}>
      <p className="offer-price">¥{withDecimals(price ?? 0)}</p>
    </OfferCard>
  );
}
