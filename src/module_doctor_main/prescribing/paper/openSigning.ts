import type { MedicineSuggestContentModel } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { signedByServer } from '@/base_business/web/signing/signedByServer';
import { ComeType } from '@/base_business/web/signing/signing';
import { HtmlProtocolHelper } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { nav } from '@/core/navigation';
import { ToastUtil } from '@/ui_kit';

interface Options {
  /** The prescription belongs to a disease-management plan. */
  isPlan?: boolean;
  /** What is shown once the doctor has signed; nothing for 0. */
  pId?: number;
  /** In place of the current page. */
  needPop?: boolean;
}

const isSignedByServer = (prescription: MedicineSuggestContentModel | undefined): boolean => prescription?.shortUrl === signedByServer;

/** Lets the doctor sign a prescription, or shows it where the server has signed it for him. */
export function openSigning(prescription: MedicineSuggestContentModel | undefined, { isPlan = false, pId = 0, needPop = false }: Options): void {
  const { id = 0, serviceOrderId = 0, shortUrl = '' } = prescription ?? {};
  if (isSignedByServer(prescription)) {
    ToastUtil.show('提交成功');
    const url = isPlan
      ? HtmlProtocolHelper.getIllnessPlanPrescriptionCheckResult(id, id)
      : HtmlProtocolHelper.getPrescriptionCheckResult(id, serviceOrderId);
    void nav[needPop ? 'replace' : 'push']('/page_web_view', { title: '处方详情', url });
  } else DoctorHelper.toNativeSignWebView('处方签名', shortUrl, { pId, needPop, comeType: isPlan ? ComeType.plan : ComeType.chat });
}
