import { action, makeObservable, observableRef } from 'mobx';
import { accountApi } from '@/api_repository';
import { joinCertificates, readCertificates, type Certificates } from '@/base_business/certification/certificates';
import { ask } from '@/core/ask';
import type { Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';

export class ThreeCertifyController {
  certificates: Certificates = readCertificates();

  constructor() {
    makeObservable(this, { certificates: observableRef, setCertificates: action });
  }

  setCertificates(certificates: Certificates): void {
    this.certificates = certificates;
  }

  async getDoctorInfo(): Promise<void> {
    const answer = await ask(() => accountApi.getDoctorAccountInfo(), { loading: true });
    if (answer) this.setCertificates(readCertificates(answer.data));
  }

  /** Closes the page with 1 once the server has the pictures. */
  async commitThreeCertifyImages(page: Route): Promise<void> {
    const pictures = joinCertificates(this.certificates);
    if (!Object.values(pictures).every(Boolean)) overlay.showToast('请上传所有的证件');
    else if (await ask(() => accountApi.supplement(pictures), { loading: true })) page.close(1);
  }
}
