import { accountApi } from '@/api_repository';
import type { DoctorInfoDetailModel } from '@/api_repository/models';
import { moveOn } from '../../forms/sent_once/moveOn';

const [underReview, approved] = [1, 2];

/** Hands in a first certification for online treatment ("ZXZL") or for a consulting room ("WLZS"), whose doctor doesn't prescribe. */
export function createDoctor(form: DoctorInfoDetailModel, businessType: 'ZXZL' | 'WLZS'): Promise<boolean> {
  const occupationType = businessType === 'ZXZL' ? form.occupationType : null;
  return moveOn(
    () => accountApi.createDoctor({ ...form, businessType, occupationType }),
    async () => {
      const { data } = await accountApi.getDoctorAccountInfo();
      return data?.approvalStatus === underReview || data?.approvalStatus === approved;
    },
  );
}
