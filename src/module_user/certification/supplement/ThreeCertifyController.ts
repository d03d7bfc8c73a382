/*
 * Holds the certificate pictures while they are edited and submits them. They start from the
 * profile, change by replacement of the whole `content` object, and are joined into request fields
 * on submission.
 */
import { action, makeObservable, observableRef } from 'mobx';
import { accountApi } from '@/api_repository';
import { joinCertificates, readCertificates, type Certificates } from '@/base_business/doctor/certification/certificates';
import type { DoctorProfile } from '@/base_business/doctor/certification/DoctorForm';
import { ask } from '@/core/ask';
import type { JsonObject } from '@/core/records';
import { overlay } from '@/core/overlay';

/** The pictures of a doctor's certificates: handed in, they replace those on file. */
export class ThreeCertifyController {
  content: Certificates;

  constructor(onFile: DoctorProfile) {
    // Must come before `makeObservable`, which needs the field to exist.
    this.content = readCertificates(onFile);
    makeObservable(this, { content: observableRef, changeCertificates: action });
  }

  /**
   * Takes the stored content as it is; the cast checks nothing at run time.
   */
  fill(content: JsonObject): void {
    this.changeCertificates(() => content as Certificates);
  }

  /**
   * `change` has to return a new object: `content` is observed by reference, so a change inside
   * the old one redraws nothing.
   */
  readonly changeCertificates = (change: (present: Certificates) => Certificates): void => {
    this.content = change(this.content);
  };

  /** True once the server has the pictures. */
  async commitThreeCertifyImages(): Promise<boolean> {
    // One empty field among the joined values is enough to stop with a toast, before any request.
    const pictures = joinCertificates(this.content);
    if (Object.values(pictures).every(Boolean)) return !!(await ask(() => accountApi.supplement(pictures), { loading: true }));
    overlay.showToast('请上传所有的证件');
    return false;
  }
}
