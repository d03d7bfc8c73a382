import { accountApi } from '@/api_repository';
import type { DoctorInfoDetailModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import type { Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { LoginCubit } from '../sign_in/LoginCubit';
import type { CertificationForm } from './CertificationForm';

/** Hands in a first certification ("login") or the request for an upgrade; `page` is the form's own. */
export async function submitCertification(form: CertificationForm, commitType: string, page: Route): Promise<void> {
  if (form.complaint) {
    overlay.showToast(form.complaint);
    return;
  }
  // A second tap would hand in the same form again.
  if (form.isSubmitting) return;
  form.setSubmitting(true);
  if (commitType === 'login') await new LoginCubit().createDoctor(form.profile, page);
  if (commitType === 'upgrade' && (await requestUpgrade(form.profile))) {
    form.draft.clear();
    page.close();
  }
  form.setSubmitting(false);
}

async function requestUpgrade(profile: DoctorInfoDetailModel): Promise<boolean> {
  const answer = await ask(
    () =>
      accountApi.updateDoctor(
        'PROMOTION',
        profile.doctorName,
        profile.sex,
        profile.idCard,
        profile.avatar,
        profile.hospitalName,
        '',
        profile.departmentName,
        '',
        profile.technicalLevelName,
        profile.goodAt,
        profile.educationName,
        profile.introduction,
        profile.occupationType,
        profile.idpUrl,
        profile.idnUrl,
        profile.practiceCertificateUrls,
        profile.qualificationUrls,
        profile.practicingQualificationCertificateUrls,
      ),
    { loading: true },
  );
  return answer !== undefined;
}
