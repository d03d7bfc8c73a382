import { examinationApi } from '@/api_repository';
import { ask } from '@/core/ask';

export class IMExamine {
  /** Sends an examination into a consultation's chat, where its card arrives by itself. */
  static sendExamineWitID(productId: number, price: number, serviceOrderId: number): void {
    void ask(() => examinationApi.sendDetection({ id: productId, serviceOrderId, price }), { loading: true });
  }
}
