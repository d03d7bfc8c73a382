import { DoctorInfoDetailModel } from '@/api_repository/models';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { logger } from '@/core/log/logger';
import { parseJson, stringifyJson } from '@/core/records';

const draftKey = 'cache_user_info';
const ownerKey = 'cache_user_info_owner';

const currentOwner = () => String(ConfigGlobal.currentUser?.id ?? '');

/** The certification form that a doctor has put aside; the forms of both business types share it. */
export const certificationDraft = {
  save(draft: DoctorInfoDetailModel): void {
    NvrSharePreference.setStringCache(draftKey, stringifyJson(draft));
    NvrSharePreference.setStringCache(ownerKey, currentOwner());
  },

  /** Identity papers are nobody else's business: another doctor on this phone starts with an empty form. */
  read(): DoctorInfoDetailModel | undefined {
    const stored = NvrSharePreference.getStringCache(draftKey);
    const owner = NvrSharePreference.getStringCache(ownerKey);
    if (!stored || (owner && owner !== currentOwner())) return undefined;
    try {
      return DoctorInfoDetailModel.fromJson(parseJson(stored));
    } catch (error) {
      logger.error('the saved certification form is unreadable', error);
      return undefined;
    }
  },
};
