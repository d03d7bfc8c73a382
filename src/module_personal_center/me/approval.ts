/*
 * Turns the numeric approval status of a doctor into one of four states, whose values double as
 * the text shown to him.
 */
import type { UserBaseModel } from '@/api_repository/models';

/** How far the doctor's certification has come. */
export enum Approval {
  missing = '请完善医生信息',
  waiting = '您的注册医生信息已提交，请耐心等待审核。',
  rejected = '您的注册信息审核不通过',
  approved = '',
}

export function approvalOf(doctor: Pick<UserBaseModel, 'approvalStatus'> | undefined): Approval {
  // No doctor or no status counts as -1, so undefined, -1 and 0 all give missing. 2 is approved
  // and 3 rejected; any other number, such as 1, is waiting.
  const status = doctor?.approvalStatus ?? -1;
  if (status === -1 || status === 0) return Approval.missing;
  if (status === 2) return Approval.approved;
  return status === 3 ? Approval.rejected : Approval.waiting;
}
