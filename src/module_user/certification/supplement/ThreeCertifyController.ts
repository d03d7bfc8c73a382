import { action, makeObservable, observableRef } from 'mobx';
import { accountApi } from '@/api_repository';
import { readCertificates, type Certificates } from '@/base_business/certification/certificates';
import { ask } from '@/core/ask';
import type { Route } from '@/core/navigation';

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
  async commitThreeCertifyImages(page: Route, practice: string, qualification: string, title: string): Promise<void> {
    const answer = await ask(() => accountApi.supplement(practice, qualification, title), { loading: true });
    if (answer) page.close(1);
  }
}
