import type { UserBaseModel } from '@/api_repository/models';

/** A consulting-room doctor has nothing to do in the app before he is approved. */
export const isWaitingConsultant = ({ businessType, approvalStatus }: UserBaseModel): boolean =>
  businessType === 'WLZS' && approvalStatus !== 2;
