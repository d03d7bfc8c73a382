import { walletApi } from '@/api_repository';
import { SureCall } from '@/base_business/payments/SureCall';
import { ask } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import { overlay } from '@/core/overlay';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';

/** A card can't be removed again, so it mustn't come twice. */
const addition = new SureCall(async () => {
  const answer = await ask(() => walletApi.bankCardList());
  return answer && (answer.data?.data.length ?? 0);
}, '上次添加的银行卡已保存');

/** A bank card of the signed-in doctor, while he types what is on it. */
export class AddCardController {
  readonly cardController = new TextEditingController();
  readonly bankController = new TextEditingController();
  readonly name = ConfigGlobal.currentUser?.doctorName ?? '';
  readonly idCard = ConfigGlobal.currentUser?.idCard ?? '';

  /** True when the doctor has the card. What is missing has been said in a toast. */
  async bankCardAdd(): Promise<boolean> {
    const bankName = this.bankController.text;
    const cardNo = this.cardController.text.replaceAll(' ', '');
    const complaint = (!bankName.trim() && '请填写开户行') || (!cardNo && '请填写卡号');
    if (complaint) {
      overlay.showToast(complaint);
      return false;
    }
    return addition.run({ what: cardNo, send: () => walletApi.bankCardAdd(bankName, cardNo, this.idCard) });
  }
}
