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
  // The ids are for the search of the departments only.
  if (commitType === 'upgrade' && (await form.update({ type: 'PROMOTION', hospitalId: '', departmentCode: '' }))) page.close();
  form.setSubmitting(false);
}
