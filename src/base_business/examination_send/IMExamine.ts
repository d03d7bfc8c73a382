import { examinationApi } from '@/api_repository';
import { sendOnce } from '../sent_once/sendOnce';

export class IMExamine {
  /** Sends an examination into a consultation's chat, where its card arrives by itself. */
  static sendExamineWitID(productId: number, price: number, serviceOrderId: number): void {
    void sendOnce({
      name: `examination ${productId} for order ${serviceOrderId}`,
      content: { price },
      send: () => examinationApi.sendDetection({ id: productId, serviceOrderId, price }),
    });
  }
}
