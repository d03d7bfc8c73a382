import { walletApi } from '@/api_repository';
import { Form } from '@/base_business/forms/drafts/Form';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { idsWith } from '@/base_business/forms/sent_once/idsWith';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ConfigGlobal } from '@/core/config';
import { overlay } from '@/core/overlay';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';

/** A bank card of the signed-in doctor, while he types what is on it. */
export class AddCardController extends Form<AddCardController> {
  readonly cardController = new TextEditingController();
  readonly bankController = new TextEditingController();
  readonly name = ConfigGlobal.currentUser?.doctorName ?? '';
  readonly idCard = ConfigGlobal.currentUser?.idCard ?? '';

  constructor() {
    super();
    this.hold(['cardController', 'bankController']);
  }

  /** True when the doctor has the card: it can't be removed again, so it mustn't come twice. What is missing has been said in a toast. */
  async bankCardAdd(): Promise<boolean> {
    const bankName = this.bankController.text;
    const cardNo = this.cardController.text.replaceAll(' ', '');
    const complaint = (!bankName.trim() && '请填写开户行') || (!cardNo && '请填写卡号');
    if (complaint) {
      overlay.showToast(complaint);
      return false;
    }
    return !!(await sendOnce({
      name: 'new bank card',
      content: { bankName, cardNo },
      send: () => walletApi.bankCardAdd(bankName, cardNo, this.idCard),
      find: async (card) => idsWith(await everyRecord(() => walletApi.bankCardList()), card),
      title: (card) => card.bankName,
    }));
  }
}
