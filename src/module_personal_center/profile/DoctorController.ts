import { accountApi } from '@/api_repository';
import { DoctorForm, type PictureField } from '@/base_business/certification/DoctorForm';
import { mayPickPicture } from '@/base_business/image_upload/addPicture';
import { ask } from '@/core/ask';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { nav, type Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import type { PictureSource } from '@/platform/pictures';

/** Of a doctor who treats online. */
const required = [
  'avatar',
  'occupationType',
  'hospitalName',
  'departmentName',
  'technicalLevelName',
  'goodAt',
  'educationName',
  'introduction',
  'idpUrl',
  'idnUrl',
] as const;

/** The profile of a doctor, and the ways to hand it in. */
export class DoctorController extends DoctorForm {
  /** The identity card is photographed, not chosen. */
  override async pickPicture(field: PictureField, source: PictureSource = 'camera'): Promise<void> {
    if (await mayPickPicture(source, field === 'avatar' ? 'avatar' : 'idCard')) await super.pickPicture(field, source);
  }

  /** For the doctor of a consulting room: certifies him and leads him into the app, or changes his profile and closes the page. */
  async consultDoctorSubmit(isLogin: boolean, page: Route): Promise<void> {
    if (!this.isFilledIn(['doctorName', 'avatar', 'hospitalName', 'departmentName', 'technicalLevelName'])) {
      overlay.showToast('请填写所有必填信息');
      return;
    }
    // He doesn't prescribe.
    const occupationType = null;
    if (!isLogin) {
      if (await this.update({ occupationType })) page.close();
      return;
    }
    const form = { ...this.profile, businessType: 'WLZS', occupationType };
    if (await ask(() => accountApi.createDoctor(form), { loading: true })) await enterApp();
  }

  /** A rejected certification is handed in anew; otherwise who the doctor is stays as it was certified. */
  async submitDoctorInfo(isResubmission: boolean): Promise<boolean> {
    if (!this.isFilledIn(required)) {
      overlay.showToast('请填写所有的信息');
      return false;
    }
    return this.update(isResubmission ? { type: 'RESUBMIT' } : { doctorName: null, sex: null, idCard: null });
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
