/*
 * Hands an examination offered at a price to sendOnce, together with the way to send it and the
 * way to find it in the chat. The caller does not wait and is not told the outcome.
 */
import { examinationApi, orderApi } from '@/api_repository';
import { findInRoom } from '../../../base_business/care/im_room/findInRoom';
import { dataOf } from '../../../base_business/forms/sent_once/dataOf';
import { sendOnce } from '../../../base_business/forms/sent_once/sendOnce';

export class IMExamine {
  /** Sends an examination into a consultation's chat, where its card arrives by itself. */
  static sendExamineWitID(productId: number, price: number, serviceOrderId: number): void {
    // The name holds product and order but not the price, which travels in content and comes back
    // to find as offer.
    void sendOnce({
      name: `examination ${productId} for order ${serviceOrderId}`,
      content: { price },
      send: () => examinationApi.sendDetection({ id: productId, serviceOrderId, price }),
      find: async (offer) => {
        const order = await dataOf(orderApi.checkServiceOrder(serviceOrderId));
        // Product and price must both match, so a card for the same product at 90 does not count
        // as the offer at 100.
        return findInRoom(order?.roomId ?? 0, (message) => message.productId === productId && message.price === offer.price);
      },
      outlivesSignOut: true,
    });
  }
}
