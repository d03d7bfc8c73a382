import { DoctorForm, type PictureField } from '@/base_business/doctor/certification/DoctorForm';
import { isIdNumber, sexOfIdNumber } from '@/base_business/doctor/certification/idNumber';
import { PermissionUtil } from '@/base_business/phone/permissions/PermissionUtil';
import type { PictureSource } from '@/platform/pictures';

const required = [
  'doctorName',
  'idCard',
  'hospitalName',
  'technicalLevelName',
  'goodAt',
  'educationName',
  'introduction',
  'avatar',
  'idpUrl',
  'idnUrl',
  'occupationType',
] as const;

/** The certification form's values and rules. */
export class CertificationForm extends DoctorForm {
  override async pickPicture(field: PictureField, source?: PictureSource): Promise<void> {
    // Choosing says itself what a refusal means.
    await PermissionUtil.requestPermission(() => undefined);
    await super.pickPicture(field, source);
  }

  /** What keeps the form from being handed in; an empty text when nothing does. */
  get complaint(): string {
    if (!this.isFilledIn(required)) return '请填写所有信息';
    if (!isIdNumber(this.idCard.text)) return '请输入正确的身份证号';
    return this.content.sex === sexOfIdNumber(this.idCard.text) ? '' : '身份证和性别不符';
  }
}
