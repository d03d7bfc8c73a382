import { accountApi } from '@/api_repository';
import { DoctorForm, type PictureField } from '@/base_business/certification/DoctorForm';
import { mayPickPicture } from '@/base_business/image_upload/addPicture';
import { ask } from '@/core/ask';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { nav, type Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import type { PictureSource } from '@/platform/pictures';

interface Update {
  type?: 'RESUBMIT' | null;
  /** Sends the name, the sex and the ID number too. */
  hasIdentity: boolean;
  occupationType?: string | null;
}

/** The profile of a doctor, and the ways to hand it in. */
export class DoctorController extends DoctorForm {
  /** The identity card is photographed, not chosen. */
  override async pickPicture(field: PictureField, source: PictureSource = 'camera'): Promise<void> {
    if (await mayPickPicture(source, field === 'avatar' ? 'avatar' : 'idCard')) await super.pickPicture(field, source);
  }

  /** For the doctor of a consulting room: certifies him and leads him into the app, or changes his profile and closes the page. */
  async consultDoctorSubmit(isLogin: boolean, page: Route): Promise<void> {
    const { doctorName, avatar, hospitalName, departmentName, technicalLevelName } = this.profile;
    if (![doctorName, avatar, hospitalName, departmentName, technicalLevelName].every(Boolean)) overlay.showToast('请填写所有必填信息');
    else if (isLogin) await this.certifyConsultant();
    else if (await this.update({ hasIdentity: true })) page.close();
  }

  /** A rejected certification is handed in anew; otherwise who the doctor is stays as it was certified. */
  async submitDoctorInfo(isResubmission: boolean): Promise<boolean> {
    const { profile } = this;
    const required = [
      profile.avatar,
      profile.occupationType,
      profile.hospitalName,
      profile.departmentName,
      profile.technicalLevelName,
      profile.goodAt,
      profile.educationName,
      profile.introduction,
      profile.idpUrl,
      profile.idnUrl,
    ];
    if (!required.every(Boolean)) {
      overlay.showToast('请填写所有的信息');
      return false;
    }
    return this.update({ type: isResubmission ? 'RESUBMIT' : null, hasIdentity: isResubmission, occupationType: profile.occupationType });
  }

  private async certifyConsultant(): Promise<void> {
    const { profile } = this;
    const answer = await ask(
      () =>
        accountApi.createDoctor(
          'WLZS',
          null,
          profile.doctorName,
          this.choices.sex,
          profile.idCard,
          profile.hospitalName,
          profile.departmentName,
          profile.technicalLevelName,
          profile.goodAt,
          profile.educationName,
          profile.introduction,
          profile.avatar,
          profile.idpUrl,
          profile.idnUrl,
          profile.practiceCertificateUrls,
          profile.qualificationUrls,
          profile.practicingQualificationCertificateUrls,
        ),
      { loading: true },
    );
    if (answer) await enterApp();
  }

  private async update({ type = null, hasIdentity, occupationType = null }: Update): Promise<boolean> {
    const { profile, choices } = this;
    const answer = await ask(
      () =>
        accountApi.updateDoctor(
          type,
          hasIdentity ? profile.doctorName : null,
          hasIdentity ? choices.sex : null,
          hasIdentity ? profile.idCard : null,
          profile.avatar,
          profile.hospitalName,
          choices.hospitalId,
          profile.departmentName,
          choices.departmentCode,
          profile.technicalLevelName,
          profile.goodAt,
          profile.educationName,
          profile.introduction,
          occupationType,
          profile.idpUrl,
          profile.idnUrl,
          profile.practiceCertificateUrls,
          profile.qualificationUrls,
          profile.practicingQualificationCertificateUrls,
        ),
      { loading: true },
    );
    if (answer) this.draft.clear();
    return answer !== undefined;
  }
}

async function enterApp(): Promise<void> {
  const doctor = ConfigGlobal.currentUser;
  if (!NvrSharePreference.getBoolCache('welcome_guide_show')) await nav.push('/page_welcome_guide');
  // The guide also closes when the sign-in expires.
  if (!doctor || ConfigGlobal.currentUser !== doctor) return;
  // The main page lets him in from now on; the server's own word comes with the next sign-in.
  doctor.approvalStatus = 2;
  nav.reset('/');
}
