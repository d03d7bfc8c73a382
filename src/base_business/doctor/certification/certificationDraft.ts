import { LocalCacheNames } from '@/core/config';
import { isInReview, type DoctorProfile } from './DoctorForm';

/** For `useDraft`. A new doctor finds his first certification again after he has signed out, on the forms of both business types. */
export function certificationDraft(of: string, profile: DoctorProfile | undefined) {
  if (!profile) return { of, ownKey: LocalCacheNames.getCertificationCache(), isKeptSilently: true };
  // What can't be changed shows what the server has.
  return { of: isInReview(profile) ? `${of} under review` : of, isKeptSilently: true };
}
