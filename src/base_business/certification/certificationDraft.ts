import { DoctorInfoDetailModel } from '@/api_repository/models';
import { FormDraft } from '../drafts/FormDraft';

/** A first certification; the forms of both business types share it. */
export const certificationDraft = () => new FormDraft<DoctorInfoDetailModel>('cache_user_info', DoctorInfoDetailModel);

/** A certified doctor's request for an upgrade, which starts from his profile. */
export const upgradeDraft = () => new FormDraft<DoctorInfoDetailModel>('cache_upgrade_info', DoctorInfoDetailModel);

/** Changes of a known doctor's profile. */
export const profileDraft = () => new FormDraft<DoctorInfoDetailModel>('cache_profile_info', DoctorInfoDetailModel);

/** A rejected certification that is being corrected: it may change who the doctor is. */
export const resubmissionDraft = () => new FormDraft<DoctorInfoDetailModel>('cache_resubmit_info', DoctorInfoDetailModel);
