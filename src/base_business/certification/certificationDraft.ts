import { DoctorInfoDetailModel } from '@/api_repository/models';
import { FormDraft } from '../drafts/FormDraft';

/** A first certification; the forms of both business types share it. */
export const certificationDraft = () => new FormDraft('cache_user_info', DoctorInfoDetailModel);

/** A certified doctor's request for an upgrade, which starts from his profile. */
export const upgradeDraft = () => new FormDraft('cache_upgrade_info', DoctorInfoDetailModel);
