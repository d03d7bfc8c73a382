import { createDoctor } from '@/base_business/doctor/certification/createDoctor';
import { DoctorForm, type PictureField } from '@/base_business/doctor/certification/DoctorForm';
import { mayPickPicture } from '@/base_business/files/image_upload/addPicture';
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

  /** For the doctor of a consulting room: certifies him, or changes his profile. */
  async consultDoctorSubmit(isLogin: boolean): Promise<boolean> {
    if (!this.isFilledIn(['doctorName', 'avatar', 'hospitalName', 'departmentName', 'technicalLevelName'])) {
      overlay.showToast('请填写所有必填信息');
      return false;
    }
    return isLogin ? createDoctor(this.content, 'WLZS') : this.update({ occupationType: null });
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
