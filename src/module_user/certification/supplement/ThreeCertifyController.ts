import { action, makeObservable, observable, observableRef } from 'mobx';
import { accountApi } from '@/api_repository';
import { joinCertificates, readCertificates, type Certificates } from '@/base_business/certification/certificates';
import { ask } from '@/core/ask';
import type { Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';

export class ThreeCertifyController {
  certificates: Certificates = readCertificates();
  /** Handed in, the pictures replace those on file: nothing can be added before these are known. */
  stage: 'opening' | 'open' | 'failed' = 'opening';
  #onFile = this.certificates;

  constructor() {
    makeObservable(this, { certificates: observableRef, stage: observable, changeCertificates: action, begin: action });
  }

  readonly changeCertificates = (change: (present: Certificates) => Certificates): void => {
    this.certificates = change(this.certificates);
  };

  get isChanged(): boolean {
    return this.certificates !== this.#onFile;
  }

  async getDoctorInfo(): Promise<void> {
    const answer = await ask(() => accountApi.getDoctorAccountInfo(), { loading: true });
    this.begin(answer && readCertificates(answer.data));
  }

  begin(onFile: Certificates | undefined): void {
    this.stage = onFile ? 'open' : 'failed';
    if (onFile) this.certificates = this.#onFile = onFile;
  }

  /** Closes the page with 1 once the server has the pictures. */
  async commitThreeCertifyImages(page: Route): Promise<void> {
    const pictures = joinCertificates(this.certificates);
    if (!Object.values(pictures).every(Boolean)) overlay.showToast('请上传所有的证件');
    else if (await ask(() => accountApi.supplement(pictures), { loading: true })) page.close(1);
  }
}
