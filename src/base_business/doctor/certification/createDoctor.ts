import { accountApi } from '@/api_repository';
import type { DoctorInfoDetailModel } from '@/api_repository/models';
import { dataOf } from '../../forms/sent_once/dataOf';
import { sendOnce } from '../../forms/sent_once/sendOnce';

const [underReview, approved] = [1, 2];

/** Hands in a first certification for online treatment ("ZXZL") or for a consulting room ("WLZS"), whose doctor doesn't prescribe. */
export async function createDoctor(form: DoctorInfoDetailModel, businessType: 'ZXZL' | 'WLZS'): Promise<boolean> {
  const content = { ...form, businessType, occupationType: businessType === 'ZXZL' ? form.occupationType : null };
  const sent = await sendOnce({
    name: 'first certification',
    content,
    send: () => accountApi.createDoctor(content),
    find: async () => {
      const doctor = await dataOf(accountApi.getDoctorAccountInfo());
      return doctor?.approvalStatus === underReview || doctor?.approvalStatus === approved ? [doctor.id] : [];
    },
    finalText: '上次提交的认证资料已经送达，现在不能修改',
  });
  return !!sent;
}
